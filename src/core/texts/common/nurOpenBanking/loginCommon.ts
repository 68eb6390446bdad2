import type { Texts } from '../../Texts';

export const loginCommon: Texts = {};
