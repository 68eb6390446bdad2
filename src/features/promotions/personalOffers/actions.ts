/*
 * Defines the actions through which screens, sagas and reducers handle personal offers. Several
 * slices share these flows, so many requests carry functions: the caller passes creators for the
 * actions that are to store its result, and a selector for its own state. Such payloads can't be
 * serialized. The common reducer follows the same actions to track what is running, which is why a
 * flow has to finish with its closing action.
 */
import type { Action } from 'redux';

import type { ActionsOf } from '@/core/ActionsOf';
import type { ZOVGuidedPurchaseFilterValuesEnum } from '@/core/enums/ZOVGuidedPurchaseFilterValuesEnum';
import type { ZOVGuidedPurchaseJourneyEnum } from '@/core/enums/ZOVGuidedPurchaseJourneyEnum';
import type { KnownCategory } from '@/core/models/DiscountCategory';
import type { OfferId, OfferProduct } from '@/core/models/Offer';
import type { RootState } from '@/core/state';
import { IS_RU } from '@/environments/brand';

import type { CategoriesPromotions, OffersState, OffersSummary, ProductsInfo } from './categoryPromotions';
import type { StoreId } from './GuidedPurchaseService';

export { SPECIAL_CATEGORY_ID, WHOLESALE_CATEGORY_ID } from '@/core/models/Offer';

/** Value of `discountActivating` while all offers are being activated. */
export const ACTIVATING_ALL_OFFERS = 'ALL';
/** Number of special categories, which this app adds in front of the back-end's. */
export const FAKE_CATEGORIES_QUANTITY = IS_RU ? 1 : 2;

/**
 * Prefixes the name, so "SET_SORT" becomes "GUIDED_PURCHASE_COMMON.SET_SORT". The generic
 * parameter and `as const` keep the result a literal type, without which a `switch` on `type`
 * couldn't narrow the payload.
 */
const typeOf = <Name extends string>(name: Name) => `GUIDED_PURCHASE_COMMON.${name}` as const;

export const ACTION_SET_IS_LOADING_CATEGORIES = typeOf('SET_IS_LOADING_CATEGORIES');
export const ACTION_FETCH_CATEGORIES = typeOf('FETCH_CATEGORIES');
export const ACTION_FETCH_CATEGORIES_SUCCESS = typeOf('FETCH_CATEGORIES_SUCCESS');
export const ACTION_FETCH_CATEGORIES_FAILED = typeOf('FETCH_CATEGORIES_FAILED');
/**
 * Tells those waiting that a categories request is over. The common reducer ignores it and takes
 * the list from the success action.
 */
export const ACTION_RESOLVE_CATEGORIES = typeOf('RESOLVE_CATEGORIES');
export const ACTION_ACTIVATE_OFFER = typeOf('ACTIVATE_OFFER');
export const ACTION_ACTIVATE_OFFER_SUCCESS = typeOf('ACTIVATE_OFFER_ SUCCESS');
export const ACTION_ACTIVATE_OFFER_FAILED = typeOf('ACTIVATE_OFFER_FAILED');
export const ACTION_ACTIVATE_ALL_OFFERS = typeOf('ACTIVATE_ALL_OFFERS');
export const ACTION_ACTIVATE_ALL_OFFERS_SUCCESS = typeOf('ACTIVATE_ALL_OFFERS_SUCCESS');
export const ACTION_ACTIVATE_ALL_OFFERS_FAILED = typeOf('ACTIVATE_ALL_OFFERS_FAILED');
export const ACTION_FETCH_AVAILABLE_OFFERS_ACTIVATION = typeOf('FETCH_AVAILABLE_OFFERS_ACTIVATION');
export const ACTION_FETCH_AVAILABLE_OFFERS_ACTIVATION_SUCCESS = typeOf('FETCH_AVAILABLE_OFFERS_ACTIVATION_SUCCESS');
export const ACTION_FETCH_AVAILABLE_OFFERS_ACTIVATION_FAILED = typeOf('FETCH_AVAILABLE_OFFERS_ACTIVATION_FAILED');
export const ACTION_FETCH_OFFERS_SUMMARY = typeOf('FETCH_OFFERS_SUMMARY');
export const ACTION_FETCH_PROMOTION_PRODUCTS = typeOf('FETCH_PROMOTION_PRODUCTS');
/**
 * Releases the marker that `ACTION_FETCH_PROMOTION_PRODUCTS` sets in the common reducer.
 */
export const ACTION_FETCH_PROMOTION_PRODUCTS_FINISHED = typeOf('FETCH_PROMOTION_PRODUCTS_FINISHED');
export const ACTION_FETCH_PROMOTION_PRODUCTS_FAILED = typeOf('FETCH_PROMOTION_PRODUCTS_FAILED');
export const ACTION_FETCH_PROMOTION_PRODUCTS_FILTERED = typeOf('FETCH_PROMOTION_PRODUCTS_FILTERED');
export const ACTION_FETCH_PROMOTION_PRODUCTS_FILTERED_SUCCESS = typeOf('FETCH_PROMOTION_PRODUCTS_FILTERED_SUCCESS');
export const ACTION_FETCH_PROMOTION_PRODUCTS_FILTERED_FAILED = typeOf('FETCH_PROMOTION_PRODUCTS_FILTERED_FAILED');
export const ACTION_SAVE_PROMOTION_PRODUCTS_FILTER = typeOf('SAVE_PROMOTION_PRODUCTS_FILTER');
export const ACTION_RESET_PROMOTION_PRODUCTS_FILTER = typeOf('ACTION_RESET_PROMOTION_PRODUCTS_FILTER');
export const ACTION_SET_IS_LOADING_PROMOTION_PRODUCTS_FILTERED = typeOf('SET_IS_LOADING_PROMOTION_PRODUCTS_FILTERED');
export const ACTION_FETCH_CATEGORY_PROMOTIONS_BY_CHUNK = typeOf('FETCH_CATEGORY_PROMOTIONS_BY_CHUNK');
export const ACTION_FETCH_NEXT_CATEGORIES_PROMOTIONS = typeOf('FETCH_NEXT_CATEGORIES_PROMOTIONS');
export const ACTION_SET_SORT = typeOf('SET_SORT');
export const ACTION_SET_FILTER = typeOf('SET_FILTER');
export const ACTION_RESET_FILTERS = typeOf('RESET_FILTERS');
export const ACTION_SET_MASSIVE_ACTIVATION = typeOf('ACTION_SET_MASSIVE_ACTIVATION');

/**
 * Success and failure lower this flag too, so a separate call with false is needed only when
 * neither follows.
 */
export const setIsLoadingCategories = (isLoading: boolean) =>
  ({ type: ACTION_SET_IS_LOADING_CATEGORIES, payload: { isLoading } }) as const;
/** Always ends with `resolveCategories`, even if the list is cached or the request fails. */
export const fetchCategories = (shouldForceUpdate?: boolean) =>
  ({ type: ACTION_FETCH_CATEGORIES, payload: { shouldForceUpdate } }) as const;
/**
 * Stores the list and marks it as fetched today.
 */
export const fetchCategoriesSuccess = (categories: readonly KnownCategory[]) =>
  ({ type: ACTION_FETCH_CATEGORIES_SUCCESS, payload: { categories } }) as const;
export const fetchCategoriesFailed = () => ({ type: ACTION_FETCH_CATEGORIES_FAILED }) as const;
/**
 * Carries the list itself, so a waiting saga needn't read it from the state.
 */
export const resolveCategories = (categories: readonly KnownCategory[]) =>
  ({ type: ACTION_RESOLVE_CATEGORIES, payload: { categories } }) as const;

/**
 * What a caller hands over to activate one offer.
 */
interface OfferActivation {
  readonly promotionId: OfferId;
  /** Category that contains the offer in the caller's slice. */
  readonly categoryId: number;
  /**
   * Called with the offer's id; its result is not used by type, hence `unknown`.
   */
  readonly onSuccess?: (promotionId: OfferId) => unknown;
}
/**
 * The empty default means that the payload always holds a function, and the handler can call it
 * without a check.
 */
export const activateOffer = ({ promotionId, categoryId, onSuccess = () => {} }: OfferActivation) =>
  ({ type: ACTION_ACTIVATE_OFFER, payload: { promotionId, categoryId, onSuccess } }) as const;
/**
 * The common reducer only counts down and clears its marker. Id, category and date let the slice
 * that shows the offer find it and mark it as activated.
 */
export const activateOfferSuccess = (promotionId: OfferId, categoryId: number, activatedDate: string) =>
  ({ type: ACTION_ACTIVATE_OFFER_SUCCESS, payload: { promotionId, categoryId, activatedDate } }) as const;
export const activateOfferFailed = () => ({ type: ACTION_ACTIVATE_OFFER_FAILED }) as const;

/**
 * Both arguments are required, so whoever calls the creator has to decide on a forced update.
 */
type FetchInitialData = (storeId: StoreId, shouldForceUpdate: boolean) => Action;
/**
 * Takes a creator instead of a finished action, because the reload of the caller's offers is sent
 * only later, by the handler.
 */
export const activateAllOffers = (storeId: StoreId, fetchInitialDataAction: FetchInitialData) =>
  ({ type: ACTION_ACTIVATE_ALL_OFFERS, payload: { storeId, fetchInitialDataAction } }) as const;
/**
 * Names the store instead of the offers, since everything available there was activated at once.
 */
export const activateAllOffersSuccess = (storeId: StoreId, activatedDate: string) =>
  ({ type: ACTION_ACTIVATE_ALL_OFFERS_SUCCESS, payload: { storeId, activatedDate } }) as const;
export const activateAllOffersFailed = () => ({ type: ACTION_ACTIVATE_ALL_OFFERS_FAILED }) as const;

/**
 * `shouldForceUpdate` asks for a request even if a count from today is present.
 */
export const fetchAvailableOffersActivation = (storeId: StoreId, shouldForceUpdate?: boolean) =>
  ({ type: ACTION_FETCH_AVAILABLE_OFFERS_ACTIVATION, payload: { storeId, shouldForceUpdate } }) as const;
/**
 * The payload's field name matches the state's, as the common reducer spreads it.
 */
export const fetchAvailableOffersActivationSuccess = (availableActivationCount: number) =>
  ({ type: ACTION_FETCH_AVAILABLE_OFFERS_ACTIVATION_SUCCESS, payload: { availableActivationCount } }) as const;
export const fetchAvailableOffersActivationFailed = () =>
  ({ type: ACTION_FETCH_AVAILABLE_OFFERS_ACTIVATION_FAILED }) as const;

/**
 * The summary is kept in the caller's slice, not in the common one. The caller therefore supplies
 * both the actions for the result and the details of what it already has.
 */
interface OffersSummaryRequest {
  /**
   * May be missing, so callers can send the request before a store is known.
   */
  readonly storeId: StoreId | null | undefined;
  readonly onSuccessAction: (summary: OffersSummary, requestDate: number) => Action;
  readonly onFailureAction: () => Action;
  readonly shouldForceUpdate?: boolean;
  /** Store and time of the summary that the caller already has. */
  readonly lastRequestedStore: StoreId | null;
  /**
   * A number, like the `requestDate` given to `onSuccessAction`, not a day in text form as in the
   * common state.
   */
  readonly lastRequestedDate: number | null;
  readonly journey: ZOVGuidedPurchaseJourneyEnum;
}
export const fetchOffersSummary = (payload: OffersSummaryRequest) =>
  ({ type: ACTION_FETCH_OFFERS_SUMMARY, payload }) as const;

/**
 * One page of an offer's products, requested on behalf of the slice that shows the offer.
 */
interface ProductsRequest {
  readonly promotionId: OfferId;
  /** Last page that the caller has loaded. */
  readonly currentPage?: number | undefined;
  /**
   * Handed on to `onResolve`, so that the caller's reducer can find the offer in its category.
   */
  readonly categoryId: number;
  /** Creates the action that saves the page. Its handler must end with `fetchPromotionProductsFinished`. */
  readonly onResolve?: ((promotionId: OfferId, categoryId: number, productsInfo: ProductsInfo) => Action) | undefined;
}
/**
 * Copies the named fields into the payload, so further fields of the passed object don't get into
 * the action.
 */
export const fetchPromotionProducts = ({ promotionId, currentPage, categoryId, onResolve }: ProductsRequest) =>
  ({ type: ACTION_FETCH_PROMOTION_PRODUCTS, payload: { promotionId, currentPage, categoryId, onResolve } }) as const;
/**
 * All arguments are optional, because the common reducer needs only the type to clear its marker.
 * They are given when a slice is to store the page as well.
 */
export const fetchPromotionProductsFinished = (
  promotionId?: OfferId,
  categoryId?: number,
  productsInfo?: ProductsInfo,
) => ({ type: ACTION_FETCH_PROMOTION_PRODUCTS_FINISHED, payload: { promotionId, categoryId, productsInfo } }) as const;
export const fetchPromotionProductsFailed = () => ({ type: ACTION_FETCH_PROMOTION_PRODUCTS_FAILED }) as const;

/**
 * Search among the products of one offer, by EAN or by text.
 */
interface FilteredProductsRequest {
  readonly isEanSearch: boolean;
  readonly filter: string;
  readonly promotionId: OfferId;
  /**
   * Last page of results that the caller has; null or undefined when there is none yet.
   */
  readonly filteredCurrentPage?: number | null | undefined;
  readonly categoryId?: number;
}
/**
 * Sets the marker and clears the last search failure in the common reducer.
 */
export const fetchPromotionProductsFiltered = (payload: FilteredProductsRequest) =>
  ({ type: ACTION_FETCH_PROMOTION_PRODUCTS_FILTERED, payload }) as const;
/**
 * Carries the page number with the products, so the receiver can tell a first page from a further
 * one.
 */
export const fetchPromotionProductsFilteredSuccess = (currentPage: number, products: readonly OfferProduct[]) =>
  ({ type: ACTION_FETCH_PROMOTION_PRODUCTS_FILTERED_SUCCESS, payload: { currentPage, products } }) as const;
export const fetchPromotionProductsFilteredFailed = () =>
  ({ type: ACTION_FETCH_PROMOTION_PRODUCTS_FILTERED_FAILED }) as const;
/**
 * Remembers the text and its kind, and also clears the marker. The flag comes first here, before
 * the text.
 */
export const savePromotionProductsFilter = (isEanSearch: boolean, filter: string) =>
  ({ type: ACTION_SAVE_PROMOTION_PRODUCTS_FILTER, payload: { isEanSearch, filter } }) as const;
/**
 * Meant for leaving a search: text, kind, marker and failure are cleared together.
 */
export const resetPromotionsProductsFilter = () => ({ type: ACTION_RESET_PROMOTION_PRODUCTS_FILTER }) as const;
export const setIsLoadingPromotionProductsFiltered = (isLoading: boolean) =>
  ({ type: ACTION_SET_IS_LOADING_PROMOTION_PRODUCTS_FILTERED, payload: { isLoading } }) as const;

/**
 * Creates the caller's own request for the given categories; the minimum is optional and is passed
 * along to it.
 */
type FetchCategory = (categoryIds: readonly number[], storeId: StoreId, minimumCategoriesFetch?: number) => Action;

/**
 * Loads the offers of many categories in portions. With a `chunkSize` of 4, ten categories take up
 * to three requests, of 4, 4 and 2. The functions below tie this shared flow to the slice of the
 * caller.
 */
interface ChunkRequest {
  readonly storeId: StoreId | null | undefined;
  readonly categoryIds: readonly number[];
  /** Number of categories per request of `getCategory`. */
  readonly chunkSize: number;
  /** Fetches further categories until this many of them have a visible offer. */
  readonly minimumCategoriesFetch?: number | undefined;
  /**
   * A selector instead of a copy of the state, so the handler can read the slice afresh after each
   * portion. The slice's store may be null before its first load.
   */
  readonly getGuidedPurchaseState: (state: RootState) => OffersState & { readonly storeId: StoreId | null };
  /** Must handle its own errors, and returns no entries then. */
  readonly getCategory: (
    storeId: StoreId,
    categoryIds: readonly number[],
  ) => Generator<unknown, CategoriesPromotions, unknown>;
  /**
   * Used to announce a request in the caller's slice, while the next creator stores its result.
   */
  readonly fetchCategoryAction: FetchCategory;
  readonly fetchCategorySuccessAction: (categoriesPromotions: CategoriesPromotions) => Action;
  /**
   * The special and wholesale categories have requests of their own, which take just the store and
   * no category ids.
   */
  readonly fetchSpecialPromotionsAction: (storeId: StoreId) => Action;
  readonly fetchWholeSalePromotionsAction: (storeId: StoreId) => Action;
}
/**
 * Passes the payload on unchanged, functions included, so they must stay callable until the flow
 * is over.
 */
export const fetchCategoryPromotionsByChunk = (payload: ChunkRequest) =>
  ({ type: ACTION_FETCH_CATEGORY_PROMOTIONS_BY_CHUNK, payload }) as const;

/**
 * Asks for the next few categories after those that the caller has already loaded.
 */
interface NextCategoriesRequest {
  readonly quantityCategoriesFetch: number;
  /**
   * The caller's loaded offers by category, from which the handler can see what is still to be
   * fetched.
   */
  readonly categoriesPromotions: CategoriesPromotions;
  readonly fetchCategoryAction: FetchCategory;
  readonly storeId: StoreId;
  readonly minimumCategoriesFetch?: number;
}
/**
 * The handler answers with the caller's `fetchCategoryAction`, so the result ends up in that
 * caller's slice.
 */
export const fetchNextCategoriesPromotions = (payload: NextCategoriesRequest) =>
  ({ type: ACTION_FETCH_NEXT_CATEGORIES_PROMOTIONS, payload }) as const;

/**
 * Sort and filter share one enum, so the compiler accepts a sort value as a filter and the other
 * way round.
 */
export const setSort = (sort: ZOVGuidedPurchaseFilterValuesEnum) =>
  ({ type: ACTION_SET_SORT, payload: { sort } }) as const;
export const setFilter = (filter: ZOVGuidedPurchaseFilterValuesEnum) =>
  ({ type: ACTION_SET_FILTER, payload: { filter } }) as const;
/**
 * Returns to all offers, sorted by relevance.
 */
export const resetFilters = () => ({ type: ACTION_RESET_FILTERS }) as const;
/**
 * Only switches the mode in the state; `activateAllOffers` starts the activation itself.
 */
export const setMassiveActivation = (isActive: boolean) =>
  ({ type: ACTION_SET_MASSIVE_ACTIVATION, payload: { isActive } }) as const;

/**
 * Derived from this module's own exports, so the union follows the creators above without a second
 * list to maintain.
 */
export type GuidedPurchaseAction = ActionsOf<typeof import('./actions')>;
