/*
 * Builds the action creators for one slice with offers, so that several slices can share loading
 * code without reacting to each other's actions. `Payloads` is the single list of names and their
 * data, and the creators, the type strings and `OffersEvent` all derive from it. A creator passes
 * its name and payload to `create`, which adds the slice's prefix. The loader listens for the same
 * strings through `typeOf`.
 */
import type { OfferId, OfferProduct } from '@/core/models/Offer';

import type { CategoriesPromotions, OffersSummary, ProductsInfo } from './categoryPromotions';
import type { StoreId } from './GuidedPurchaseService';

/**
 * The store may not be known yet, so the loader checks for it before it asks a back-end for
 * offers.
 */
type MaybeStore = StoreId | null | undefined;

/** Payloads by action name, shared by all slices with offers. */
interface Payloads {
  /**
   * With `shouldForceUpdate` the loader marks the offers of an unchanged store as outdated first.
   */
  readonly FETCH_INITIAL_DATA: { readonly storeId: MaybeStore; readonly shouldForceUpdate: boolean };
  readonly SET_LOADING_INITIAL_DATA: { readonly isLoading: boolean };
  /**
   * The loader sends this before any request, since it compares the saved store when a response
   * fails.
   */
  readonly SAVE_REQUESTED_STORE: { readonly storeId: MaybeStore };
  /**
   * Sent when the store changes, while a forced reload of the same store sends
   * `EXPIRE_CATEGORY_PROMOTIONS` instead.
   */
  readonly RESET_CATEGORY_PROMOTIONS: undefined;
  readonly EXPIRE_CATEGORY_PROMOTIONS: undefined;
  readonly CLEAR_CATEGORY_PROMOTIONS: { readonly categoryIds: readonly number[] };
  readonly FETCH_CATEGORY_PROMOTIONS: {
    readonly categoryIds: readonly number[];
    readonly storeId: MaybeStore;
    /**
     * Not optional but possibly undefined, so `create` rejects a payload that leaves it out.
     */
    readonly minimumCategoriesFetch: number | undefined;
  };
  readonly FETCH_CATEGORY_PROMOTIONS_SUCCESS: { readonly categoriesPromotions: CategoriesPromotions };
  /**
   * Holds all ids of the failed request, since its categories fail together.
   */
  readonly FETCH_CATEGORY_PROMOTIONS_FAILED: { readonly categoryIds: readonly number[] };
  readonly FETCH_NEXT_CATEGORIES_PROMOTIONS: undefined;
  readonly FETCH_SPECIAL_PROMOTIONS: { readonly storeId: MaybeStore };
  readonly FETCH_WHOLESALE_PROMOTIONS: { readonly storeId: MaybeStore };
  readonly FETCH_OFFERS_SUMMARY_SUCCESS: { readonly summary: OffersSummary; readonly requestDate: number };
  readonly FETCH_OFFERS_SUMMARY_FAILED: undefined;
  readonly SET_HEADER_COLLAPSE: { readonly isCollapsed: boolean };
  /**
   * The category may be text here, whereas `SET_SCREEN_INITIAL_POSITION` takes a number or null.
   */
  readonly NAVIGATE_TO_GUIDED_PURCHASE: {
    readonly categoryId: string | number | null | undefined;
    readonly promotionId: OfferId | null | undefined;
  };
  readonly SET_SCREEN_INITIAL_POSITION: { readonly categoryId: number | null; readonly promotionId: OfferId | null };
  readonly SET_SCREEN_INITIAL_POSITION_SUCCESS: undefined;
  readonly FETCH_PROMOTION_PRODUCTS_RESOLVE: {
    readonly promotionId: OfferId;
    readonly categoryId: number;
    readonly productsInfo: ProductsInfo;
  };
  /**
   * Refers to the other payload, so that both steps of a page of products keep the same shape.
   */
  readonly RESOLVE_PROMOTION_PRODUCTS_STORE: Payloads['FETCH_PROMOTION_PRODUCTS_RESOLVE'];
  readonly RESOLVE_PROMOTION_PRODUCTS_STORE_FILTERED: {
    readonly currentPage: number;
    readonly products: readonly OfferProduct[];
  };
}
type Name = keyof Payloads;

/**
 * Creates the actions of a slice with offers. The loyalty area and the two variants of the shop have their own
 * prefixes.
 */
export function offersActions<Prefix extends string>(prefix: Prefix) {
  // TypeScript would widen the joined text to `string`. The cast keeps the literal type, so the
  // prefix `shop` gives `shop.FETCH_INITIAL_DATA`, for example.
  const typeOf = <N extends string>(name: N) => `${prefix}.${name}` as `${Prefix}.${N}`;
  // The name selects the type of the payload, so a mismatch between the two doesn't compile.
  const create = <N extends Name>(name: N, payload: Payloads[N]) => ({ type: typeOf(name), payload });
  return {
    // Accepts only names from `Payloads`, unlike the inner function, so a watcher can't listen for
    // a misspelt action.
    typeOf: (name: Name) => typeOf(name),

    // Without the second argument, offers that are still fresh are kept.
    fetchInitialData: (storeId: MaybeStore, shouldForceUpdate = false) =>
      create('FETCH_INITIAL_DATA', { storeId, shouldForceUpdate }),
    setLoadingInitialData: (isLoading: boolean) => create('SET_LOADING_INITIAL_DATA', { isLoading }),
    saveRequestedStore: (storeId: MaybeStore) => create('SAVE_REQUESTED_STORE', { storeId }),
    resetCategoryPromotions: () => create('RESET_CATEGORY_PROMOTIONS', undefined),
    /** Marks the offers as outdated. They stay until new ones arrive. */
    expireCategoryPromotions: () => create('EXPIRE_CATEGORY_PROMOTIONS', undefined),
    clearCategoryPromotions: (categoryIds: readonly number[]) => create('CLEAR_CATEGORY_PROMOTIONS', { categoryIds }),

    // Without a store, the loader falls back to the one saved in the slice. It passes the minimum
    // on with the request for chunks.
    fetchCategoryPromotions: (categoryIds: readonly number[], storeId?: MaybeStore, minimumCategoriesFetch?: number) =>
      create('FETCH_CATEGORY_PROMOTIONS', { categoryIds, storeId, minimumCategoriesFetch }),
    fetchCategoryPromotionsSuccess: (categoriesPromotions: CategoriesPromotions) =>
      create('FETCH_CATEGORY_PROMOTIONS_SUCCESS', { categoriesPromotions }),
    // Also serves a single category, as an array with one id.
    fetchCategoryPromotionsFailed: (categoryIds: readonly number[]) =>
      create('FETCH_CATEGORY_PROMOTIONS_FAILED', { categoryIds }),
    fetchNextCategoriesPromotions: () => create('FETCH_NEXT_CATEGORIES_PROMOTIONS', undefined),
    fetchSpecialPromotions: (storeId: MaybeStore) => create('FETCH_SPECIAL_PROMOTIONS', { storeId }),
    fetchWholeSalePromotions: (storeId: MaybeStore) => create('FETCH_WHOLESALE_PROMOTIONS', { storeId }),

    // The loader hands this function itself to the shared summary request as its success callback,
    // so the order of the parameters matters there as well.
    fetchOffersSummarySuccess: (summary: OffersSummary, requestDate: number) =>
      create('FETCH_OFFERS_SUMMARY_SUCCESS', { summary, requestDate }),
    fetchOffersSummaryFailed: () => create('FETCH_OFFERS_SUMMARY_FAILED', undefined),

    setHeaderCollapse: (isCollapsed: boolean) => create('SET_HEADER_COLLAPSE', { isCollapsed }),
    /** Opens the offers, optionally at a category and an offer. */
    navigateToGuidedPurchase: (categoryId?: string | number | null, promotionId?: OfferId | null) =>
      create('NAVIGATE_TO_GUIDED_PURCHASE', { categoryId, promotionId }),
    setScreenInitialPosition: (categoryId: number | null, promotionId: OfferId | null) =>
      create('SET_SCREEN_INITIAL_POSITION', { categoryId, promotionId }),
    setScreenInitialPositionSuccess: () => create('SET_SCREEN_INITIAL_POSITION_SUCCESS', undefined),

    /** A page of products as the offers' back-end returns it. */
    fetchPromotionProductsResolve: (promotionId: OfferId, categoryId: number, productsInfo: ProductsInfo) =>
      create('FETCH_PROMOTION_PRODUCTS_RESOLVE', { promotionId, categoryId, productsInfo }),
    /** The same page, completed with the shop's prices and stock. */
    resolvePromotionProductsStore: (promotionId: OfferId, categoryId: number, productsInfo: ProductsInfo) =>
      create('RESOLVE_PROMOTION_PRODUCTS_STORE', { promotionId, categoryId, productsInfo }),
    // Names no offer, since the filtered products form one list that grows page by page.
    resolvePromotionProductsStoreFiltered: (currentPage: number, products: readonly OfferProduct[]) =>
      create('RESOLVE_PROMOTION_PRODUCTS_STORE_FILTERED', { currentPage, products }),
  };
}

/**
 * The prefix becomes plain `string` here, so code typed with this works for any slice.
 */
export type OffersActions = ReturnType<typeof offersActions>;

/**
 * A union with one member for each name, so a check of `name` also narrows the type of `payload`.
 */
export type OffersEvent = { readonly [N in Name]: { readonly name: N; readonly payload: Payloads[N] } }[Name];
