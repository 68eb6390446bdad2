import { useCallback, useEffect, useState } from 'react';

import { statusBar } from '@/platform/statusBar/statusBar';

import { createProvider } from './createProvider';

const TRANSPARENT = 'rgba(0, 0, 0, 0.0)';

/** The colour behind the phone's status bar: each page that gets the focus sets that of its own top. */
export const [StatusBarProvider, useStatusBar] = createProvider(() => {
  const [color, setColor] = useState(TRANSPARENT);

  useEffect(() => {
    statusBar.setStyle('dark-content');
    statusBar.setBackgroundColor(color);
  }, [color]);

  /** Refuses an empty colour, without failing. */
  const setStatusBarColor = useCallback(async (next: string) => {
    if (!next) return new Error('Color cannot be empty');
    setColor(next);
    return undefined;
  }, []);

  return { color, setStatusBarColor };
});
