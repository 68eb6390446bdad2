import type { Texts } from '../../Texts';

export const myAccountCommon: Texts = {};
