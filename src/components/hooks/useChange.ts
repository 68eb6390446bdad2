import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * Calls `onChange` after a render in which the value has changed: once, even if a press changes several parts of it.
 */
export function useChange<T>(value: T, onChange: (value: T) => void) {
  const last = useRef(value);
  const report = useEffectEvent(onChange);
  useEffect(() => {
    if (last.current === value) return;
    last.current = value;
    report(value);
  }, [value]);
}
