import { joinTexts } from '../joinTexts';
import { guidedPurchaseFidelityKe } from './guidedPurchase/guidedPurchaseFidelityKe';
import { guidedPurchaseSharedKe } from './guidedPurchase/guidedPurchaseSharedKe';
import { summaryKe } from './guidedPurchase/summaryKe';

export const guidedPurchaseKe = joinTexts(guidedPurchaseFidelityKe, guidedPurchaseSharedKe, summaryKe);
