import { useEffect, useEffectEvent, useRef } from 'react';

/** Clears the shared list when the page unmounts, so that the next page starts with the whole catalogue. */
export function useResetOnLeave(forget: () => void) {
  const clean = useEffectEvent(forget);
  const isLeaving = useRef(false);
  useEffect(() => {
    isLeaving.current = false;
    return () => {
      isLeaving.current = true;
      // In strict mode, React runs the cleanup and mounts the component again at once.
      queueMicrotask(() => isLeaving.current && clean());
    };
  }, []);
}
