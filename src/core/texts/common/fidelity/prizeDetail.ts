import type { Texts } from '../../Texts';

export const prizeDetail: Texts = {};
