import { useEffect, useEffectEvent } from 'react';

/** Calls the latest callback at each interval; paused while `intervalMs` is null. */
export function useInterval(callback: () => void, intervalMs: number | null) {
  const call = useEffectEvent(callback);
  useEffect(() => {
    if (intervalMs === null) return;
    const timer = setInterval(() => call(), intervalMs);
    return () => clearInterval(timer);
  }, [intervalMs]);
}
