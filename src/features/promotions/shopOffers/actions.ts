import type { StoreId } from '@/features/promotions/personalOffers/GuidedPurchaseService';
import { offersActions } from '@/features/promotions/personalOffers/offersActions';

export const STORE_PREFIX = 'GUIDED_PURCHASE_STORE';
export const OLD_STORE_PREFIX = 'GUIDED_PURCHASE_STORE_OLD';

/** Recommended products with their offers. The default in the shop. */
export const storeOffers = offersActions(STORE_PREFIX);
/** Personal offers, shown instead while "DISABLE_MY_FAVORITES" is on. */
export const oldStoreOffers = offersActions(OLD_STORE_PREFIX);

/** Opens an offer of the loyalty area in the shop. */
export const { navigateToGuidedPurchase } = storeOffers;

export const FETCH_PRODUCTS_SUMMARY = `${STORE_PREFIX}.FETCH_PRODUCTS_SUMMARY` as const;
/** Loads enough recommended products for the strip on the shop's home. */
export const fetchProductsSummary = (storeId: StoreId) =>
  ({ type: FETCH_PRODUCTS_SUMMARY, payload: { storeId } }) as const;
