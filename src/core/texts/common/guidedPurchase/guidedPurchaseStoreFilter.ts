import type { Texts } from '../../Texts';

export const guidedPurchaseStoreFilter: Texts = {};
