import { joinTables } from '@/utils/joinTables';

import { guidedPurchaseFidelityKe } from './guidedPurchase/guidedPurchaseFidelityKe';
import { guidedPurchaseSharedKe } from './guidedPurchase/guidedPurchaseSharedKe';
import { summaryKe } from './guidedPurchase/summaryKe';

export const guidedPurchaseKe = joinTables(guidedPurchaseFidelityKe, guidedPurchaseSharedKe, summaryKe);
