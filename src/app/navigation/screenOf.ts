import type { ComponentType } from 'react';

import * as fidelityScreens from '../fidelityScreens';
import * as screens from '../screens';

const all = { ...fidelityScreens, ...screens };

export type ScreenOfIndex = Exclude<keyof typeof all, 'withBaseScreen'>;

/** Returns the screen with this name in the index. */
// oxlint-disable-next-line typescript/no-explicit-any -- each screen has its own params
export const screenOf = (name: ScreenOfIndex): ComponentType<any> => all[name];
