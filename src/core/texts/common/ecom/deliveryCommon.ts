import type { Texts } from '../../Texts';

export const deliveryCommon: Texts = {};
