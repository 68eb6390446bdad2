import { useMemo } from 'react';

import { debounce } from '@/utils/debounce';

/** The function, run once its calls have stopped for the given time. */
export const useDebounce = <A extends unknown[]>(run: (...args: A) => void, waitMs: number) =>
  useMemo(() => debounce(run, waitMs), [run, waitMs]);
