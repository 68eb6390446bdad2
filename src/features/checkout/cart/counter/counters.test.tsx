/*
 * Checks the counters and the delivery estimate in isolation, with mock handlers and a store whose
 * state never changes. Because the mocks don't alter a quantity, a test plays the parent itself
 * and renders again with the next number.
 */
import { fireEvent, render, renderHook, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { getText } from '@/core/getText';

import { useDeliveryEstimateTextProps } from '../useDeliveryEstimateTextProps';
import { useThrottlePlusMinusActions } from './useThrottlePlusMinusActions';
import { ZOVCounter } from './ZOVCounter';
import { ZOVCounterWithButton } from './ZOVCounterWithButton';

/**
 * The reducer returns the given state for every action, so a component sees exactly this state and
 * nothing it dispatches can change it.
 */
const inStore =
  (state: object) =>
  ({ children }: { readonly children?: ReactNode }) => <Provider store={createStore(() => state)}>{children}</Provider>;

test('a burst of presses makes one call with the sum', () => {
  vi.useFakeTimers();
  const [onPlus, onMinus] = [vi.fn(), vi.fn()];
  const { plus, minus } = renderHook(() => useThrottlePlusMinusActions(onPlus, onMinus)).result.current;
  // Presses come 400 ms apart, and the last 100 ms complete 500 ms since the final press. The hook
  // must not call before that and must have called by then.
  const burst = (...presses: (() => void)[]) => {
    for (const press of presses) {
      press();
      vi.advanceTimersByTime(400);
    }
    vi.advanceTimersByTime(100);
  };
  // Three plus and one minus make onPlus(2), one of each cancel out and call nothing, and a single
  // minus makes onMinus(1).
  burst(plus, plus, plus, minus);
  burst(plus, minus);
  burst(minus);
  expect([onPlus.mock.calls, onMinus.mock.calls]).toEqual([[[2]], [[1]]]);
  vi.useRealTimers();
});

test('a button adds the first unit, a counter the others', () => {
  const onPlus = vi.fn();
  const props = { selectorFunction: (state: object) => (state as { many: number }).many, onPlus, onMinus: vi.fn() };
  const { unmount } = render(<ZOVCounterWithButton {...props} loading={false} />, { wrapper: inStore({ many: 0 }) });
  fireEvent.click(screen.getByRole('button', { name: /comprar/i }));
  expect(onPlus).toHaveBeenCalledOnce();
  // Queries on screen search the whole document, so a button left from the first render would
  // break the last expectation.
  unmount();
  render(<ZOVCounterWithButton {...props} loading={false} />, { wrapper: inStore({ many: 3 }) });
  expect(screen.getByText('3')).toBeTruthy();
  expect(screen.queryByRole('button', { name: /comprar/i })).toBeNull();
});

test('a screen reader announces the quantity after a press, but no change from elsewhere', async () => {
  const spoken = () => document.querySelector('[aria-live]')?.textContent ?? '';
  const props = { onPlus: vi.fn(), onMinus: vi.fn() };
  const { rerender } = render(<ZOVCounter {...props} quantity={0} />, { wrapper: inStore({ ecomCore: {} }) });
  rerender(<ZOVCounter {...props} quantity={4} />);
  // The mock leaves the quantity at 4, so the press alone announces nothing. The announcement
  // comes with the render that brings 5.
  fireEvent.click(screen.getByRole('button', { name: 'Adicionar' }));
  expect(spoken()).toBe('');
  rerender(<ZOVCounter {...props} quantity={5} />);
  await vi.waitFor(() => expect(spoken()).toBe('5 itens'));
});

const slot = { selectedDeliveryDay: '2024-05-03', selectedInitialHour: '08:00', selectedEndHour: '12:00' };
// The rows cover singular and plural days, a date that is reformatted in one shop and kept in the
// other, and a slot without an end hour, which gives no text.
test.each<[string, Parameters<typeof useDeliveryEstimateTextProps>[0], string]>([
  ['ecom', { isDynamicDelivery: true, freightEstimateDays: 1 }, ' 1 dia útil'],
  ['ecom', { isDynamicDelivery: true, freightEstimateDays: 3 }, ' 3 dias úteis'],
  ['ecom', { ...slot, needFormatter: true, isDynamicDelivery: true }, '03/05/2024 - 08h00 às 12h00'],
  ['adega', { ...slot, needFormatter: true }, '2024-05-03 - 08h00 às 12h00'],
  ['ecom', { ...slot, selectedEndHour: undefined }, ''],
])('in %s the estimate of %j reads "%s"', (currentRunning, estimate, text) => {
  const { result } = renderHook(() => useDeliveryEstimateTextProps(estimate), {
    wrapper: inStore({ ecomCore: { currentRunning } }),
  });
  expect(result.current ? getText(result.current.textKey, result.current.textParams) : '').toBe(text);
});
