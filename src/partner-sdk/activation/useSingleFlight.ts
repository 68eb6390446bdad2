import { useCallback, useRef, useState } from 'react';

/** Runs one request at a time. Uses a ref, since a second press may come before the next render. */
export function useSingleFlight() {
  const isBusy = useRef(false);
  const [isRunning, setRunning] = useState(false);
  const run = useCallback(async (work: () => Promise<unknown>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setRunning(true);
    try {
      await work();
    } finally {
      isBusy.current = false;
      setRunning(false);
    }
  }, []);
  return [isRunning, run] as const;
}
