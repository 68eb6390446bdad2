import { useEffect, useRef } from 'react';

const SECOND_MS = 1000;

/** Counts `leftMs` down to zero in steps of a second. Controlled: the parent holds the value. */
export function useCountdown(leftMs: number, onStep: (leftMs: number) => void) {
  const latest = useRef(onStep);
  useEffect(() => {
    latest.current = onStep;
  });

  useEffect(() => {
    if (leftMs <= 0) return;
    const start = Date.now();
    const timer = setTimeout(() => {
      // Timers pause while the app is in the background, so the elapsed time is measured.
      const seconds = Math.max(1, Math.round((Date.now() - start) / SECOND_MS));
      latest.current(Math.max(0, leftMs - seconds * SECOND_MS));
    }, SECOND_MS);
    return () => clearTimeout(timer);
  }, [leftMs]);
}
