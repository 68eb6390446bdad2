import { useEffect, useRef } from 'react';

import { screenReader } from '@/platform/screenReader/screenReader';

/** Reads out a text that changes while it is shown. The empty text is silent. */
export function useSpokenChange(text: string) {
  const before = useRef(text);
  useEffect(() => {
    if (text && text !== before.current) screenReader.announce(text);
    before.current = text;
  }, [text]);
}
