import { BackHandler } from 'react-native';

import { followBackButton, recountBackSteps } from './backButton';

// The document of the tests keeps no history, so the browser's part is played here.
const entries: unknown[] = [null];
let at = 0;
const arriveAt = (index: number) => {
  at = index;
  window.dispatchEvent(Object.assign(new Event('popstate'), { state: entries[at] ?? null }));
};

test('each press of the back button is for the last who follows it, and leaves the app when nobody goes back', () => {
  const pushState = vi
    .spyOn(history, 'pushState')
    .mockImplementation((state) => void entries.splice(++at, Infinity, state));
  const go = vi.spyOn(history, 'go').mockImplementation(() => {});

  let screens = 2;
  const leaveScreen = () => screens > 0 && screens-- > 0;
  const end = followBackButton(leaveScreen, () => screens);
  const sheet = BackHandler.addEventListener('hardwareBackPress', () => {
    sheet.remove();
    return true;
  });
  expect(entries).toHaveLength(4);

  arriveAt(at - 1);
  expect(screens).toBe(2);
  arriveAt(at - 1);
  arriveAt(at + 1);
  arriveAt(at - 1);
  expect([screens, go.mock.calls]).toEqual([0, []]);

  screens = 1;
  recountBackSteps();
  screens = 0;
  arriveAt(at - 1);
  expect(go).toHaveBeenCalledWith(-at - 1);

  end();
  pushState.mockRestore();
  go.mockRestore();
});
