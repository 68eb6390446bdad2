/*
 * Names the actions of the loyalty offers and builds them. Some are requests that start a saga,
 * such as the loading of categories, and others carry results or settings that the reducer folds
 * into its state. A typical path runs from a fetch action through a saga to its success or failed
 * counterpart. The `as const` on each creator keeps the type a literal, which lets the reducer's
 * switch narrow the payload by it.
 */
import type { CategoriesPromotions, OffersSummary, ProductsInfo } from '@/features/guidedPurchase/categoryPromotions';
import type { CategoryHighlight, StoreId } from '@/features/guidedPurchase/GuidedPurchaseService';
import type { Offer, OfferId } from '@/models/Offer';
import type { Store } from '@/models/Store';

/**
 * Puts the feature's name in front, so that an action like SEARCH_PROMOTIONS can't collide with
 * one of another feature. The return type keeps the exact text: typeOf('RESET_SEARCH') has the
 * type 'GUIDED_PURCHASE_FIDELITY.RESET_SEARCH', not just string.
 */
const typeOf = <Name extends string>(name: Name) => `GUIDED_PURCHASE_FIDELITY.${name}` as const;

/**
 * A request for the sagas; the reducer has no case for it and leaves the state as it is.
 */
export const ACTION_FETCH_INITIAL_DATA = typeOf('FETCH_INITIAL_DATA');
export const ACTION_SET_LOADING_INITIAL_DATA = typeOf('SET_LOADING_INITIAL_DATA');
export const ACTION_SAVE_REQUESTED_STORE = typeOf('SAVE_REQUESTED_STORE');
export const ACTION_RESET_CATEGORY_PROMOTIONS = typeOf('RESET_CATEGORY_PROMOTIONS');
export const ACTION_EXPIRE_CATEGORY_PROMOTIONS = typeOf('EXPIRE_CATEGORY_PROMOTIONS');
export const ACTION_FETCH_CATEGORY_PROMOTIONS = typeOf('FETCH_CATEGORY_PROMOTIONS');
export const ACTION_FETCH_CATEGORY_PROMOTIONS_SUCCESS = typeOf('FETCH_CATEGORY_PROMOTIONS_SUCCESS');
export const ACTION_FETCH_CATEGORY_PROMOTIONS_FAILED = typeOf('FETCH_CATEGORY_PROMOTIONS_FAILED');
export const ACTION_FETCH_NEXT_CATEGORIES_PROMOTIONS = typeOf('FETCH_NEXT_CATEGORIES_PROMOTIONS');
export const ACTION_FETCH_SPECIAL_PROMOTIONS = typeOf('FETCH_SPECIAL_PROMOTIONS');
export const ACTION_FETCH_WHOLESALE_PROMOTIONS = typeOf('FETCH_WHOLESALE_PROMOTIONS');
export const ACTION_FETCH_OFFERS_SUMMARY_SUCCESS = typeOf('FETCH_OFFERS_SUMMARY_SUCCESS');
export const ACTION_FETCH_OFFERS_SUMMARY_FAILED = typeOf('FETCH_OFFERS_SUMMARY_FAILED');
export const ACTION_FETCH_CATEGORIES_SUMMARY = typeOf('FETCH_CATEGORIES_SUMMARY');
export const ACTION_CLEAR_CATEGORIES_SUMMARY = typeOf('CLEAR_CATEGORIES_SUMMARY');
export const ACTION_FETCH_CATEGORIES_SUMMARY_SUCCESS = typeOf('FETCH_CATEGORIES_SUMMARY_SUCCESS');
export const ACTION_FETCH_CATEGORIES_SUMMARY_FAILED = typeOf('FETCH_CATEGORIES_SUMMARY_FAILED');
export const ACTION_SET_HEADER_COLLAPSE = typeOf('SET_HEADER_COLLAPSE');
export const ACTION_NAVIGATE_TO_GUIDED_PURCHASE = typeOf('NAVIGATE_TO_GUIDED_PURCHASE');
export const ACTION_SET_SCREEN_INITIAL_POSITION = typeOf('SET_SCREEN_INITIAL_POSITION');
export const ACTION_SET_SCREEN_INITIAL_POSITION_SUCCESS = typeOf('SET_SCREEN_INITIAL_POSITION_SUCCESS');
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

/**
 * Callers may have no store yet. Null and undefined both mean that, and the reducer stores either
 * as null.
 */
type MaybeStore = StoreId | null | undefined;

/**
 * Starts the whole loading for a store. With shouldForceUpdate the offers held for the same store
 * are expired first; a different store drops them in any case.
 */
export const fetchInitialData = (storeId: MaybeStore, shouldForceUpdate = false) =>
  ({ type: ACTION_FETCH_INITIAL_DATA, payload: { storeId, shouldForceUpdate } }) as const;
/**
 * Raised when the initial load begins and lowered once the special offers are through, or when the
 * load fails.
 */
export const setLoadingInitialData = (isLoading: boolean) =>
  ({ type: ACTION_SET_LOADING_INITIAL_DATA, payload: { isLoading } }) as const;
/**
 * Has to go out before the requests for a new store, since answers are checked against the store
 * held in the state.
 */
export const saveRequestedStore = (storeId: MaybeStore) =>
  ({ type: ACTION_SAVE_REQUESTED_STORE, payload: { storeId } }) as const;
/**
 * Empties the offers by category right away, unlike expireCategoryPromotions.
 */
export const resetCategoryPromotions = () => ({ type: ACTION_RESET_CATEGORY_PROMOTIONS }) as const;
/** The offers stay until newer ones come. */
export const expireCategoryPromotions = () => ({ type: ACTION_EXPIRE_CATEGORY_PROMOTIONS }) as const;

/**
 * Without a storeId the saga takes the store held in the state. The minimum is passed on to the
 * loading by chunks.
 */
export const fetchCategoryPromotions = (
  categoryIds: readonly number[],
  storeId?: MaybeStore,
  minimumCategoriesFetch?: number,
) => ({ type: ACTION_FETCH_CATEGORY_PROMOTIONS, payload: { categoryIds, storeId, minimumCategoriesFetch } }) as const;
/**
 * May hold only some of the categories: those it names replace the held ones, and the rest stay.
 */
export const fetchCategoryPromotionsSuccess = (categoriesPromotions: CategoriesPromotions) =>
  ({ type: ACTION_FETCH_CATEGORY_PROMOTIONS_SUCCESS, payload: { categoriesPromotions } }) as const;
/**
 * Carries the ids alone, so that the failure touches these categories and no others.
 */
export const fetchCategoryPromotionsFailed = (categoryIds: readonly number[]) =>
  ({ type: ACTION_FETCH_CATEGORY_PROMOTIONS_FAILED, payload: { categoryIds } }) as const;
/**
 * Needs no payload: the saga reads the store and the categories loaded so far from the state.
 */
export const fetchNextCategoriesPromotions = () => ({ type: ACTION_FETCH_NEXT_CATEGORIES_PROMOTIONS }) as const;
/**
 * Has its own request, because these offers are asked for by kind and not by category id. The
 * wholesale ones below work the same way.
 */
export const fetchSpecialPromotions = (storeId: MaybeStore) =>
  ({ type: ACTION_FETCH_SPECIAL_PROMOTIONS, payload: { storeId } }) as const;
export const fetchWholeSalePromotions = (storeId: MaybeStore) =>
  ({ type: ACTION_FETCH_WHOLESALE_PROMOTIONS, payload: { storeId } }) as const;

/**
 * The date is handed in by the caller rather than read here, which keeps the creator free of side
 * effects. It is stored next to the summary and later tells how old that is.
 */
export const fetchOffersSummarySuccess = (summary: OffersSummary, requestDate: number) =>
  ({ type: ACTION_FETCH_OFFERS_SUMMARY_SUCCESS, payload: { summary, requestDate } }) as const;
export const fetchOffersSummaryFailed = () => ({ type: ACTION_FETCH_OFFERS_SUMMARY_FAILED }) as const;

/** The categories that the loyalty home praises. */
export const fetchCategoriesSummary = (storeId: MaybeStore) =>
  ({ type: ACTION_FETCH_CATEGORIES_SUMMARY, payload: { storeId } }) as const;
/**
 * Also lowers the mark of a failed request, so the summary is back in its initial state.
 */
export const clearCategoriesSummary = () => ({ type: ACTION_CLEAR_CATEGORIES_SUMMARY }) as const;
/**
 * Needs a definite store, unlike the request: the summary is stored together with the store it was
 * fetched for.
 */
export const fetchCategoriesSummarySuccess = (
  summary: readonly CategoryHighlight[],
  storeId: StoreId,
  requestDate: number,
) => ({ type: ACTION_FETCH_CATEGORIES_SUMMARY_SUCCESS, payload: { summary, storeId, requestDate } }) as const;
export const fetchCategoriesSummaryFailed = () => ({ type: ACTION_FETCH_CATEGORIES_SUMMARY_FAILED }) as const;

/**
 * Sent as the list scrolls past its header and back; the top bar shows the store instead of the
 * title while this is true.
 */
export const setHeaderCollapse = (isCollapsed: boolean) =>
  ({ type: ACTION_SET_HEADER_COLLAPSE, payload: { isCollapsed } }) as const;

/** Opens the tab of the offers, at a category and an offer if they are given. */
export const navigateToGuidedPurchase = (categoryId?: string | number | null, promotionId?: OfferId | null) =>
  ({ type: ACTION_NAVIGATE_TO_GUIDED_PURCHASE, payload: { categoryId, promotionId } }) as const;
/**
 * Stores a target that the screen has yet to scroll to. Both parts are overwritten, so a null
 * promotionId also removes an offer asked for earlier.
 */
export const setScreenInitialPosition = (categoryId: number | null, promotionId: OfferId | null) =>
  ({ type: ACTION_SET_SCREEN_INITIAL_POSITION, payload: { categoryId, promotionId } }) as const;
/**
 * Reports that the target was reached, which empties both of its parts.
 */
export const setScreenInitialPositionSuccess = () => ({ type: ACTION_SET_SCREEN_INITIAL_POSITION_SUCCESS }) as const;

/**
 * Adds products to an offer both in the lists and in the search results, hence the id of the offer
 * next to that of the category.
 */
export const fetchPromotionProductsResolve = (promotionId: OfferId, categoryId: number, productsInfo: ProductsInfo) =>
  ({ type: ACTION_FETCH_PROMOTION_PRODUCTS_RESOLVE, payload: { promotionId, categoryId, productsInfo } }) as const;

/**
 * Only records what is typed; the search itself is asked for by searchPromotions.
 */
export const changeSearchTerm = (text: string) => ({ type: ACTION_CHANGE_SEARCH_TERM, payload: { text } }) as const;
export const searchPromotions = (text: string) => ({ type: ACTION_SEARCH_PROMOTIONS, payload: { text } }) as const;
/**
 * Takes the text that was searched for, since the field may hold a newer one by the time the
 * answer comes.
 */
export const searchPromotionsSuccess = (promotions: readonly Offer[], text: string) =>
  ({ type: ACTION_SEARCH_PROMOTIONS_SUCCESS, payload: { promotions, text } }) as const;
/**
 * Leaves the former results in place but empties the text they belonged to.
 */
export const searchPromotionsFailed = () => ({ type: ACTION_SEARCH_PROMOTIONS_FAILED }) as const;
export const setIsSearchingPromotions = (isSearching: boolean) =>
  ({ type: ACTION_IS_SEARCHING_PROMOTIONS, payload: { isSearching } }) as const;
/**
 * Removes the found offers and keeps the typed text; resetSearch removes both and closes the
 * search.
 */
export const clearSearchResults = () => ({ type: ACTION_CLEAR_SEARCH_RESULTS }) as const;
export const setSearchActive = () => ({ type: ACTION_SET_SEARCH_ACTIVE }) as const;
export const resetSearch = () => ({ type: ACTION_RESET_SEARCH }) as const;

/**
 * Asks for 20 stores unless told otherwise.
 */
export const fetchMapNearestStores = (latitude: number, longitude: number, size = 20) =>
  ({ type: ACTION_FETCH_MAP_NEAREST_STORES, payload: { latitude, longitude, size } }) as const;
export const fetchMapNearestStoresResolve = (stores: readonly Store[]) =>
  ({ type: ACTION_FETCH_MAP_NEAREST_STORES_RESOLVE, payload: { stores } }) as const;

/**
 * Just the actions that the reducer has a case for. Pure requests to the sagas, such as
 * fetchInitialData or searchPromotions, are left out; a creator whose action gets a case there has
 * to be added here, or the switch won't type-check.
 */
export type GuidedPurchaseFidelityAction = ReturnType<
  | typeof setLoadingInitialData
  | typeof saveRequestedStore
  | typeof resetCategoryPromotions
  | typeof expireCategoryPromotions
  | typeof fetchCategoryPromotionsSuccess
  | typeof fetchCategoryPromotionsFailed
  | typeof fetchOffersSummarySuccess
  | typeof fetchOffersSummaryFailed
  | typeof clearCategoriesSummary
  | typeof fetchCategoriesSummarySuccess
  | typeof fetchCategoriesSummaryFailed
  | typeof setHeaderCollapse
  | typeof setScreenInitialPosition
  | typeof setScreenInitialPositionSuccess
  | typeof fetchPromotionProductsResolve
  | typeof changeSearchTerm
  | typeof searchPromotionsSuccess
  | typeof searchPromotionsFailed
  | typeof setIsSearchingPromotions
  | typeof clearSearchResults
  | typeof setSearchActive
  | typeof resetSearch
  | typeof fetchMapNearestStoresResolve
>;
