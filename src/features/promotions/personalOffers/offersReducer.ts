import type { Action } from 'redux';

import type { OfferId, OfferProduct } from '@/models/Offer';

import {
  ACTION_ACTIVATE_ALL_OFFERS_SUCCESS,
  ACTION_ACTIVATE_OFFER_SUCCESS,
  ACTION_RESET_PROMOTION_PRODUCTS_FILTER,
  type activateOfferSuccess,
} from './actions';
import {
  clearCategoryPromotions,
  expireCategoryPromotions,
  handleFetchPromotionFailed,
  handlePromotionActivation,
  handlePromotionProducts,
  handlePromotionProductsFiltered,
  type OffersState,
} from './categoryPromotions';
import type { StoreId } from './GuidedPurchaseService';
import type { OffersEvent } from './offersActions';

/** What the loyalty area and both variants of the shop hold of their offers. */
export interface ShownOffers extends OffersState {
  readonly offersSummaryLastRequestedDate: number | null;
  /** Whose offers these are. */
  readonly storeId: StoreId | null;
  readonly isLoadingInitialData: boolean;
  readonly isHeaderCollapsed: boolean;
  /** Where the screen has still to scroll. */
  readonly initialCategory: number | null;
  readonly initialPromotion: OfferId | null;
  /** What a search among one offer's products found. */
  readonly promotionProductsFiltered: readonly OfferProduct[] | null;
  readonly promotionProductsFilteredCurrentPage: number | null;
}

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

/** What outlives the app. */
export const persistedOffers = [
  'categoriesPromotions',
  'offersSummary',
  'offersSummaryLastRequestedDate',
  'storeId',
] as const satisfies readonly (keyof ShownOffers)[];

function reduceEvent<State extends ShownOffers>(state: State, { name, payload }: OffersEvent): State {
  switch (name) {
    case 'SET_LOADING_INITIAL_DATA':
      return { ...state, isLoadingInitialData: payload.isLoading };
    case 'SAVE_REQUESTED_STORE':
      return { ...state, storeId: payload.storeId ?? null };
    // Another store has other numbers of offers too.
    case 'RESET_CATEGORY_PROMOTIONS':
      return { ...state, categoriesPromotions: {}, offersSummary: null, offersSummaryLastRequestedDate: null };
    case 'EXPIRE_CATEGORY_PROMOTIONS':
      return expireCategoryPromotions(state);
    case 'CLEAR_CATEGORY_PROMOTIONS':
      return clearCategoryPromotions(state, payload);
    case 'FETCH_CATEGORY_PROMOTIONS_SUCCESS':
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
      return state;
  }
}

/** Follows what is said of the offers with this prefix, and of all offers. */
export function offersReducer(prefix: string) {
  const own = `${prefix}.`;
  return <State extends ShownOffers>(state: State, action: Action): State => {
    if (action.type.startsWith(own)) {
      const name = action.type.slice(own.length);
      return reduceEvent(state, { ...action, name } as unknown as OffersEvent);
    }
    if (action.type === ACTION_ACTIVATE_OFFER_SUCCESS) {
      return handlePromotionActivation(state, (action as ReturnType<typeof activateOfferSuccess>).payload);
    }
    // Which offers that were only the back-end knows.
    if (action.type === ACTION_ACTIVATE_ALL_OFFERS_SUCCESS) return expireCategoryPromotions(state);
    if (action.type === ACTION_RESET_PROMOTION_PRODUCTS_FILTER) {
      return { ...state, promotionProductsFiltered: null, promotionProductsFilteredCurrentPage: null };
    }
    return state;
  };
}
