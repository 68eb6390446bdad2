/*
 * Calls the handlers that the hook returns directly, with fake timers in place of a real scroll
 * view.
 */
import { renderHook } from '@testing-library/react';

import { useScrollEnd } from './useScrollEnd.native';

test('on phones a scroll ends 200 ms after a drag, or with its momentum', () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const onRest = vi.fn();
  const { result, unmount } = renderHook(() => useScrollEnd(onRest));
  const tell = (name: keyof typeof result.current) => (result.current[name] as () => void)();

  tell('onScrollEndDrag');
  vi.advanceTimersByTime(199);
  expect(onRest).toHaveBeenCalledTimes(0);
  vi.advanceTimersByTime(1);
  expect(onRest).toHaveBeenCalledTimes(1);

  tell('onScrollEndDrag');
  // Momentum that begins during the 200 ms cancels the wait, so the count is still 1 after a full
  // second.
  tell('onMomentumScrollBegin');
  vi.advanceTimersByTime(1000);
  expect(onRest).toHaveBeenCalledTimes(1);
  tell('onMomentumScrollEnd');
  expect(onRest).toHaveBeenCalledTimes(2);

  // The next drag or the unmount interrupts the wait.
  for (const interrupt of [() => tell('onScrollBeginDrag'), unmount]) {
    // Neither pass may raise the count above 2. Unmounting comes last, since the hook is gone
    // afterwards.
    tell('onScrollEndDrag');
    interrupt();
    vi.advanceTimersByTime(1000);
  }
  expect(onRest).toHaveBeenCalledTimes(2);
});
