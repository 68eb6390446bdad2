import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { createProvider } from './createProvider';

const transparent = { color: 'rgba(0, 0, 0, 0.0)' };

/** Colour behind the phone's status bar; transparent unless a page sets another one. */
export const [StatusBarProvider, useStatusBar] = createProvider(() => {
  const [current, setCurrent] = useState(transparent);

  /** Returns a function that resets the colour, unless another page has set its own by then. */
  const colorStatusBar = useCallback((color: string) => {
    const own = { color };
    setCurrent(own);
    return () => setCurrent((now) => (now === own ? transparent : now));
  }, []);

  /** Resolves to an error for an empty colour. */
  const setStatusBarColor = useCallback(
    async (color: string) => {
      if (!color) return new Error('Color cannot be empty');
      colorStatusBar(color);
      return undefined;
    },
    [colorStatusBar],
  );

  return { color: current.color, setStatusBarColor, colorStatusBar };
});

/** Colours the area behind the status bar while the page is focused. */
export function useStatusBarColor(color: string) {
  const { colorStatusBar } = useStatusBar();
  useFocusEffect(useCallback(() => colorStatusBar(color), [colorStatusBar, color]));
}
