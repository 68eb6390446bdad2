import type { Texts } from '../../Texts';

export const scanAndGoCommon = {} satisfies Texts;
