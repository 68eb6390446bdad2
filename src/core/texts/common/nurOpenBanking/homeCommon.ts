import type { Texts } from '../../Texts';

export const homeCommon: Texts = {};
