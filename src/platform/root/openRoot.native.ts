import { registerRootComponent } from 'expo';

import './toSorted.native';
import type { openRoot as Open } from './openRoot';

/** The native side mounts the registered component once the bundle has run. */
export const openRoot: typeof Open = (begin, getApp) => {
  begin();
  registerRootComponent(getApp());
};
