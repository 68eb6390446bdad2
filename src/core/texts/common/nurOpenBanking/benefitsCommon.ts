import type { Texts } from '../../Texts';

export const benefitsCommon = {} satisfies Texts;
