import { registerRootComponent } from 'expo';

import type { openRoot as Open } from './openRoot';

/** Lets the browser finish parsing the bundle and send the prefetch requests before the first render. */
export const openRoot: typeof Open = (begin, getApp) => {
  queueMicrotask(() => {
    // Evaluated first, since it also loads the runtime for lazy chunks.
    const register = registerRootComponent;
    begin();
    // The hidden tab bar lies below the window: focusing it would scroll the whole page, and the browser's toolbar
    // would stay hidden.
    document.getElementById('root')?.style.setProperty('overflow', 'clip');
    setTimeout(() => register(getApp()));
  });
};
