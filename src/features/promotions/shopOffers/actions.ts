import type { StoreId } from '@/features/promotions/personalOffers/GuidedPurchaseService';
import { offersActions } from '@/features/promotions/personalOffers/offersActions';

export const STORE_PREFIX = 'GUIDED_PURCHASE_STORE';
export const OLD_STORE_PREFIX = 'GUIDED_PURCHASE_STORE_OLD';

/** Products that the back-end recommends to the customer, with their offers. */
export const storeOffers = offersActions(STORE_PREFIX);
/** The customer's offers, shown as long as "DISABLE_MY_FAVORITES" is on. */
export const oldStoreOffers = offersActions(OLD_STORE_PREFIX);

/** Leads from an offer outside the shop to the same one in it. */
export const { navigateToGuidedPurchase } = storeOffers;

export const FETCH_PRODUCTS_SUMMARY = `${STORE_PREFIX}.FETCH_PRODUCTS_SUMMARY` as const;
/** Loads as many recommended products as the shop's home shows. */
export const fetchProductsSummary = (storeId: StoreId) =>
  ({ type: FETCH_PRODUCTS_SUMMARY, payload: { storeId } }) as const;
