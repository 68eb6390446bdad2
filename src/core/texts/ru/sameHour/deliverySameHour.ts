import type { Texts } from '../../Texts';

export const deliverySameHour: Texts = {};
