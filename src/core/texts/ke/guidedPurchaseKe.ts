import type { Texts } from '../Texts';
import { guidedPurchaseFidelityKe } from './guidedPurchase/guidedPurchaseFidelityKe';
import { guidedPurchaseSharedKe } from './guidedPurchase/guidedPurchaseSharedKe';
import { summaryKe } from './guidedPurchase/summaryKe';

export const guidedPurchaseKe: Texts = {
  ...guidedPurchaseFidelityKe,
  ...guidedPurchaseSharedKe,
  ...summaryKe,
};
