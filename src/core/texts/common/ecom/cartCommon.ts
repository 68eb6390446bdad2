import type { Texts } from '../../Texts';

export const cartCommon: Texts = {};
