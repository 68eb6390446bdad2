import { useEffect, useRef } from 'react';

const SECOND_MS = 1000;

/** Counts the milliseconds down to zero, a second at a time. Controlled: the parent holds the value. */
export function useCountdown(leftMs: number, onStep: (leftMs: number) => void) {
  const latest = useRef(onStep);
  useEffect(() => {
    latest.current = onStep;
  });

  useEffect(() => {
    if (leftMs <= 0) return;
    const start = Date.now();
    const timer = setTimeout(() => {
      // Timers rest while the app is away, the time doesn't.
      const seconds = Math.max(1, Math.round((Date.now() - start) / SECOND_MS));
      latest.current(Math.max(0, leftMs - seconds * SECOND_MS));
    }, SECOND_MS);
    return () => clearTimeout(timer);
  }, [leftMs]);
}
