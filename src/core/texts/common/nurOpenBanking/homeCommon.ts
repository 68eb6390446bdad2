import type { Texts } from '../../Texts';

export const homeCommon = {} satisfies Texts;
