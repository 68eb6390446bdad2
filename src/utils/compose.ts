type Step = (value: never) => unknown;

/** Composes functions: the last one runs first and gets all arguments. */
export const compose =
  <R = unknown, A extends unknown[] = unknown[]>(...steps: [...Step[], (...args: A) => unknown] | []) =>
  (...args: A): R => {
    const [first, ...rest] = steps.toReversed() as ((...values: unknown[]) => unknown)[];
    return rest.reduce((value, step) => step(value), first ? first(...args) : args[0]) as R;
  };
