import { useEffect, useState } from 'react';

const TICK_MS = 1000;

/** Counts down to -1. Uses the clock, since timers pause while the member reads the code in another app. */
export function useSecondsLeft(seconds: number) {
  const [end, setEnd] = useState(() => Date.now() + seconds * TICK_MS);
  const [now, setNow] = useState(Date.now);
  const left = Math.max(-1, Math.ceil((end - now) / TICK_MS));
  const isFinished = left < 0;

  useEffect(() => {
    if (isFinished) return undefined;
    const timer = setInterval(() => setNow(Date.now()), TICK_MS);
    return () => clearInterval(timer);
  }, [isFinished]);

  const restart = () => {
    setNow(Date.now());
    setEnd(Date.now() + seconds * TICK_MS);
  };
  return [left, restart] as const;
}
