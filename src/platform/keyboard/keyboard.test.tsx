import { act, render, screen } from '@testing-library/react';
import { TextInput } from 'react-native';

import { ModalLayer } from '../modal/ModalLayer';
import { keyboard } from './keyboard';
import { KeyboardRoom } from './KeyboardRoom';

/** Simulates a phone's keyboard. Returns a function that sets its height; 0 closes it. */
function showKeyboard() {
  const visible = Object.assign(new EventTarget(), { height: window.innerHeight, scale: 1 });
  vi.stubGlobal('visualViewport', visible);
  onTestFinished(() => void vi.unstubAllGlobals());
  return (height: number) =>
    act(() => {
      visible.height = window.innerHeight - height;
      visible.dispatchEvent(new Event('resize'));
    });
}

test("makes room for the keyboard of a phone's browser", async () => {
  const cover = showKeyboard();

  const states: boolean[] = [];
  const end = keyboard.listen((isOpen) => states.push(isOpen));
  render(
    <KeyboardRoom testID="page">
      <button autoFocus />
      <TextInput />
    </KeyboardRoom>,
  );
  const field = screen.getByRole('textbox');
  field.scrollIntoView = vi.fn();
  act(() => field.focus());
  expect(states).toEqual([true]);
  cover(336);
  expect(screen.getByTestId('page').style.paddingBottom).toBe('336px');
  expect(field.scrollIntoView).toHaveBeenCalledOnce();
  expect(states).toEqual([true]);

  // The phone's own key closes the keyboard; the field keeps the focus.
  cover(0);
  expect(screen.getByTestId('page').style.paddingBottom).toBe('');
  expect(states).toEqual([true, false]);
  cover(336);
  expect(states).toEqual([true, false, true]);
  // The screen unmounts, and with it the field and the listener.
  act(() => field.blur());
  end();
  cover(0);
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(states).toHaveLength(3);
});

test('an overlay makes room for the keyboard too', () => {
  const cover = showKeyboard();
  render(
    <ModalLayer testID="layer">
      <TextInput />
    </ModalLayer>,
  );
  act(() => screen.getByRole('textbox').focus());
  cover(336);
  expect(screen.getByTestId('layer').parentElement?.style.paddingBottom).toBe('336px');
});
