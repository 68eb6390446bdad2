/*
 * Keeps the progress of an asynchronous request as component state. The effect and `retry` both go
 * through `load`, which turns the outcome into one state object, so data and error never appear
 * together.
 */
import { useCallback, useEffect, useRef, useState } from 'react';

interface State<T> {
  readonly data?: T;
  readonly error?: unknown;
  readonly loading: boolean;
}

/** Sends `request` on mount and for each `retry`. `request` must be memoised. */
export function useFetch<T>(request: () => Promise<T>) {
  const [state, setState] = useState<State<T>>({ loading: true });
  const isShown = useRef(true);

  const load = useCallback(async () => {
    let next: State<T>;
    try {
      next = { data: await request(), loading: false };
    } catch (error) {
      next = { error, loading: false };
    }
    // The cleanup clears the flag on unmount, so a late response is dropped.
    if (isShown.current) setState(next);
  }, [request]);

  useEffect(() => {
    isShown.current = true;
    void load();
    return () => {
      isShown.current = false;
    };
  }, [load]);

  const retry = useCallback(() => {
    setState({ loading: true });
    void load();
  }, [load]);
  return { ...state, retry };
}
