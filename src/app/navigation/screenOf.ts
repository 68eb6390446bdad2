import type { ComponentType } from 'react';

import * as screens from '../lazyScreens';

const all = { ...screens };

export type ScreenOfIndex = keyof typeof all;

/** Returns the screen with this name in the index. */
// oxlint-disable-next-line typescript/no-explicit-any -- each screen has its own params
export const screenOf = (name: ScreenOfIndex): ComponentType<any> => all[name];
