import { registerRootComponent } from 'expo';

import type { openRoot as Open } from './openRoot';

/** The phone asks for the app as soon as its code has run once. */
export const openRoot: typeof Open = (begin, getApp) => {
  begin();
  registerRootComponent(getApp());
};
