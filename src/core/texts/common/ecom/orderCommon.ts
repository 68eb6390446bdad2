import type { Texts } from '../../Texts';

export const orderCommon: Texts = {};
