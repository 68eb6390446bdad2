import { joinTexts } from '../joinTexts';
import { guidedPurchaseFidelityRu } from './guidedPurchase/guidedPurchaseFidelityRu';
import { guidedPurchaseSharedRu } from './guidedPurchase/guidedPurchaseSharedRu';
import { summaryRu } from './guidedPurchase/summaryRu';

export const guidedPurchaseRu = joinTexts(guidedPurchaseFidelityRu, guidedPurchaseSharedRu, summaryRu);
