/*
 * Walks through presses of the back button on a simulated history, where `at` is the current entry
 * and `arriveAt` plays the browser's part. The steps build on each other, so their order matters.
 */
import { render } from '@testing-library/react';

import { ModalWindow } from '../modal/ModalWindow';
import { subscribeToBackButton, updateBackSteps } from './backButton';

// The test environment has no browser history, so the test simulates it.
const entries: unknown[] = [null];
let at = 0;
const arriveAt = (index: number) => {
  at = index;
  window.dispatchEvent(Object.assign(new Event('popstate'), { state: entries[at] ?? null }));
};

test('the back button calls the handler added last, and leaves the app if none can go back', () => {
  // Like a browser, a push discards the entries ahead of the current one.
  const pushState = vi
    .spyOn(history, 'pushState')
    .mockImplementation((state) => void entries.splice(++at, Infinity, state));
  const go = vi.spyOn(history, 'go').mockImplementation(() => {});
  // Other tests in this worker may have opened screens.
  arriveAt(0);
  go.mockClear();

  let screens = 2;
  const leaveScreen = () => screens > 0 && screens-- > 0;
  const end = subscribeToBackButton(leaveScreen, () => screens);
  const close = vi.fn();
  const sheet = render(
    <ModalWindow label="" onRequestClose={close}>
      {null}
    </ModalWindow>,
  );
  expect(entries).toHaveLength(4);

  arriveAt(at - 1);
  expect([screens, close.mock.calls.length]).toEqual([2, 1]);
  sheet.unmount();
  // The closed sheet's entry remains: 3 to 2 leaves one screen, forward to 3 does nothing, and 3
  // to 2 leaves the other.
  arriveAt(at - 1);
  arriveAt(at + 1);
  arriveAt(at - 1);
  expect([screens, go.mock.calls]).toEqual([0, []]);

  screens = 1;
  updateBackSteps();
  // The handler now returns false at entry 1, so leaving means `go(-2)`.
  screens = 0;
  arriveAt(at - 1);
  expect(go).toHaveBeenCalledWith(-at - 1);

  end();
  pushState.mockRestore();
  go.mockRestore();
});
