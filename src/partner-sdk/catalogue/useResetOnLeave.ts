import { useEffect, useEffectEvent, useRef } from 'react';

/** However a list is left, the next one finds the whole catalogue. */
export function useResetOnLeave(forget: () => void) {
  const clean = useEffectEvent(forget);
  const isLeaving = useRef(false);
  useEffect(() => {
    isLeaving.current = false;
    return () => {
      isLeaving.current = true;
      // React's strict mode only pretends to leave.
      queueMicrotask(() => isLeaving.current && clean());
    };
  }, []);
}
