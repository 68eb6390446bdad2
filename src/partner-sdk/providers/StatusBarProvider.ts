import { useCallback, useState } from 'react';

import { createProvider } from './createProvider';

/** The colour behind the phone's status bar: each page that gets the focus sets that of its own top. */
export const [StatusBarProvider, useStatusBar] = createProvider(() => {
  const [color, setColor] = useState('rgba(0, 0, 0, 0.0)');

  /** Refuses an empty colour, without failing. */
  const setStatusBarColor = useCallback(async (next: string) => {
    if (!next) return new Error('Color cannot be empty');
    setColor(next);
    return undefined;
  }, []);

  return { color, setStatusBarColor };
});
