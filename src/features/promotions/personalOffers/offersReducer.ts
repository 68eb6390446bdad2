/*
 * Describes the state that the offers slices share and builds their reducers, one for each action
 * prefix. A reducer first looks for its own prefix, strips it and lets an inner switch choose the
 * change by the remaining name. Activations and the reset of the product filter are compared by
 * their whole type instead, so one such action changes several slices at once. Larger changes are
 * left to the handlers from `offerChanges`; the small ones are made here as copies of the state,
 * never in place.
 */
import type { Action } from 'redux';

import type { OfferId, OfferProduct } from '@/core/models/Offer';

import {
  type activateAllOffersSuccess,
  ACTION_ACTIVATE_ALL_OFFERS_SUCCESS,
  ACTION_ACTIVATE_OFFER_SUCCESS,
  ACTION_RESET_PROMOTION_PRODUCTS_FILTER,
  type activateOfferSuccess,
} from './actions';
import type { OffersState } from './categoryPromotions';
import type { StoreId } from './GuidedPurchaseService';
import {
  clearCategoryPromotions,
  expireCategoryPromotions,
  handleAllActivated,
  handleFetchPromotionFailed,
  handlePromotionActivation,
  handlePromotionProducts,
  handlePromotionProductsFiltered,
} from './offerChanges';
import type { OffersEvent } from './offersActions';

/** Common part of the slices for the loyalty area and the two variants of the shop. */
export interface ShownOffers extends OffersState {
  /**
   * Set and cleared together with `offersSummary`, so a date without numbers doesn't remain after
   * a failure or reset.
   */
  readonly offersSummaryLastRequestedDate: number | null;
  /** Store of the loaded offers. */
  readonly storeId: StoreId | null;
  readonly isLoadingInitialData: boolean;
  readonly isHeaderCollapsed: boolean;
  /** Category and offer to scroll to; null afterwards. */
  readonly initialCategory: number | null;
  readonly initialPromotion: OfferId | null;
  /** Results of the product search in an offer's details. */
  readonly promotionProductsFiltered: readonly OfferProduct[] | null;
  readonly promotionProductsFilteredCurrentPage: number | null;
}

/**
 * Start values of a slice. A slice with more fields spreads this object and adds its own, as the
 * shop does with `productBuying`.
 */
export const noOffers: ShownOffers = {
  categoriesPromotions: {},
  offersSummary: null,
  offersSummaryLastRequestedDate: null,
  storeId: null,
  isLoadingInitialData: false,
  isHeaderCollapsed: false,
  initialCategory: null,
  initialPromotion: null,
  promotionProductsFiltered: null,
  promotionProductsFilteredCurrentPage: null,
};

/** Fields that survive a restart. */
export const persistedOffers = [
  'categoriesPromotions',
  'offersSummary',
  'offersSummaryLastRequestedDate',
  'storeId',
] as const satisfies readonly (keyof ShownOffers)[];

/**
 * `State` is generic so that the additional fields of a larger slice survive: each case spreads
 * the whole state or passes it to a handler.
 */
function reduceEvent<State extends ShownOffers>(state: State, { name, payload }: OffersEvent): State {
  switch (name) {
    case 'SET_LOADING_INITIAL_DATA':
      return { ...state, isLoadingInitialData: payload.isLoading };
    case 'SAVE_REQUESTED_STORE':
      // A missing store becomes null, the only empty value that the field's type allows.
      return { ...state, storeId: payload.storeId ?? null };
    // The numbers of offers belong to the former store too.
    case 'RESET_CATEGORY_PROMOTIONS':
      // `storeId` stays as it is; only the data loaded for the store goes.
      return { ...state, categoriesPromotions: {}, offersSummary: null, offersSummaryLastRequestedDate: null };
    case 'EXPIRE_CATEGORY_PROMOTIONS':
      return expireCategoryPromotions(state);
    case 'CLEAR_CATEGORY_PROMOTIONS':
      return clearCategoryPromotions(state, payload);
    case 'FETCH_CATEGORY_PROMOTIONS_SUCCESS':
      // Merges by category: with 1 and 2 loaded, a response for 2 and 3 keeps 1, replaces 2 as a
      // whole and adds 3.
      return { ...state, categoriesPromotions: { ...state.categoriesPromotions, ...payload.categoriesPromotions } };
    case 'FETCH_CATEGORY_PROMOTIONS_FAILED':
      return handleFetchPromotionFailed(state, payload);
    case 'FETCH_OFFERS_SUMMARY_SUCCESS':
      return { ...state, offersSummary: payload.summary, offersSummaryLastRequestedDate: payload.requestDate };
    case 'FETCH_OFFERS_SUMMARY_FAILED':
      return { ...state, offersSummary: null, offersSummaryLastRequestedDate: null };
    case 'SET_HEADER_COLLAPSE':
      return { ...state, isHeaderCollapsed: payload.isCollapsed };
    case 'SET_SCREEN_INITIAL_POSITION':
      return { ...state, initialCategory: payload.categoryId, initialPromotion: payload.promotionId };
    case 'SET_SCREEN_INITIAL_POSITION_SUCCESS':
      return { ...state, initialCategory: null, initialPromotion: null };
    case 'RESOLVE_PROMOTION_PRODUCTS_STORE':
      return handlePromotionProducts(state, payload);
    case 'RESOLVE_PROMOTION_PRODUCTS_STORE_FILTERED':
      return handlePromotionProductsFiltered(state, payload);
    default:
      // Reached by actions that share the prefix but have no case, such as
      // `FETCH_PRODUCTS_SUMMARY` of the shop. Returning the same object tells subscribers that
      // nothing changed.
      return state;
  }
}

/** Creates a reducer for the actions with this prefix, and for activations in any slice. */
export function offersReducer(prefix: string) {
  // The dot separates prefixes that begin alike. Without it, the reducer for
  // `GUIDED_PURCHASE_STORE` would also take the actions of `GUIDED_PURCHASE_STORE_OLD`.
  const own = `${prefix}.`;
  return <State extends ShownOffers>(state: State, action: Action): State => {
    if (action.type.startsWith(own)) {
      const name = action.type.slice(own.length);
      // The cast is unchecked: any name can arrive here, and the switch ignores those it doesn't
      // know.
      return reduceEvent(state, { ...action, name } as unknown as OffersEvent);
    }
    if (action.type === ACTION_ACTIVATE_OFFER_SUCCESS) {
      return handlePromotionActivation(state, (action as ReturnType<typeof activateOfferSuccess>).payload);
    }
    if (action.type === ACTION_ACTIVATE_ALL_OFFERS_SUCCESS) {
      return handleAllActivated(state, (action as ReturnType<typeof activateAllOffersSuccess>).payload);
    }
    if (action.type === ACTION_RESET_PROMOTION_PRODUCTS_FILTER) {
      return { ...state, promotionProductsFiltered: null, promotionProductsFilteredCurrentPage: null };
    }
    return state;
  };
}
