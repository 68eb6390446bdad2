/*
 * Tests the stripes through what a customer gets: alerts and buttons, found by their role. Changes
 * of the connection are sent through the shared emitter, and the location permission is answered
 * by a mocked browser query. Each test restores the spies it puts on shared objects, so that the
 * next one starts with the real ones.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { NetInfoService } from '@/core/device/NetInfoService';
import { emitter } from '@/core/emitter';
import { configureTheme } from '@/theme/configureTheme';

import { ZOVErrorStripe } from './ZOVErrorStripe';
import { ZOVNoConnectionStripe } from './ZOVNoConnectionStripe';
import { ZOVNoLocationStripe } from './ZOVNoLocationStripe';

beforeAll(configureTheme);

/**
 * `queryAllByRole` gives an empty list if no stripe is there, where `getAllByRole` would throw, so
 * 0 can be expected too.
 */
const stripes = () => screen.queryAllByRole('alert').length;
/**
 * `act` applies the state updates set off by the event before the next assertion runs.
 */
const tellConnected = (isConnected: boolean) =>
  act(() => emitter.emit(NetInfoService.EVENTS.SHOW_WARNING, { isConnected, type: 'other' }));

test('stripes share one request for the connection, and each follows changes until it unmounts', async () => {
  const ask = vi.spyOn(NetInfoService, 'fetch');
  const two = (isSecondThere: boolean) => (
    <>
      {isSecondThere && <ZOVNoConnectionStripe />}
      <ZOVNoConnectionStripe />
    </>
  );
  const { rerender } = render(two(true));
  // Lets the pending answer about the connection reach the stripes before they are counted.
  await act(async () => {});
  expect([ask.mock.calls.length, stripes()]).toEqual([1, 0]);

  tellConnected(false);
  expect(stripes()).toBe(2);
  // Removes the first stripe while both are visible. The other keeps its position in the fragment,
  // so React keeps it mounted, and it must still hear the next event.
  rerender(two(false));
  tellConnected(true);
  expect(stripes()).toBe(0);

  tellConnected(false);
  // Closing lasts only until the next event without a connection, which shows the stripe again.
  fireEvent.click(screen.getByRole('button'));
  expect(stripes()).toBe(0);
  tellConnected(false);
  expect(stripes()).toBe(1);
  ask.mockRestore();
});

test('the stripe of a refused location goes when the customer comes back from the settings with it allowed', async () => {
  // The mock reads this variable at each call, so assigning it later changes the next answer.
  let state: PermissionState = 'denied';
  const permissions = vi
    .spyOn(navigator.permissions, 'query')
    .mockImplementation(() => Promise.resolve({ state } as PermissionStatus));
  const store = createStore(() => ({}));
  const dispatch = vi.spyOn(store, 'dispatch');
  const onChangeVisibility = vi.fn();

  await act(async () => {
    render(
      <Provider store={store}>
        <ZOVNoLocationStripe onChangeVisibility={onChangeVisibility} />
        <ZOVNoLocationStripe absoluteOnTop />
      </Provider>,
    );
  });
  expect(stripes()).toBe(2);
  expect(screen.getAllByRole('button', { name: /^Clique aqui para ativar/ })).toHaveLength(2);

  state = 'granted';
  await act(async () => void document.dispatchEvent(new Event('visibilitychange')));
  expect(stripes()).toBe(0);
  // Two stripes are mounted, yet the position may be requested only once.
  expect(dispatch).toHaveBeenCalledExactlyOnceWith({ type: 'LOCATION.GET_CURRENT_LOCATION' });
  // Only the first stripe has the callback: hidden at first, visible after the refusal, hidden
  // again once access is granted.
  expect(onChangeVisibility.mock.calls).toEqual([[false], [true], [false]]);
  permissions.mockRestore();
});

test('only a band with an action shows several texts and a button to close it', () => {
  const [hide, onAction] = [vi.fn(), vi.fn()];
  const band = {
    isVisible: true,
    icon: 'warning',
    text: 'Um',
    texts: [{ textKey: 'Dois' }],
    hideStripe: hide,
  } as const;
  const { rerender } = render(<ZOVErrorStripe {...band} />);
  fireEvent.click(screen.getByRole('button', { name: 'Um' }));
  rerender(<ZOVErrorStripe {...band} onAction={onAction} />);
  fireEvent.click(screen.getByRole('button', { name: 'Dois' }));
  // The first press had no action and hid the band; the second ran the action without hiding it.
  expect([hide.mock.calls.length, onAction.mock.calls.length]).toEqual([1, 1]);
  fireEvent.click(screen.getByRole('button', { name: 'Fechar' }));
  expect(hide).toHaveBeenCalledTimes(2);
});
