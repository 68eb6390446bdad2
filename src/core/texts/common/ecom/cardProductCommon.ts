import type { Texts } from '../../Texts';

export const cardProductCommon: Texts = {};
