/*
 * Reduces the state of the loyalty offers: the part shared through `ShownOffers`, plus the summary
 * of categories, the promotion search and the stores of the map. Actions without a case here go to
 * the reducer that `offersReducer` builds for this prefix. An offer may be in the category lists
 * and among the search results at once, so activations and arriving products are applied to both.
 */
import type { Offer } from '@/core/models/Offer';
import type { Store } from '@/core/models/Store';
import {
  ACTION_ACTIVATE_OFFER_SUCCESS,
  ACTION_FETCH_PROMOTION_PRODUCTS_FILTERED_SUCCESS,
  type GuidedPurchaseAction,
} from '@/features/promotions/personalOffers/actions';
import type { CategoryHighlight, StoreId } from '@/features/promotions/personalOffers/GuidedPurchaseService';
import {
  type Activation,
  addProducts,
  countActivation,
  handlePromotionProducts,
  handlePromotionProductsFiltered,
  markActivated,
} from '@/features/promotions/personalOffers/offerChanges';
import { noOffers, offersReducer, type ShownOffers } from '@/features/promotions/personalOffers/offersReducer';

import {
  ACTION_CHANGE_SEARCH_TERM,
  ACTION_CLEAR_CATEGORIES_SUMMARY,
  ACTION_CLEAR_SEARCH_RESULTS,
  ACTION_FETCH_CATEGORIES_SUMMARY_FAILED,
  ACTION_FETCH_CATEGORIES_SUMMARY_SUCCESS,
  ACTION_FETCH_MAP_NEAREST_STORES_RESOLVE,
  ACTION_FETCH_PROMOTION_PRODUCTS_RESOLVE,
  ACTION_IS_SEARCHING_PROMOTIONS,
  ACTION_RESET_SEARCH,
  ACTION_SEARCH_PROMOTIONS_FAILED,
  ACTION_SEARCH_PROMOTIONS_SUCCESS,
  ACTION_SET_SEARCH_ACTIVE,
  type GuidedPurchaseFidelityAction,
  PREFIX,
} from './actions';

export interface GuidedPurchaseFidelityState extends ShownOffers {
  /** Highlights for the loyalty home; null while they load and after a failure. */
  readonly categoriesSummary: readonly CategoryHighlight[] | null;
  /**
   * Time and store of the request that brought the summary. Both are null whenever the summary is
   * null.
   */
  readonly categoriesSummaryLastRequest: { readonly date: number | null; readonly store: StoreId | null };
  /**
   * Tells a failure from loading, as the summary is null in both cases.
   */
  readonly hasCategoriesSummaryFailed: boolean;
  readonly isSearchActive: boolean;
  readonly searchText: string;
  /**
   * Text of the last successful search, emptied by a failed one. It can differ from `searchText`
   * while the customer goes on typing.
   */
  readonly lastSearchText: string;
  readonly searchedPromotions: readonly Offer[];
  readonly isSearchingPromotions: boolean;
  readonly mapStores: readonly Store[];
}

/**
 * Adds the slice to the type only; the reducer has to be registered under this same key for
 * selectors to find it.
 */
declare module '@/core/state' {
  interface RootState {
    guidedPurchaseFidelity: GuidedPurchaseFidelityState;
  }
}

/**
 * Spread as one unit at the start, on clearing and on failure, so that no request data outlives
 * the summary it describes.
 */
const noSummary = { categoriesSummary: null, categoriesSummaryLastRequest: { date: null, store: null } } as const;

const initial: GuidedPurchaseFidelityState = {
  ...noOffers,
  ...noSummary,
  hasCategoriesSummaryFailed: false,
  isSearchActive: false,
  searchText: '',
  lastSearchText: '',
  searchedPromotions: [],
  isSearchingPromotions: false,
  mapStores: [],
};

/**
 * Built once, with the same prefix that the action creators use.
 */
const reduceOffers = offersReducer(PREFIX);

/** Marks an activated offer among the search results too: the category lists may not contain it. */
function markFound(state: GuidedPurchaseFidelityState, listed: GuidedPurchaseFidelityState, activation: Activation) {
  // `state` is from before the shared reducer ran and `listed` from after it. If both are the same
  // object, that reducer changed nothing, so the activation is counted here; otherwise its summary
  // is kept, which avoids counting twice. An offer found only by search thus raises the count
  // here, while one that is also in a category list is merely marked among the results.
  if (!state.searchedPromotions.some(({ id }) => id === activation.promotionId)) return listed;
  return {
    ...listed,
    offersSummary: listed === state ? countActivation(state.offersSummary) : listed.offersSummary,
    searchedPromotions: markActivated(state.searchedPromotions, activation),
  };
}

export function GuidedPurchaseFidelityReducer(
  state = initial,
  action: GuidedPurchaseFidelityAction | GuidedPurchaseAction,
): GuidedPurchaseFidelityState {
  switch (action.type) {
    case ACTION_CLEAR_CATEGORIES_SUMMARY:
      return { ...state, ...noSummary, hasCategoriesSummaryFailed: false };
    case ACTION_FETCH_CATEGORIES_SUMMARY_SUCCESS: {
      const { summary, storeId, requestDate } = action.payload;
      return {
        ...state,
        categoriesSummary: summary,
        categoriesSummaryLastRequest: { date: requestDate, store: storeId },
      };
    }
    case ACTION_FETCH_CATEGORIES_SUMMARY_FAILED:
      // Drops the former summary too, so a failure never shows beside old highlights.
      return { ...state, ...noSummary, hasCategoriesSummaryFailed: true };

    case ACTION_ACTIVATE_OFFER_SUCCESS:
      // The shared reducer has to run first, because markFound compares its result with the former
      // state.
      return markFound(state, reduceOffers(state, action), action.payload);
    case ACTION_FETCH_PROMOTION_PRODUCTS_RESOLVE:
      // The spread must come first: the handler's result is a whole state, and its
      // `searchedPromotions` would otherwise overwrite the extended ones.
      return {
        ...handlePromotionProducts(state, action.payload),
        searchedPromotions: addProducts(state.searchedPromotions, action.payload),
      };
    case ACTION_FETCH_PROMOTION_PRODUCTS_FILTERED_SUCCESS:
      return handlePromotionProductsFiltered(state, action.payload);

    case ACTION_CHANGE_SEARCH_TERM:
      // Typing leaves the results alone until a search or a reset replaces them.
      return { ...state, searchText: action.payload.text };
    case ACTION_SEARCH_PROMOTIONS_SUCCESS:
      // The text comes with the results instead of from `searchText`, which may have changed since
      // the search began.
      return { ...state, searchedPromotions: action.payload.promotions, lastSearchText: action.payload.text };
    // The former results belong to another text.
    case ACTION_SEARCH_PROMOTIONS_FAILED:
      return { ...state, lastSearchText: '', searchedPromotions: [] };
    case ACTION_IS_SEARCHING_PROMOTIONS:
      return { ...state, isSearchingPromotions: action.payload.isSearching };
    case ACTION_CLEAR_SEARCH_RESULTS:
      return { ...state, searchedPromotions: [] };
    case ACTION_SET_SEARCH_ACTIVE:
      return { ...state, isSearchActive: true };
    case ACTION_RESET_SEARCH:
      return { ...state, isSearchActive: false, searchText: '', searchedPromotions: [] };

    case ACTION_FETCH_MAP_NEAREST_STORES_RESOLVE:
      return { ...state, mapStores: action.payload.stores };
    default:
      // Also handles Redux's init action, for which `state` is `initial`.
      return reduceOffers(state, action);
  }
}
