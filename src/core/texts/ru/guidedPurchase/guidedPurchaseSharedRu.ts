import type { Texts } from '../../Texts';

export const guidedPurchaseSharedRu: Texts = {};
