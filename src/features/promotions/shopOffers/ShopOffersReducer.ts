/*
 * Builds the reducers for the two variants of the shop's offers, which differ only in their action
 * prefix. Cart actions are handled first and mark the product being bought; everything else goes
 * to the common offers reducer. Cart actions carry no variant, so both slices follow them.
 */
import type { Action } from 'redux';

import {
  ADD_PRODUCT_FAILED,
  ADD_PRODUCT_START,
  ADD_PRODUCT_SUCCESS,
  type CartAction,
  REMOVE_PRODUCT_FAILED,
  REMOVE_PRODUCT_START,
  REMOVE_PRODUCT_SUCCESS,
  SHOWN_QUANTITY_SETTLED,
  STOCK_LIMIT_REACHED,
} from '@/features/checkout/cart/actions';
import { noOffers, offersReducer, type ShownOffers } from '@/features/promotions/personalOffers/offersReducer';

import { OLD_STORE_PREFIX, STORE_PREFIX } from './actions';
import { pluOf } from './productCodes';

export interface ShopOffersState extends ShownOffers {
  /** PLU of the product that is being added to or removed from the cart. */
  readonly productBuying: string | null;
}

/**
 * Adds types only. The store has to register the reducers under these same keys.
 */
declare module '@/core/state' {
  interface RootState {
    guidedPurchaseStore: ShopOffersState;
    guidedPurchaseStoreOld: ShopOffersState;
  }
}

const initial: ShopOffersState = { ...noOffers, productBuying: null };

function shopOffersReducer(prefix: string) {
  const reduceOffers = offersReducer(prefix);
  return function ShopOffersReducer(state = initial, action: Action): ShopOffersState {
    const cartAction = action as CartAction;
    switch (cartAction.type) {
      case ADD_PRODUCT_START:
      case REMOVE_PRODUCT_START:
        // Holds a single product: a second start replaces the first.
        return { ...state, productBuying: pluOf(cartAction.payload.product.sku) };
      case ADD_PRODUCT_SUCCESS:
      case ADD_PRODUCT_FAILED:
      case STOCK_LIMIT_REACHED:
      case REMOVE_PRODUCT_SUCCESS:
      case REMOVE_PRODUCT_FAILED:
      // Also the end of a quantity change.
      case SHOWN_QUANTITY_SETTLED:
        // Clears the mark without comparing products, whichever of them has finished.
        return { ...state, productBuying: null };
      default:
        // Keeps `productBuying`, since the common reducer returns the type it receives.
        return reduceOffers(state, action);
    }
  };
}

export const GuidedPurchaseStoreReducer = shopOffersReducer(STORE_PREFIX);
export const GuidedPurchaseStoreOldReducer = shopOffersReducer(OLD_STORE_PREFIX);
