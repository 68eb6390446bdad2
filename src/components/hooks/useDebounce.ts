import { useMemo } from 'react';

import { debounce } from '@/utils/debounce';

/** Returns the debounced function, and a new one when `run` or `waitMs` change. */
export const useDebounce = <A extends unknown[]>(run: (...args: A) => void, waitMs: number) =>
  useMemo(() => debounce(run, waitMs), [run, waitMs]);
