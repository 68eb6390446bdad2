import { useEffect, useEffectEvent, useRef } from 'react';

/** Calls back when the value has changed since the last draw: once for all that one press changes. */
export function useChange<T>(value: T, onChange: (value: T) => void) {
  const last = useRef(value);
  const report = useEffectEvent(onChange);
  useEffect(() => {
    if (last.current === value) return;
    last.current = value;
    report(value);
  }, [value]);
}
