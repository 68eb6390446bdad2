import type { Texts } from '../../Texts';

export const couponCommon: Texts = {};
