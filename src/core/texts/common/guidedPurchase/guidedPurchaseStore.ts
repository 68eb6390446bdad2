import type { Texts } from '../../Texts';

export const guidedPurchaseStore: Texts = {};
