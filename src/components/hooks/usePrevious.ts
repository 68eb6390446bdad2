import { useEffect, useRef } from 'react';

/** Returns the value of the previous render. */
export function usePrevious<T>(value: T) {
  const previous = useRef<T>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  // oxlint-disable-next-line react/refs -- the value of the render before is what is wanted
  return previous.current;
}
