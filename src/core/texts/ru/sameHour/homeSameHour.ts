import type { Texts } from '../../Texts';

export const homeSameHour: Texts = {};
