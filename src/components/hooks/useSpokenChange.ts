import { useEffect, useRef } from 'react';

import { screenReader } from '@/platform/screenReader/screenReader';

/** Announces a text when it changes, unless it is empty. */
export function useSpokenChange(text: string) {
  const before = useRef(text);
  useEffect(() => {
    if (text && text !== before.current) screenReader.announce(text);
    before.current = text;
  }, [text]);
}
