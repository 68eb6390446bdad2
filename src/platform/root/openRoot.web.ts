import { registerRootComponent } from 'expo';

import type { openRoot as Open } from './openRoot';

/** Lets the browser finish parsing the bundle and send the prefetch requests before the first render. */
export const openRoot: typeof Open = (begin, getApp) => {
  queueMicrotask(() => {
    // Evaluated first: it also loads the runtime for lazy chunks.
    const register = registerRootComponent;
    begin();
    // The hidden tab bar lies below the window: a focus there would scroll the whole page, whose bar then stays away.
    document.getElementById('root')?.style.setProperty('overflow', 'clip');
    setTimeout(() => register(getApp()));
  });
};
