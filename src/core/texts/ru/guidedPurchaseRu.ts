import type { Texts } from '../Texts';
import { guidedPurchaseFidelityRu } from './guidedPurchase/guidedPurchaseFidelityRu';
import { guidedPurchaseSharedRu } from './guidedPurchase/guidedPurchaseSharedRu';
import { summaryRu } from './guidedPurchase/summaryRu';

export const guidedPurchaseRu: Texts = {
  ...guidedPurchaseFidelityRu,
  ...guidedPurchaseSharedRu,
  ...summaryRu,
};
