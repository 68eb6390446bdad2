/*
 * Joins the shared, loyalty and online store discount texts into one table when the module loads.
 */
import { joinTables } from '@/utils/joinTables';

import { guidedPurchase } from './guidedPurchase/guidedPurchase';
import { guidedPurchaseFidelity } from './guidedPurchase/guidedPurchaseFidelity';
import { guidedPurchaseFidelityFilter } from './guidedPurchase/guidedPurchaseFidelityFilter';
import { guidedPurchaseStore } from './guidedPurchase/guidedPurchaseStore';
import { guidedPurchaseStoreFilter } from './guidedPurchase/guidedPurchaseStoreFilter';

/**
 * The five tables have no key in common. Two share the 'guided-purchase-store:' prefix, so check
 * both before adding a key there.
 */
export const guidedPurchaseCommon = joinTables(
  guidedPurchase,
  guidedPurchaseStore,
  guidedPurchaseFidelityFilter,
  guidedPurchaseFidelity,
  guidedPurchaseStoreFilter,
);
