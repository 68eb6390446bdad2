import type { Texts } from '../../Texts';

export const benefitsCommon: Texts = {};
