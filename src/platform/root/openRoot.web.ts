import { registerRootComponent } from 'expo';

import type { openRoot as Open } from './openRoot';

/** A browser runs code faster once it has read the file to its end, and sends what was asked in the next break. */
export const openRoot: typeof Open = (begin, getApp) => {
  queueMicrotask(() => {
    // With it comes what fetches further code.
    const register = registerRootComponent;
    begin();
    setTimeout(() => register(getApp()));
  });
};
