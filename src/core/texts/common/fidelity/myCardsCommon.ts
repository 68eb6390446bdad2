import type { Texts } from '../../Texts';

export const myCardsCommon: Texts = {};
