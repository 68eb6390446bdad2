/*
 * Defines the actions of the loyalty offers: creators shared through `offersActions`, and its own
 * for the summary, the search and the map. Types built here start with PREFIX, and `as const`
 * keeps each one a literal, so the reducer's switch can tell which payload it has. Requests such
 * as `searchPromotions` only announce work; the matching success, failure or resolve action brings
 * the outcome into the state.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { Offer } from '@/core/models/Offer';
import type { Store } from '@/core/models/Store';
import type { CategoryHighlight, StoreId } from '@/features/promotions/personalOffers/GuidedPurchaseService';
import { offersActions } from '@/features/promotions/personalOffers/offersActions';

/**
 * The reducer passes this same constant to `offersReducer`, so shared creators and shared reducer
 * stay in step.
 */
export const PREFIX = 'GUIDED_PURCHASE_FIDELITY';
/**
 * typeOf('RESET_SEARCH') gives 'GUIDED_PURCHASE_FIDELITY.RESET_SEARCH', as a value and as a type.
 * If the type were plain string, the reducer could not narrow its actions.
 */
const typeOf = <Name extends string>(name: Name) => `${PREFIX}.${name}` as const;

export const fidelityOffers = offersActions(PREFIX);
/**
 * Exported one by one as well, so callers import shared creators in the same way as those defined
 * below.
 */
export const {
  fetchInitialData,
  fetchCategoryPromotions,
  fetchCategoryPromotionsSuccess,
  fetchNextCategoriesPromotions,
  setHeaderCollapse,
  navigateToGuidedPurchase,
  setScreenInitialPosition,
  setScreenInitialPositionSuccess,
  fetchPromotionProductsResolve,
} = fidelityOffers;

/**
 * The reducer has no case of its own for this request; the summary changes only on clearing,
 * success and failure.
 */
export const ACTION_FETCH_CATEGORIES_SUMMARY = typeOf('FETCH_CATEGORIES_SUMMARY');
export const ACTION_CLEAR_CATEGORIES_SUMMARY = typeOf('CLEAR_CATEGORIES_SUMMARY');
export const ACTION_FETCH_CATEGORIES_SUMMARY_SUCCESS = typeOf('FETCH_CATEGORIES_SUMMARY_SUCCESS');
export const ACTION_FETCH_CATEGORIES_SUMMARY_FAILED = typeOf('FETCH_CATEGORIES_SUMMARY_FAILED');
export const ACTION_NAVIGATE_TO_GUIDED_PURCHASE = typeOf('NAVIGATE_TO_GUIDED_PURCHASE');
/**
 * Belongs to the shared `fetchPromotionProductsResolve`, so the name has to match the type that
 * creator sends.
 */
export const ACTION_FETCH_PROMOTION_PRODUCTS_RESOLVE = typeOf('FETCH_PROMOTION_PRODUCTS_RESOLVE');
export const ACTION_CHANGE_SEARCH_TERM = typeOf('CHANGE_SEARCH_TERM');
export const ACTION_SEARCH_PROMOTIONS = typeOf('SEARCH_PROMOTIONS');
export const ACTION_SEARCH_PROMOTIONS_SUCCESS = typeOf('SEARCH_PROMOTIONS_SUCCESS');
export const ACTION_SEARCH_PROMOTIONS_FAILED = typeOf('SEARCH_PROMOTIONS_FAILED');
export const ACTION_IS_SEARCHING_PROMOTIONS = typeOf('IS_SEARCHING_PROMOTIONS');
export const ACTION_CLEAR_SEARCH_RESULTS = typeOf('CLEAR_SEARCH_RESULTS');
export const ACTION_SET_SEARCH_ACTIVE = typeOf('SET_SEARCH_ACTIVE');
export const ACTION_RESET_SEARCH = typeOf('RESET_SEARCH');
export const ACTION_FETCH_MAP_NEAREST_STORES = typeOf('FETCH_MAP_NEAREST_STORES');
export const ACTION_FETCH_MAP_NEAREST_STORES_RESOLVE = typeOf('FETCH_MAP_NEAREST_STORES_RESOLVE');

/** Loads the categories that the loyalty home highlights. */
export const fetchCategoriesSummary = (storeId: StoreId | null | undefined) =>
  ({ type: ACTION_FETCH_CATEGORIES_SUMMARY, payload: { storeId } }) as const;
export const clearCategoriesSummary = () => ({ type: ACTION_CLEAR_CATEGORIES_SUMMARY }) as const;
/**
 * Store and time travel with the summary, so that the state can record which request it answers.
 */
export const fetchCategoriesSummarySuccess = (
  summary: readonly CategoryHighlight[],
  storeId: StoreId,
  requestDate: number,
) => ({ type: ACTION_FETCH_CATEGORIES_SUMMARY_SUCCESS, payload: { summary, storeId, requestDate } }) as const;
export const fetchCategoriesSummaryFailed = () => ({ type: ACTION_FETCH_CATEGORIES_SUMMARY_FAILED }) as const;

export const changeSearchTerm = (text: string) => ({ type: ACTION_CHANGE_SEARCH_TERM, payload: { text } }) as const;
export const searchPromotions = (text: string) => ({ type: ACTION_SEARCH_PROMOTIONS, payload: { text } }) as const;
/**
 * Takes the searched text along. If 'lei' was searched and the field now reads 'leite', the state
 * still records 'lei' for these results.
 */
export const searchPromotionsSuccess = (promotions: readonly Offer[], text: string) =>
  ({ type: ACTION_SEARCH_PROMOTIONS_SUCCESS, payload: { promotions, text } }) as const;
export const searchPromotionsFailed = () => ({ type: ACTION_SEARCH_PROMOTIONS_FAILED }) as const;
/**
 * Neither success nor failure resets this flag in the reducer, so whoever sets it to true must
 * also send false at the end.
 */
export const setIsSearchingPromotions = (isSearching: boolean) =>
  ({ type: ACTION_IS_SEARCHING_PROMOTIONS, payload: { isSearching } }) as const;
export const clearSearchResults = () => ({ type: ACTION_CLEAR_SEARCH_RESULTS }) as const;
export const setSearchActive = () => ({ type: ACTION_SET_SEARCH_ACTIVE }) as const;
export const resetSearch = () => ({ type: ACTION_RESET_SEARCH }) as const;

/**
 * The favourite store section spreads its callback's arguments into this call, so the order of the
 * parameters matters. Without a size, 20 is requested.
 */
export const fetchMapNearestStores = (latitude: number, longitude: number, size = 20) =>
  ({ type: ACTION_FETCH_MAP_NEAREST_STORES, payload: { latitude, longitude, size } }) as const;
export const fetchMapNearestStoresResolve = (stores: readonly Store[]) =>
  ({ type: ACTION_FETCH_MAP_NEAREST_STORES_RESOLVE, payload: { stores } }) as const;

/**
 * Derived from the module's own exports, so the union follows the creators. The import is in a
 * type position and loads nothing at run time.
 */
export type GuidedPurchaseFidelityAction =
  | ActionsOf<typeof import('./actions')>
  | ReturnType<typeof fetchPromotionProductsResolve>;
