import { useCallback, useRef, useState } from 'react';

import type { Outcome } from './outcome';

const none: Outcome = {};

/** Runs an operation that must not happen twice, and keeps its outcome. */
export function useSingleRun() {
  const [outcome, setOutcome] = useState(none);
  const [isLoading, setLoading] = useState(false);
  const latest = useRef(none);
  // A ref, since a second press may come before the next render.
  const isBusy = useRef(false);

  const updateOutcome = useCallback((next: Outcome) => {
    latest.current = next;
    setOutcome(next);
    return next;
  }, []);
  const clearOutcome = useCallback(() => void updateOutcome(none), [updateOutcome]);

  /** Resolves to the outcome, or to undefined while another run is in progress. */
  const runOnce = useCallback(
    async (run: () => Promise<Outcome>) => {
      if (isBusy.current) return undefined;
      // The last run may have succeeded. It is not repeated, even with another code, before the member has checked.
      if (latest.current.isUnknown) return updateOutcome({ isUnknown: true });
      isBusy.current = true;
      setLoading(true);
      try {
        return updateOutcome(await run());
      } finally {
        isBusy.current = false;
        setLoading(false);
      }
    },
    [updateOutcome],
  );
  return { outcome, isLoading, runOnce, clearOutcome };
}
