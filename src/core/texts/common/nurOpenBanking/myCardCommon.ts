import type { Texts } from '../../Texts';

export const myCardCommon: Texts = {};
