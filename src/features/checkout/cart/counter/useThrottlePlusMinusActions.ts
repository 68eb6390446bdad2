import { useMemo } from 'react';

/** Debounces a counter: each burst of presses makes one call with the sum. */
export function useThrottlePlusMinusActions(
  onPlus: (count: number) => void,
  onMinus: (count: number) => void,
  timer = 500,
) {
  return useMemo(() => {
    let net = 0;
    let pause: ReturnType<typeof setTimeout> | undefined;
    const press = (step: number) => () => {
      clearTimeout(pause);
      net += step;
      pause = setTimeout(() => {
        const count = net;
        net = 0;
        if (count > 0) onPlus(count);
        if (count < 0) onMinus(-count);
      }, timer);
    };
    return { plus: press(1), minus: press(-1) };
  }, [onPlus, onMinus, timer]);
}
