/*
 * Renders the bar under the shop header and the hint bubble, and checks them by what a screen
 * reader would meet: buttons, headings, labels and the expanded state. Styles are built once
 * before the tests. Two small queries read the page at the moment they are called, so their place
 * between presses, rerenders and clock steps matters. The hint tests run on a fake clock and
 * restore the real one when they finish, even after a failed expectation.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import { buildStyles } from '@/theme/createStyles';
import { styleVariables } from '@/theme/styleVariables';

import { ZOVStoreHeaderSubtitle } from './ZOVStoreHeaderSubtitle';
import { ZOVToolTip } from './ZOVToolTip';

beforeAll(() => buildStyles(styleVariables()));

/**
 * Returns an empty list instead of throwing if there are no buttons, so a test can also expect
 * none.
 */
const buttons = () => screen.queryAllByRole('button').map((one) => one.getAttribute('aria-label'));
const isOpen = (name: string) => screen.getByRole('button', { name }).getAttribute('aria-expanded');

test('the last crumb opens and closes the subcategories', () => {
  const onDownPress = vi.fn();
  const back = vi.fn();
  const history = ['Mercearia', 'Café'].map((name) => ({ name, onPress: back }));
  const bar = (isDownOpen: boolean) => <ZOVStoreHeaderSubtitle {...{ history, onDownPress, isDownOpen }} />;
  const { rerender } = render(bar(false));
  expect(buttons()).toEqual(['Mercearia', 'Café', 'Filtrar']);
  expect(screen.getByRole('heading', { level: 1 }).textContent).toBe('Café');
  const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
  press('Café');
  // The press only calls the handler. `isDownOpen` is still false here, so the crumb stays
  // collapsed until the parent passes true.
  expect([isOpen('Café'), onDownPress.mock.calls.length]).toEqual(['false', 1]);
  rerender(bar(true));
  expect(isOpen('Café')).toBe('true');
  press('Mercearia');
  expect(back).toHaveBeenCalledOnce();
});

test.each([
  [{ hasSubcategory: false }, ['Mercearia', 'Filtrar'], 'Café'],
  [{ singleTitle: 'Já comprei' }, ['Filtrar'], 'Já comprei'],
  [{ singleTitle: 'Já comprei', onFilterPress: null }, [], 'Já comprei'],
  [{ hideFilterButton: true, hideBreadcrumbs: true }, [], null],
])('with %j the bar has the buttons %j', (props, wanted, text) => {
  const history = ['Mercearia', 'Café'].map((name) => ({ name, onPress: vi.fn() }));
  render(<ZOVStoreHeaderSubtitle history={history} {...props} />);
  expect(buttons()).toEqual(wanted);
  if (text) screen.getByRole('heading', { name: text, level: 1 });
});

test('a hint comes once, for its time', () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const tip = (
    <ZOVToolTip description="Dica" timing={3000}>
      <p>Trocar</p>
    </ZOVToolTip>
  );
  const { unmount } = render(tip);
  const after = (ms: number) => {
    // Without `act`, state changes caused by the timers might not be on the page yet when the
    // buttons are read.
    act(() => void vi.advanceTimersByTime(ms));
    return buttons();
  };
  // The clock stands at 1900, 2100, 4900 and 5100 ms at the four readings: the hint appears around
  // 2 seconds and leaves about 3000 ms later.
  expect([after(1900), after(200), after(2800), after(200)]).toEqual([[], ['Dica'], ['Dica'], []]);
  unmount();

  render(tip);
  after(2000);
  fireEvent.click(screen.getByRole('button'));
  // The entries are evaluated from left to right: the first reads right after the press, the
  // second half a second later.
  expect([buttons(), after(500)]).toEqual([[], []]);
});

test('a hint with a key comes once per device', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const show = async () => {
    const { unmount } = render(
      <ZOVToolTip description="Dica" onceKey="HINT">
        <p>Trocar</p>
      </ZOVToolTip>,
    );
    // The async variant also lets pending promises settle between timers.
    await act(() => vi.advanceTimersByTimeAsync(2100));
    const shown = buttons();
    unmount();
    return shown;
  };
  // The second call starts after the first has unmounted its hint, so the memory of it must
  // outlive the component.
  expect([await show(), await show()]).toEqual([['Dica'], []]);
});
