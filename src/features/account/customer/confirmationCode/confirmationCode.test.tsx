/*
 * Tests the screen inside a small host component that plays the parent: it holds the remaining
 * time and the validity, and feeds them back as props. Fake timers drive the countdown.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';

import { configureTheme } from '@/theme/configureTheme';

import { ConfirmationCodeScreen } from './ConfirmationCodeScreen';

beforeAll(configureTheme);
// The clock must be replaced before rendering, because the countdown starts its first timer in an
// effect.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function show() {
  const sent = vi.fn();
  const askAgain = vi.fn();
  // Filled while the host renders, so that a test can leave the screen or refuse a code from
  // outside.
  const host: { leave?: () => void; refuse?: () => void } = {};
  function Host() {
    const [leftMs, setLeft] = useState(90_000);
    const [isWrong, setWrong] = useState(false);
    host.refuse = () => setWrong(true);
    return (
      <ConfirmationCodeScreen
        text="validate-cellphone:text"
        tokenExpiresIn={leftMs}
        initializingConfirmation={false}
        invalidCode={isWrong}
        updateTokenExpires={setLeft}
        finishConfirmation={sent}
        getNewToken={askAgain}
        cleanError={() => setWrong(false)}
        setScreenWillBlur={(leave) => (host.leave = leave)}
      />
    );
  }
  render(<Host />);
  const type = (value: string) => fireEvent.change(screen.getByRole('textbox'), { target: { value } });
  const wait = (seconds: number) => {
    // Each timer is set only after the render that follows the previous step. A single jump of 31
    // seconds would therefore count just one step.
    for (let i = 0; i < seconds; i++) act(() => void vi.advanceTimersByTime(1000));
  };
  return { sent, askAgain, host, type, wait };
}

const wrong = () => screen.queryByText('Token Inválido. Tente novamente.');
const newCode = () => screen.queryByRole('button', { name: 'Solicite um novo código' });

test('the sixth digit submits the code; typing clears the error', () => {
  const { sent, host, type } = show();
  type('12345');
  expect(sent).not.toHaveBeenCalled();
  type('123456');
  expect(sent).toHaveBeenCalledExactlyOnceWith('123456');
  expect(screen.getByRole('textbox')).toHaveProperty('value', '');
  expect(document.activeElement).toBe(screen.getByRole('textbox'));
  act(() => host.refuse?.());
  expect(wrong()).not.toBeNull();
  type('1');
  expect(wrong()).toBeNull();
});

test('another code can be requested after the countdown, which ends on leaving the screen', () => {
  const { askAgain, host, wait } = show();
  screen.getByText('Solicite um novo código em 01:30');
  // 90 - 31 = 59 seconds are left.
  wait(31);
  screen.getByText('Solicite um novo código em 00:59');
  expect(newCode()).toBeNull();
  act(() => host.leave?.());
  // At zero no timer is started, so further seconds change nothing.
  wait(5);
  fireEvent.click(newCode()!);
  expect(askAgain).toHaveBeenCalledOnce();
});
