import { registerRootComponent } from 'expo';

import type { openRoot as Open } from './openRoot';

/** A browser runs code faster once it has read the file to its end, and sends what was asked in the next break. */
export const openRoot: typeof Open = (begin, getApp) => {
  queueMicrotask(() => {
    // With it comes what fetches further code.
    const register = registerRootComponent;
    begin();
    // The hidden tab bar lies below the window: a focus there would scroll the whole page, whose bar then stays away.
    document.getElementById('root')?.style.setProperty('overflow', 'clip');
    setTimeout(() => register(getApp()));
  });
};
