import type { ComponentType } from 'react';

import * as screens from '../lazyScreens';

export type ScreenOfIndex = keyof typeof screens;

/** Returns the screen with this name in the index. */
// oxlint-disable-next-line typescript/no-explicit-any -- each screen has its own params
export const screenOf = (name: ScreenOfIndex): ComponentType<any> => screens[name];
