import { useCallback, useRef, useState } from 'react';

import { runOperation } from '../services/operations';
import type { Outcome } from './outcome';

const none: Outcome = {};

/** Runs an operation that must not happen twice, and keeps its outcome. */
export function useSingleRun() {
  const [outcome, setOutcome] = useState(none);
  const [isLoading, setLoading] = useState(false);
  // A ref, since a second press may come before the next render.
  const isBusy = useRef(false);

  const clearOutcome = useCallback(() => setOutcome(none), []);

  /** Resolves to the outcome, or to undefined while another run is in progress. */
  const runOnce = useCallback(async (run: () => Promise<Outcome>) => {
    if (isBusy.current) return undefined;
    isBusy.current = true;
    setLoading(true);
    try {
      const next = await runOperation(run);
      setOutcome(next);
      return next;
    } finally {
      isBusy.current = false;
      setLoading(false);
    }
  }, []);
  return { outcome, isLoading, runOnce, clearOutcome };
}
