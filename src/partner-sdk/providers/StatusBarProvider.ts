import { useCallback, useState } from 'react';

import { createProvider } from './createProvider';

/** Colour behind the phone's status bar. Each page sets it on focus. */
export const [StatusBarProvider, useStatusBar] = createProvider(() => {
  const [color, setColor] = useState('rgba(0, 0, 0, 0.0)');

  /** Resolves to an error for an empty colour. */
  const setStatusBarColor = useCallback(async (next: string) => {
    if (!next) return new Error('Color cannot be empty');
    setColor(next);
    return undefined;
  }, []);

  return { color, setStatusBarColor };
});
