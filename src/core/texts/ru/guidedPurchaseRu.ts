import { joinTables } from '@/utils/joinTables';

import { guidedPurchaseFidelityRu } from './guidedPurchase/guidedPurchaseFidelityRu';
import { guidedPurchaseSharedRu } from './guidedPurchase/guidedPurchaseSharedRu';
import { summaryRu } from './guidedPurchase/summaryRu';

export const guidedPurchaseRu = joinTables(guidedPurchaseFidelityRu, guidedPurchaseSharedRu, summaryRu);
