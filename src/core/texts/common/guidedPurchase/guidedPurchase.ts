import type { Texts } from '../../Texts';

export const guidedPurchase: Texts = {};
