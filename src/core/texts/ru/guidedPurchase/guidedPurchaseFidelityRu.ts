import type { Texts } from '../../Texts';

export const guidedPurchaseFidelityRu: Texts = {};
