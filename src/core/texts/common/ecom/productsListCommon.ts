import type { Texts } from '../../Texts';

export const productsListCommon: Texts = {};
