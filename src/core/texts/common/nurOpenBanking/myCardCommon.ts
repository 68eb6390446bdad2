import type { Texts } from '../../Texts';

export const myCardCommon = {} satisfies Texts;
