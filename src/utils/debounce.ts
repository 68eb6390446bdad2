interface Options {
  /** Runs at the first call of a burst. */
  readonly leading?: boolean;
  /** Runs after the last call of a burst. */
  readonly trailing?: boolean;
}

/** Returns a function that runs once no call has come for the given time, with the last call's arguments. */
export function debounce<A extends unknown[]>(
  run: (...args: A) => void,
  waitMs = 0,
  { leading = false, trailing = true }: Options = {},
) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let waiting: A | undefined;

  const debounced = (...args: A) => {
    if (leading && timer === undefined) run(...args);
    else waiting = args;
    clearTimeout(timer);
    timer = setTimeout(() => {
      const last = waiting;
      debounced.cancel();
      if (trailing && last) run(...last);
    }, waitMs);
  };
  debounced.cancel = () => {
    clearTimeout(timer);
    timer = undefined;
    waiting = undefined;
  };
  return debounced;
}
