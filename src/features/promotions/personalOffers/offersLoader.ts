/*
 * Loads the offers of one slice, which is described by its actions, its selector and its back-end.
 * An initial load saves the store, then requests the two special categories, the first normal ones
 * and the summary through separate actions, each with its own watcher. Requests for normal
 * categories go on to the shared sagas, which get this slice's actions and `loadCategories` as
 * callbacks. Results return to the state through the slice's success and failure actions. Nothing
 * happens until `watch` runs.
 */
import { all, call, put, type SagaGenerator, take, takeLatest } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import type { ZOVGuidedPurchaseJourneyEnum } from '@/core/enums/ZOVGuidedPurchaseJourneyEnum';
import { ZOVMyDiscountCategoriesEnum as Kind } from '@/core/enums/ZOVMyDiscountCategoriesEnum';
import type { KnownCategory } from '@/core/models/DiscountCategory';
import type { Offer } from '@/core/models/Offer';
import { guarded } from '@/core/saga';
import { type RootState, select } from '@/core/state';
import { IS_KE } from '@/environments/brand';

import {
  ACTION_ACTIVATE_OFFER_FAILED,
  ACTION_RESOLVE_CATEGORIES,
  FAKE_CATEGORIES_QUANTITY,
  fetchCategories,
  fetchCategoryPromotionsByChunk,
  fetchNextCategoriesPromotions as fetchNext,
  fetchOffersSummary,
  type resolveCategories,
  SPECIAL_CATEGORY_ID,
  WHOLESALE_CATEGORY_ID,
} from './actions';
import {
  type CategoriesPromotions,
  getCurrentTime,
  hasToUpdateData,
  mapCategoryPromotions,
} from './categoryPromotions';
import { GuidedPurchaseService, type StoreId } from './GuidedPurchaseService';
import type { OffersActions } from './offersActions';
import type { ShownOffers } from './offersReducer';
import { preserveActivations } from './preserveActivations';
import { selectGuidedPurchaseSettings } from './selectors';

/**
 * Number of categories requested in one go, both at the start and for the next ones.
 */
const CATEGORIES_AT_ONCE = 6;
/**
 * Passed on as `minimumCategoriesFetch` along with those requests.
 */
const CATEGORIES_WITH_OFFERS = 3;
/**
 * Six categories make two chunks of this size.
 */
const CATEGORIES_PER_REQUEST = 3;

/** Back-end that offers are loaded from. */
export interface OffersSource {
  /**
   * Becomes the chunk size of the shared request.
   */
  readonly categoriesPerRequest: number;
  readonly loadCategories: (storeId: StoreId, ids: readonly number[]) => SagaGenerator<CategoriesPromotions>;
  /** Loads a special category. Without it these stay empty. */
  readonly loadKind?: (storeId: StoreId, kind: Kind) => SagaGenerator<readonly Offer[]>;
  /** Journey whose offers the filter labels count. Without it they show no numbers. */
  readonly journey?: ZOVGuidedPurchaseJourneyEnum;
}

/**
 * `hasStoreChanged` compares with the store saved before this load, which can no longer be read
 * from the state when `onStart` runs.
 */
interface Start {
  readonly storeId: StoreId | null | undefined;
  readonly hasStoreChanged: boolean;
  readonly shouldForceUpdate: boolean;
}

export interface OffersVariant {
  readonly actions: OffersActions;
  readonly selectOffers: (state: RootState) => ShownOffers;
  readonly source: OffersSource;
  /**
   * Filters the list before the initial load takes its first categories. Without it all of them
   * qualify.
   */
  readonly isOffered?: (category: KnownCategory) => boolean;
  /** Runs at the start of each initial load. */
  readonly onStart?: (start: Start) => SagaGenerator<void>;
}

/** Source with the customer's personal offers. */
export function promotionSource(
  journey: ZOVGuidedPurchaseJourneyEnum,
  toOffers: (records: readonly object[]) => SagaGenerator<readonly Offer[]>,
): OffersSource {
  const service = new GuidedPurchaseService();
  return {
    journey,
    categoriesPerRequest: CATEGORIES_PER_REQUEST,
    *loadCategories(store, categories) {
      // These kinds have their own requests through `loadKind`, so they are kept out of the normal
      // categories.
      const notKind = [Kind.NUR, Kind.WHOLESALE];
      const answer = yield* call(() => service.getCategoryPromotions({ store, categories, notKind, journey }));
      // `toOffers` has already built the offers, so they pass through the mapping unchanged.
      return mapCategoryPromotions(categories, yield* toOffers(answer.promotions), (offer) => offer);
    },
    *loadKind(store, kind) {
      const answer = yield* call(() => service.getCategoryPromotions({ store, kind, journey }));
      return yield* toOffers(answer.promotions);
    },
  };
}

/** Creates the sagas that load the offers of one slice. */
export function offersLoader({ actions, selectOffers, source, isOffered = () => true, onStart }: OffersVariant) {
  function* loadInitialData({ payload }: ReturnType<OffersActions['fetchInitialData']>) {
    const { storeId, shouldForceUpdate } = payload;
    yield* put(actions.setLoadingInitialData(true));
    // Has to be read before the new store is saved, or the comparison below would find no change.
    const { storeId: formerStore, offersSummaryLastRequestedDate } = yield* select(selectOffers);
    const hasStoreChanged = storeId !== formerStore;
    // Saved first: from here on, responses for the former store are dropped.
    yield* put(actions.saveRequestedStore(storeId));
    // Offers of another store must go, whereas those of the same store may stay visible while they
    // are reloaded.
    if (hasStoreChanged) yield* put(actions.resetCategoryPromotions());
    else if (shouldForceUpdate) yield* put(actions.expireCategoryPromotions());
    // The load waits here until `onStart` has finished, so no offers are requested before that.
    if (onStart) yield* onStart({ storeId, hasStoreChanged, shouldForceUpdate });
    // These two only dispatch, so the category list below doesn't wait for the special offers.
    yield* put(actions.fetchSpecialPromotions(storeId));
    yield* put(actions.fetchWholeSalePromotions(storeId));

    const categories = yield* loadCategoryList(shouldForceUpdate);
    // Filters first, so categories that aren't offered don't use up any of the six places.
    const first = categories.filter(isOffered).slice(0, CATEGORIES_AT_ONCE);
    const ids = first.map(({ id }) => id);
    yield* put(actions.fetchCategoryPromotions(ids, storeId, CATEGORIES_WITH_OFFERS));
    // The summary needs both a store and a journey to count for.
    if (!storeId || !source.journey) return;
    // Passes the store and date of the former request, since the state already holds the new
    // store.
    yield* put(
      fetchOffersSummary({
        storeId,
        shouldForceUpdate,
        onSuccessAction: actions.fetchOffersSummarySuccess,
        onFailureAction: actions.fetchOffersSummaryFailed,
        lastRequestedStore: formerStore,
        lastRequestedDate: offersSummaryLastRequestedDate,
        journey: source.journey,
      }),
    );
  }

  // The returned action ends the loading state, which would otherwise stay on if the load failed
  // before it requested the special offers.
  function initialDataFailed() {
    ToastrService.show('unexpected:error');
    return actions.setLoadingInitialData(false);
  }

  // A source without `loadKind` still stores an empty entry with the current time, so the category
  // counts as loaded until its cache time is over.
  function* loadKind(storeId: StoreId, kind: Kind, categoryId: number) {
    const fetched = yield* preserveActivations(function* loadEntry() {
      const promotions = source.loadKind ? yield* source.loadKind(storeId, kind) : [];
      return { [categoryId]: { lastRequestDate: getCurrentTime(), promotions } };
    });
    yield* put(actions.fetchCategoryPromotionsSuccess(fetched));
  }

  // Does nothing without a store or while the cached entry is fresh. If the settings have no cache
  // time, `hasToUpdateData` uses its own limit.
  function* loadOwnCategory(storeId: StoreId | null | undefined, kind: Kind, categoryId: number) {
    const { categoriesPromotions } = yield* select(selectOffers);
    const { cache } = yield* select(selectGuidedPurchaseSettings);
    if (!storeId || !hasToUpdateData(categoriesPromotions[categoryId]?.lastRequestDate, cache?.categoryPromotions)) {
      return;
    }
    // Limits the failure to this category, so the rest of the list isn't marked.
    const failed = () => actions.fetchCategoryPromotionsFailed([categoryId]);
    yield* call(guarded(loadKind, failed), storeId, kind, categoryId);
  }

  function* loadSpecialOffers({ payload }: ReturnType<OffersActions['fetchSpecialPromotions']>) {
    yield* call(loadOwnCategory, payload.storeId, Kind.NUR, SPECIAL_CATEGORY_ID);
    // Also reached if there was nothing to load. The special offers alone end the loading state,
    // even if normal categories are still on their way.
    yield* put(actions.setLoadingInitialData(false));
  }

  function* loadWholesaleOffers({ payload }: ReturnType<OffersActions['fetchWholeSalePromotions']>) {
    // For other brands the action has no effect, and the category gets no entry.
    if (IS_KE) yield* call(loadOwnCategory, payload.storeId, Kind.WHOLESALE, WHOLESALE_CATEGORY_ID);
  }

  function* loadCategories(storeId: StoreId, categories: readonly number[]): SagaGenerator<CategoriesPromotions> {
    // Carries the result out of the guarded saga. If it is still empty afterwards, the request
    // failed.
    const fetched: CategoriesPromotions[] = [];
    function* load() {
      fetched.push(yield* source.loadCategories(storeId, categories));
    }
    yield* call(guarded(load));
    if (fetched[0]) return fetched[0];
    // Read after the request, since the customer may have switched stores in the meantime.
    const latest = yield* select(selectOffers);
    // A failure for the former store doesn't concern the new one.
    if (latest.storeId === storeId) yield* put(actions.fetchCategoryPromotionsFailed(categories));
    // An empty map gives the caller no entries to store, so a failed chunk doesn't overwrite any
    // offers.
    return {};
  }

  // Only prepares the shared request and doesn't wait for it. A newer action therefore doesn't
  // cancel chunks that are already being loaded.
  function* loadCategoryOffers({ payload }: ReturnType<OffersActions['fetchCategoryPromotions']>) {
    const latest = yield* select(selectOffers);
    yield* put(
      fetchCategoryPromotionsByChunk({
        storeId: payload.storeId ?? latest.storeId,
        categoryIds: payload.categoryIds,
        chunkSize: source.categoriesPerRequest,
        minimumCategoriesFetch: payload.minimumCategoriesFetch,
        getGuidedPurchaseState: selectOffers,
        getCategory: loadCategories,
        fetchCategoryAction: actions.fetchCategoryPromotions,
        fetchCategorySuccessAction: actions.fetchCategoryPromotionsSuccess,
        fetchSpecialPromotionsAction: actions.fetchSpecialPromotions,
        fetchWholeSalePromotionsAction: actions.fetchWholeSalePromotions,
      }),
    );
  }

  function* loadNextCategories() {
    const { categoriesPromotions, storeId } = yield* select(selectOffers);
    // Without a store there is no list to continue.
    if (!storeId) return;
    yield* put(
      fetchNext({
        quantityCategoriesFetch: CATEGORIES_AT_ONCE,
        minimumCategoriesFetch: CATEGORIES_WITH_OFFERS,
        fetchCategoryAction: actions.fetchCategoryPromotions,
        categoriesPromotions,
        storeId,
      }),
    );
  }

  /** Reloads after a failed activation, since other offers may be outdated too. */
  function* reload() {
    const { storeId } = yield* select(selectOffers);
    // The store is unchanged, so the forced load marks the offers as outdated but doesn't reset
    // them.
    if (storeId) yield* put(actions.fetchInitialData(storeId, true));
  }

  // `loadCategories` is returned too, so it can be used apart from the watchers.
  return {
    loadCategories,
    *watch() {
      const { typeOf } = actions;
      // A newer load cancels the running one, for example when the store changes while the
      // category list is still awaited.
      yield* takeLatest(typeOf('FETCH_INITIAL_DATA'), guarded(loadInitialData, initialDataFailed));
      yield* takeLatest(typeOf('FETCH_SPECIAL_PROMOTIONS'), guarded(loadSpecialOffers));
      yield* takeLatest(typeOf('FETCH_WHOLESALE_PROMOTIONS'), guarded(loadWholesaleOffers));
      yield* takeLatest(typeOf('FETCH_CATEGORY_PROMOTIONS'), guarded(loadCategoryOffers));
      yield* takeLatest(typeOf('FETCH_NEXT_CATEGORIES_PROMOTIONS'), guarded(loadNextCategories));
      // This action has no slice prefix, so each loader that is being watched reloads its own
      // offers.
      yield* takeLatest(ACTION_ACTIVATE_OFFER_FAILED, guarded(reload));
    },
  };
}

/** Returns the categories of the back-end or the cache, without the special ones. */
export function* loadCategoryList(shouldForceUpdate = false) {
  // `all` starts its effects in the order of the keys and continues once both are done.
  const { resolved } = yield* all({
    // Starts listening first, since a cached list resolves immediately.
    resolved: take<ReturnType<typeof resolveCategories>>(ACTION_RESOLVE_CATEGORIES),
    asked: put(fetchCategories(shouldForceUpdate)),
  });
  // The special entries must be at the front of the list, since they are cut off by number and not
  // by id.
  return resolved.payload.categories.slice(FAKE_CATEGORIES_QUANTITY);
}
