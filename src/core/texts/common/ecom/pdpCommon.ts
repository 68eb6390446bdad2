import type { Texts } from '../../Texts';

export const pdpCommon: Texts = {};
