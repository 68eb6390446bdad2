import { useCallback, useRef, useState } from 'react';

import type { Outcome } from './outcome';

const none: Outcome = {};

/** Runs what must not happen twice, and keeps what became of it. */
export function useOnce() {
  const [outcome, setOutcome] = useState(none);
  const [isLoading, setLoading] = useState(false);
  const latest = useRef(none);
  // At once: a second press may come before the first one is drawn.
  const isBusy = useRef(false);

  const updateOutcome = useCallback((next: Outcome) => {
    latest.current = next;
    setOutcome(next);
    return next;
  }, []);
  const clearOutcome = useCallback(() => void updateOutcome(none), [updateOutcome]);

  /** Gives the outcome; nothing while another run is on its way. */
  const once = useCallback(
    async (run: () => Promise<Outcome>) => {
      if (isBusy.current) return undefined;
      // It may have happened: not again, not even with another code, before the member has looked.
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
  return { outcome, isLoading, once, forget: clearOutcome };
}
