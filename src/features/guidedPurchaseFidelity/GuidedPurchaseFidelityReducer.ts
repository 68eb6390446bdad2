/*
 * Holds the offers of one store along with their summaries, the search, the header and the
 * position the screen has still to reach. Sagas dispatch the results and each case folds one into
 * a new state, handing what touches the offers by category to the helpers shared with
 * guidedPurchase. Offers live in two places, the lists by category and the search results, so
 * activations and loaded products have to reach both. The reducer also answers some actions of
 * guidedPurchase itself, such as a successful activation.
 */
import {
  ACTION_ACTIVATE_OFFER_SUCCESS,
  ACTION_FETCH_PROMOTION_PRODUCTS_FILTERED_SUCCESS,
  ACTION_RESET_PROMOTION_PRODUCTS_FILTER,
  type GuidedPurchaseAction,
} from '@/features/guidedPurchase/actions';
import {
  type Activation,
  addProducts,
  countActivation,
  expireCategoryPromotions,
  handleFetchPromotionFailed,
  handlePromotionActivation,
  handlePromotionProducts,
  handlePromotionProductsFiltered,
  markActivated,
  type OffersState,
} from '@/features/guidedPurchase/categoryPromotions';
import type { CategoryHighlight, StoreId } from '@/features/guidedPurchase/GuidedPurchaseService';
import type { Offer, OfferId, OfferProduct } from '@/models/Offer';
import type { Store } from '@/models/Store';

import {
  ACTION_CHANGE_SEARCH_TERM,
  ACTION_CLEAR_CATEGORIES_SUMMARY,
  ACTION_CLEAR_SEARCH_RESULTS,
  ACTION_EXPIRE_CATEGORY_PROMOTIONS,
  ACTION_FETCH_CATEGORIES_SUMMARY_FAILED,
  ACTION_FETCH_CATEGORIES_SUMMARY_SUCCESS,
  ACTION_FETCH_CATEGORY_PROMOTIONS_FAILED,
  ACTION_FETCH_CATEGORY_PROMOTIONS_SUCCESS,
  ACTION_FETCH_MAP_NEAREST_STORES_RESOLVE,
  ACTION_FETCH_OFFERS_SUMMARY_FAILED,
  ACTION_FETCH_OFFERS_SUMMARY_SUCCESS,
  ACTION_FETCH_PROMOTION_PRODUCTS_RESOLVE,
  ACTION_IS_SEARCHING_PROMOTIONS,
  ACTION_RESET_CATEGORY_PROMOTIONS,
  ACTION_RESET_SEARCH,
  ACTION_SAVE_REQUESTED_STORE,
  ACTION_SEARCH_PROMOTIONS_FAILED,
  ACTION_SEARCH_PROMOTIONS_SUCCESS,
  ACTION_SET_HEADER_COLLAPSE,
  ACTION_SET_LOADING_INITIAL_DATA,
  ACTION_SET_SCREEN_INITIAL_POSITION,
  ACTION_SET_SCREEN_INITIAL_POSITION_SUCCESS,
  ACTION_SET_SEARCH_ACTIVE,
  type GuidedPurchaseFidelityAction,
} from './actions';

export interface GuidedPurchaseFidelityState extends OffersState {
  /** What the loyalty home praises; null while it loads and after a failure. */
  readonly categoriesSummary: readonly CategoryHighlight[] | null;
  /**
   * Date and store of the last summary that arrived; both are null again after a clearing or a
   * failure, so the two are either both set or both empty.
   */
  readonly categoriesSummaryLastRequest: { readonly date: number | null; readonly store: StoreId | null };
  /**
   * Tells a failure from a load still under way, as categoriesSummary is null in both cases.
   */
  readonly hasCategoriesSummaryFailed: boolean;
  /**
   * Set together with offersSummary and emptied with it when the request fails.
   */
  readonly offersSummaryLastRequestedDate: number | null;
  /** Whose offers these are. */
  readonly storeId: StoreId | null;
  readonly isHeaderCollapsed: boolean;
  /** Where the screen has still to scroll. */
  readonly initialCategory: number | null;
  readonly initialPromotion: OfferId | null;
  /** What a search among one offer's products found. */
  readonly promotionProductsFiltered: readonly OfferProduct[] | null;
  readonly promotionProductsFilteredCurrentPage: number | null;
  readonly isLoadingInitialData: boolean;
  readonly isSearchActive: boolean;
  /**
   * What stands in the search field now. It can run ahead of lastSearchText, the text that the
   * latest successful search was made for.
   */
  readonly searchText: string;
  readonly lastSearchText: string;
  /**
   * Full copies of the offers, held apart from categoriesPromotions: a change to one has to be
   * made in the other as well.
   */
  readonly searchedPromotions: readonly Offer[];
  readonly isSearchingPromotions: boolean;
  readonly mapStores: readonly Store[];
}

/**
 * Adds this slice to the type of the root state, under the same key that the reducer is registered
 * with.
 */
declare module '@/core/state' {
  interface RootState {
    guidedPurchaseFidelity: GuidedPurchaseFidelityState;
  }
}

/**
 * Shared by the initial state, the clearing and the failure, so that a summary never goes without
 * its date and store going too.
 */
const noSummary = { categoriesSummary: null, categoriesSummaryLastRequest: { date: null, store: null } } as const;
const noProductsFound = { promotionProductsFiltered: null, promotionProductsFilteredCurrentPage: null } as const;

const initial: GuidedPurchaseFidelityState = {
  ...noSummary,
  hasCategoriesSummaryFailed: false,
  categoriesPromotions: {},
  offersSummary: null,
  offersSummaryLastRequestedDate: null,
  storeId: null,
  isHeaderCollapsed: false,
  initialCategory: null,
  initialPromotion: null,
  ...noProductsFound,
  isLoadingInitialData: false,
  isSearchActive: false,
  searchText: '',
  lastSearchText: '',
  searchedPromotions: [],
  isSearchingPromotions: false,
  mapStores: [],
};

/** An offer that the search found may be missing from the lists. */
function activate(state: GuidedPurchaseFidelityState, activation: Activation): GuidedPurchaseFidelityState {
  // Updates the lists by category first; the search results follow only if the offer is among
  // them.
  const listed = handlePromotionActivation(state, activation);
  if (!state.searchedPromotions.some(({ id }) => id === activation.promotionId)) return listed;
  // An unchanged object means that the lists did not hold the offer, so the summary has not
  // counted it yet and is counted here. Otherwise the count from listed is kept, as counting again
  // would make one activation two.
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
    case ACTION_SET_LOADING_INITIAL_DATA:
      return { ...state, isLoadingInitialData: action.payload.isLoading };
    case ACTION_SAVE_REQUESTED_STORE:
      // The action may carry undefined; the state knows only null for no store.
      return { ...state, storeId: action.payload.storeId ?? null };
    case ACTION_RESET_CATEGORY_PROMOTIONS:
      // Drops the offers at once, as a change of store needs. Expiring, the next case, is for
      // offers that may stay on show until newer ones come.
      return { ...state, categoriesPromotions: {} };
    case ACTION_EXPIRE_CATEGORY_PROMOTIONS:
      return expireCategoryPromotions(state);
    case ACTION_FETCH_CATEGORY_PROMOTIONS_SUCCESS:
      // Merged by category id: held categories 1 and 2 with an answer for 2 and 3 give the old 1
      // and the new 2 and 3.
      return {
        ...state,
        categoriesPromotions: { ...state.categoriesPromotions, ...action.payload.categoriesPromotions },
      };
    case ACTION_FETCH_CATEGORY_PROMOTIONS_FAILED:
      return handleFetchPromotionFailed(state, action.payload);
    case ACTION_FETCH_OFFERS_SUMMARY_SUCCESS:
      return {
        ...state,
        offersSummary: action.payload.summary,
        offersSummaryLastRequestedDate: action.payload.requestDate,
      };
    case ACTION_FETCH_OFFERS_SUMMARY_FAILED:
      // Without its date the summary counts as never requested, rather than as an old one.
      return { ...state, offersSummary: null, offersSummaryLastRequestedDate: null };

    case ACTION_CLEAR_CATEGORIES_SUMMARY:
      // Differs from a failure only in the flag, which is lowered here and raised there.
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
      return { ...state, ...noSummary, hasCategoriesSummaryFailed: true };

    case ACTION_SET_HEADER_COLLAPSE:
      return { ...state, isHeaderCollapsed: action.payload.isCollapsed };
    case ACTION_SET_SCREEN_INITIAL_POSITION:
      return {
        ...state,
        initialCategory: action.payload.categoryId,
        initialPromotion: action.payload.promotionId,
      };
    case ACTION_SET_SCREEN_INITIAL_POSITION_SUCCESS:
      // Both go together once the screen has arrived, or it would scroll there again.
      return { ...state, initialCategory: null, initialPromotion: null };

    case ACTION_ACTIVATE_OFFER_SUCCESS:
      return activate(state, action.payload);
    case ACTION_FETCH_PROMOTION_PRODUCTS_RESOLVE:
      // The same products are added to the lists and to the search results, since an offer may
      // stand in either or both.
      return {
        ...handlePromotionProducts(state, action.payload),
        searchedPromotions: addProducts(state.searchedPromotions, action.payload),
      };
    case ACTION_RESET_PROMOTION_PRODUCTS_FILTER:
      return { ...state, ...noProductsFound };
    case ACTION_FETCH_PROMOTION_PRODUCTS_FILTERED_SUCCESS:
      return handlePromotionProductsFiltered(state, action.payload);

    case ACTION_CHANGE_SEARCH_TERM:
      return { ...state, searchText: action.payload.text };
    case ACTION_SEARCH_PROMOTIONS_SUCCESS:
      // Results and their text are stored in one step, so that lastSearchText always names the
      // search that the offers came from.
      return { ...state, searchedPromotions: action.payload.promotions, lastSearchText: action.payload.text };
    // What was found before stays, but answers nothing.
    case ACTION_SEARCH_PROMOTIONS_FAILED:
      return { ...state, lastSearchText: '' };
    case ACTION_IS_SEARCHING_PROMOTIONS:
      return { ...state, isSearchingPromotions: action.payload.isSearching };
    case ACTION_CLEAR_SEARCH_RESULTS:
      // Leaves the text and the active search alone; ACTION_RESET_SEARCH is the one that ends the
      // search as a whole.
      return { ...state, searchedPromotions: [] };
    case ACTION_SET_SEARCH_ACTIVE:
      return { ...state, isSearchActive: true };
    case ACTION_RESET_SEARCH:
      return { ...state, isSearchActive: false, searchText: '', searchedPromotions: [] };

    case ACTION_FETCH_MAP_NEAREST_STORES_RESOLVE:
      return { ...state, mapStores: action.payload.stores };
    default:
      // The same object, so an action meant for another slice counts as no change.
      return state;
  }
}
