/*
 * Holds the state that the personal offer features share: categories, the running activation, the
 * product search, and filter and sort. Requests are tracked with markers: a starting action stores
 * an offer's id, and a finishing one sets it back to null, so each started request needs an action
 * that ends it. The offers themselves are not kept here, only the ids and counts around them.
 * Feature toggles arrive through the same reducer.
 */
import { ZOVGuidedPurchaseFilterValuesEnum } from '@/core/enums/ZOVGuidedPurchaseFilterValuesEnum';
import type { KnownCategory } from '@/core/models/DiscountCategory';
import type { OfferId } from '@/core/models/Offer';
import { ACTION_FETCH_FEATURE_TOGGLE_SUCCESS, type FeatureToggleAction } from '@/core/toggles/featureToggleActions';

import {
  ACTION_ACTIVATE_ALL_OFFERS,
  ACTION_ACTIVATE_ALL_OFFERS_FAILED,
  ACTION_ACTIVATE_ALL_OFFERS_SUCCESS,
  ACTION_ACTIVATE_OFFER,
  ACTION_ACTIVATE_OFFER_FAILED,
  ACTION_ACTIVATE_OFFER_SUCCESS,
  ACTION_FETCH_AVAILABLE_OFFERS_ACTIVATION_FAILED,
  ACTION_FETCH_AVAILABLE_OFFERS_ACTIVATION_SUCCESS,
  ACTION_FETCH_CATEGORIES_FAILED,
  ACTION_FETCH_CATEGORIES_SUCCESS,
  ACTION_FETCH_PROMOTION_PRODUCTS,
  ACTION_FETCH_PROMOTION_PRODUCTS_FILTERED,
  ACTION_FETCH_PROMOTION_PRODUCTS_FILTERED_FAILED,
  ACTION_FETCH_PROMOTION_PRODUCTS_FILTERED_SUCCESS,
  ACTION_FETCH_PROMOTION_PRODUCTS_FINISHED,
  ACTION_RESET_FILTERS,
  ACTION_RESET_PROMOTION_PRODUCTS_FILTER,
  ACTION_SAVE_PROMOTION_PRODUCTS_FILTER,
  ACTION_SET_FILTER,
  ACTION_SET_IS_LOADING_CATEGORIES,
  ACTION_SET_IS_LOADING_PROMOTION_PRODUCTS_FILTERED,
  ACTION_SET_MASSIVE_ACTIVATION,
  ACTION_SET_SORT,
  ACTIVATING_ALL_OFFERS,
  type GuidedPurchaseAction,
} from './actions';
import { getToday } from './categoryPromotions';

export interface GuidedPurchaseState {
  readonly isLoadingCategories: boolean;
  /**
   * Can be true while `categories` still holds an earlier list.
   */
  readonly haveCategoriesFailed: boolean;
  /** The special categories first, then those of the back-end. */
  readonly categories: readonly KnownCategory[];
  /** Day of the last successful request, "DD/MM/YYYY". */
  readonly lastRequestDate: string | null;
  /** Id of the offer that is being activated, or `ACTIVATING_ALL_OFFERS`. */
  readonly discountActivating: OfferId | null;
  /**
   * Id of the offer whose products are being requested, with or without a search text; null when
   * none is.
   */
  readonly promotionFetchingProducts: OfferId | null;
  /** Last search text for the products of an offer. */
  readonly promotionProductsFilter: string | null;
  /**
   * Whether that text was searched as an EAN; null as long as no search is saved.
   */
  readonly promotionProductsFilterIsEanSearch: boolean | null;
  readonly isLoadingPromotionProductsFiltered: boolean;
  /**
   * Lowered by the next search or by a reset of the search.
   */
  readonly hasPromotionProductsSearchFailed: boolean;
  readonly selectedFilter: ZOVGuidedPurchaseFilterValuesEnum;
  readonly selectedSort: ZOVGuidedPurchaseFilterValuesEnum;
  readonly isMassiveActivationActive: boolean;
  /** Number of offers that "activate all" would activate. */
  readonly availableActivationCount: number;
  /**
   * Day on which `availableActivationCount` was last fetched, or null after a failure.
   */
  readonly massiveActivationLastRequestDate: string | null;
  /** Whether the shop shows personal offers instead of recommended products. */
  readonly isMyFavoritesDisabled: boolean;
}

declare module '@/core/state' {
  interface RootState {
    guidedPurchase: GuidedPurchaseState;
  }
}

/**
 * Shared by the initial state and the reset, so both give the same selection.
 */
const noFilter = {
  selectedFilter: ZOVGuidedPurchaseFilterValuesEnum.ALL,
  selectedSort: ZOVGuidedPurchaseFilterValuesEnum.MOST_RELEVANT,
} as const;

const initial: GuidedPurchaseState = {
  isLoadingCategories: false,
  haveCategoriesFailed: false,
  categories: [],
  lastRequestDate: null,
  discountActivating: null,
  promotionFetchingProducts: null,
  promotionProductsFilter: null,
  promotionProductsFilterIsEanSearch: null,
  isLoadingPromotionProductsFiltered: false,
  hasPromotionProductsSearchFailed: false,
  ...noFilter,
  isMassiveActivationActive: false,
  availableActivationCount: 0,
  massiveActivationLastRequestDate: null,
  isMyFavoritesDisabled: false,
};

/**
 * Accepts toggle actions as well, because one setting of this slice comes from the app's settings.
 */
export function GuidedPurchaseCommonReducer(
  state = initial,
  action: GuidedPurchaseAction | FeatureToggleAction,
): GuidedPurchaseState {
  switch (action.type) {
    case ACTION_SET_IS_LOADING_CATEGORIES:
      return { ...state, isLoadingCategories: action.payload.isLoading };
    // Success ends the loading by itself and clears an earlier failure. The date is the day on
    // which this action arrives.
    case ACTION_FETCH_CATEGORIES_SUCCESS:
      return {
        ...state,
        categories: action.payload.categories,
        lastRequestDate: getToday(),
        isLoadingCategories: false,
        haveCategoriesFailed: false,
      };
    // Keeps the loaded categories on screen until a request succeeds.
    case ACTION_FETCH_CATEGORIES_FAILED:
      // Without a date the kept list no longer counts as fetched today.
      return { ...state, lastRequestDate: null, isLoadingCategories: false, haveCategoriesFailed: true };

    // Ignores further activations while one is running.
    case ACTION_ACTIVATE_OFFER:
      // `??` lets the first activation win: while offer A is running, a request for B leaves A in
      // place. The marker must be null again before another can start.
      return { ...state, discountActivating: state.discountActivating ?? action.payload.promotionId };
    case ACTION_ACTIVATE_ALL_OFFERS:
      return { ...state, discountActivating: state.discountActivating ?? ACTIVATING_ALL_OFFERS };
    // One offer fewer remains, for example 3 becomes 2. The lower bound keeps a count of 0, which
    // is also the value before any fetch, from turning negative.
    case ACTION_ACTIVATE_OFFER_SUCCESS:
      return {
        ...state,
        discountActivating: null,
        availableActivationCount: Math.max(0, state.availableActivationCount - 1),
      };
    case ACTION_ACTIVATE_ALL_OFFERS_SUCCESS:
      return { ...state, discountActivating: null, availableActivationCount: 0 };
    // The count stays as it was, since a failed activation isn't subtracted.
    case ACTION_ACTIVATE_OFFER_FAILED:
    case ACTION_ACTIVATE_ALL_OFFERS_FAILED:
      return { ...state, discountActivating: null };
    // The payload is spread into the state, so its field has to be named exactly like
    // `availableActivationCount`.
    case ACTION_FETCH_AVAILABLE_OFFERS_ACTIVATION_SUCCESS:
      return { ...state, ...action.payload, massiveActivationLastRequestDate: getToday() };
    // A count of 0 means that nothing is offered for activation after a failure.
    case ACTION_FETCH_AVAILABLE_OFFERS_ACTIVATION_FAILED:
      return { ...state, availableActivationCount: 0, massiveActivationLastRequestDate: null };

    case ACTION_FETCH_PROMOTION_PRODUCTS:
      return { ...state, promotionFetchingProducts: action.payload.promotionId };
    // A new search starts without the failure of the last one.
    case ACTION_FETCH_PROMOTION_PRODUCTS_FILTERED:
      return {
        ...state,
        promotionFetchingProducts: action.payload.promotionId,
        hasPromotionProductsSearchFailed: false,
      };
    // Both endings only clear the marker. The loaded products are in the payloads, which this
    // reducer doesn't read.
    case ACTION_FETCH_PROMOTION_PRODUCTS_FINISHED:
    case ACTION_FETCH_PROMOTION_PRODUCTS_FILTERED_SUCCESS:
      return { ...state, promotionFetchingProducts: null };
    // The saved search text stays, so the failure can be shown beside it.
    case ACTION_FETCH_PROMOTION_PRODUCTS_FILTERED_FAILED:
      return { ...state, promotionFetchingProducts: null, hasPromotionProductsSearchFailed: true };
    // Also ends searches that made no request.
    case ACTION_SAVE_PROMOTION_PRODUCTS_FILTER:
      return {
        ...state,
        promotionProductsFilter: action.payload.filter,
        promotionProductsFilterIsEanSearch: action.payload.isEanSearch,
        promotionFetchingProducts: null,
      };
    // Forgets the text, its kind, the marker and the failure together, so nothing of the old
    // search shows for the next offer.
    case ACTION_RESET_PROMOTION_PRODUCTS_FILTER:
      return {
        ...state,
        promotionProductsFilter: null,
        promotionProductsFilterIsEanSearch: null,
        promotionFetchingProducts: null,
        hasPromotionProductsSearchFailed: false,
      };
    // No other case changes this flag, so whoever raises it must also lower it.
    case ACTION_SET_IS_LOADING_PROMOTION_PRODUCTS_FILTERED:
      return { ...state, isLoadingPromotionProductsFiltered: action.payload.isLoading };

    case ACTION_SET_FILTER:
      return { ...state, selectedFilter: action.payload.filter };
    case ACTION_SET_SORT:
      return { ...state, selectedSort: action.payload.sort };
    // Resets filter and sort only; the product search has its own reset.
    case ACTION_RESET_FILTERS:
      return { ...state, ...noFilter };
    case ACTION_SET_MASSIVE_ACTIVATION:
      return { ...state, isMassiveActivationActive: action.payload.isActive };
    // `!!` turns a missing setting into false, which leaves the favourites enabled.
    case ACTION_FETCH_FEATURE_TOGGLE_SUCCESS:
      return { ...state, isMyFavoritesDisabled: !!action.payload.appSettings.DISABLE_MY_FAVORITES };
    default:
      return state;
  }
}
