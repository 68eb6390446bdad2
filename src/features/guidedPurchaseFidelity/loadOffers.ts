/*
 * Loads the offers of a store in steps that hand over to each other by actions. The initial load
 * settles which store counts, asks for the special and wholesale offers, waits for the list of
 * categories and then requests the first of them. Requests by category go through the shared
 * loading by chunks, which gets loadCategories as its way to fetch. The store in the state is the
 * common reference: it is set before any request, and a late failure is checked against it.
 */
import { all, call, put, take } from 'typed-redux-saga';

import { ToastrService } from '@/components/popups/ToastrService';
import { IS_KE } from '@/core/brand';
import { ZOVGuidedPurchaseJourneyEnum } from '@/core/enums/ZOVGuidedPurchaseJourneyEnum';
import { ZOVMyDiscountCategoriesEnum as Kind } from '@/core/enums/ZOVMyDiscountCategoriesEnum';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import {
  ACTION_RESOLVE_CATEGORIES,
  FAKE_CATEGORIES_QUANTITY,
  fetchAvailableOffersActivation,
  fetchCategories,
  fetchCategoryPromotionsByChunk,
  fetchNextCategoriesPromotions as fetchNext,
  fetchOffersSummary,
  type resolveCategories,
  SPECIAL_CATEGORY_ID,
  WHOLESALE_CATEGORY_ID,
} from '@/features/guidedPurchase/actions';
import {
  type CategoriesPromotions,
  getCurrentTime,
  hasToUpdateData,
  mapCategoryPromotions,
  toOffers,
} from '@/features/guidedPurchase/categoryPromotions';
import { GuidedPurchaseService, type StoreId } from '@/features/guidedPurchase/GuidedPurchaseService';
import { selectGuidedPurchaseSettings } from '@/features/guidedPurchase/selectors';
import { OfferMapIn } from '@/models/fieldMaps';
import { Offer } from '@/models/Offer';

import {
  clearSearchResults,
  expireCategoryPromotions,
  fetchCategoryPromotions,
  fetchCategoryPromotionsFailed,
  fetchCategoryPromotionsSuccess,
  type fetchInitialData,
  fetchOffersSummaryFailed,
  fetchOffersSummarySuccess,
  fetchSpecialPromotions,
  fetchWholeSalePromotions,
  resetCategoryPromotions,
  saveRequestedStore,
  searchPromotions,
  setLoadingInitialData,
} from './actions';
import { selectFidelityOffers } from './selectors';

/**
 * How many categories a single step asks for, at the start and again for each further step.
 */
const CATEGORIES_AT_ONCE = 6;
const CATEGORIES_WITH_OFFERS = 3;
const CATEGORIES_PER_REQUEST = 3;
const journey = ZOVGuidedPurchaseJourneyEnum.PHYSICAL;

const service = new GuidedPurchaseService();

export const toOffer = (record: object) => new Offer(record, OfferMapIn);

export function* loadInitialData({ payload }: ReturnType<typeof fetchInitialData>) {
  const { storeId, shouldForceUpdate } = payload;
  yield* put(setLoadingInitialData(true));
  // Read before the new store is saved, which would overwrite the former one needed below.
  const { storeId: formerStore, offersSummaryLastRequestedDate, searchText } = yield* select(selectFidelityOffers);
  const hasStoreChanged = storeId !== formerStore;
  // At once: answers for the former store are dropped from here on.
  yield* put(saveRequestedStore(storeId));
  // Another store makes the held offers wrong, so they go and the search is run again. For the
  // same store a forced update only expires them.
  if (hasStoreChanged) {
    yield* put(resetCategoryPromotions());
    yield* put(clearSearchResults());
    yield* put(searchPromotions(searchText));
  } else if (shouldForceUpdate) yield* put(expireCategoryPromotions());
  yield* put(fetchSpecialPromotions(storeId));
  yield* put(fetchWholeSalePromotions(storeId));

  // The effects start in order, so the take is in place before the put can bring an answer.
  const { resolved } = yield* all({
    // Listens first: the list may be at hand.
    resolved: take<ReturnType<typeof resolveCategories>>(ACTION_RESOLVE_CATEGORIES),
    asked: put(fetchCategories(shouldForceUpdate)),
  });
  // Skips the placeholder entries at the front. If there were 2, this would take the entries at
  // index 2 to 7.
  const first = resolved.payload.categories.slice(FAKE_CATEGORIES_QUANTITY).slice(0, CATEGORIES_AT_ONCE);
  const ids = first.map(({ id }) => id!);
  yield* put(fetchCategoryPromotions(ids, storeId, CATEGORIES_WITH_OFFERS));
  // Activations and the summary belong to a store, so without one the load ends here.
  if (!storeId) return;
  yield* put(fetchAvailableOffersActivation(storeId, shouldForceUpdate || hasStoreChanged));
  // Gets the former store and date, as the state already names the new store.
  yield* put(
    fetchOffersSummary({
      storeId,
      shouldForceUpdate,
      onSuccessAction: fetchOffersSummarySuccess,
      onFailureAction: fetchOffersSummaryFailed,
      lastRequestedStore: formerStore,
      lastRequestedDate: offersSummaryLastRequestedDate,
      journey,
    }),
  );
}

/**
 * Returns the action without dispatching it; that is left to the caller.
 */
export function initialDataFailed() {
  ToastrService.show('unexpected:error');
  return setLoadingInitialData(false);
}

function* loadKind(storeId: StoreId, kind: Kind, categoryId: number) {
  const { promotions } = yield* call(() => service.getCategoryPromotions({ store: storeId, kind, journey }));
  // Dated on arrival; loadOwnCategory measures the age of the offers from this.
  const entry = { lastRequestDate: getCurrentTime(), promotions: toOffers(promotions, toOffer) };
  yield* put(fetchCategoryPromotionsSuccess({ [categoryId]: entry }));
}

/**
 * Goes to the back-end only if there is a store and the held offers are too old or were never
 * loaded.
 */
function* loadOwnCategory(storeId: StoreId | null | undefined, kind: Kind, categoryId: number) {
  const { categoriesPromotions } = yield* select(selectFidelityOffers);
  const { cache } = yield* select(selectGuidedPurchaseSettings);
  if (!storeId || !hasToUpdateData(categoriesPromotions[categoryId]?.lastRequestDate, cache?.categoryPromotions)) {
    return;
  }
  // Marks this one category as failed and leaves the others untouched.
  const failed = () => fetchCategoryPromotionsFailed([categoryId]);
  yield* call(guarded(loadKind, failed), storeId, kind, categoryId);
}

export function* loadSpecialOffers({ payload }: ReturnType<typeof fetchSpecialPromotions>) {
  yield* call(loadOwnCategory, payload.storeId, Kind.NUR, SPECIAL_CATEGORY_ID);
  // Also reached when there was no store or nothing to update, so the loading state ends then too.
  yield* put(setLoadingInitialData(false));
}

export function* loadWholesaleOffers({ payload }: ReturnType<typeof fetchWholeSalePromotions>) {
  if (IS_KE) yield* call(loadOwnCategory, payload.storeId, Kind.WHOLESALE, WHOLESALE_CATEGORY_ID);
}

function* loadCategories(storeId: StoreId, categories: readonly number[]) {
  // Carries the answer out of the guarded call. It stays empty after a failure, which tells that
  // apart from an answer without offers.
  const fetched: CategoriesPromotions[] = [];
  function* load() {
    // These two kinds have loaders of their own and would otherwise turn up twice.
    const notKind = [Kind.NUR, Kind.WHOLESALE];
    const answer = yield* call(() => service.getCategoryPromotions({ store: storeId, categories, notKind, journey }));
    fetched.push(mapCategoryPromotions(categories, answer.promotions, toOffer));
  }
  yield* call(guarded(load));
  if (fetched[0]) return fetched[0];
  // Read afresh, since the store may have changed during the request.
  const held = yield* select(selectFidelityOffers);
  // What failed for a store that the customer has left says nothing of the new one.
  if (held.storeId === storeId) yield* put(fetchCategoryPromotionsFailed(categories));
  // No categories, so the caller has nothing to merge.
  return {};
}

export function* loadCategoryOffers({ payload }: ReturnType<typeof fetchCategoryPromotions>) {
  // Supplies the store when the action names none.
  const held = yield* select(selectFidelityOffers);
  yield* put(
    fetchCategoryPromotionsByChunk({
      storeId: payload.storeId ?? held.storeId,
      categoryIds: payload.categoryIds,
      chunkSize: CATEGORIES_PER_REQUEST,
      minimumCategoriesFetch: payload.minimumCategoriesFetch,
      getGuidedPurchaseState: selectFidelityOffers,
      getCategory: loadCategories,
      fetchCategoryAction: fetchCategoryPromotions,
      fetchCategorySuccessAction: fetchCategoryPromotionsSuccess,
      fetchSpecialPromotionsAction: fetchSpecialPromotions,
      fetchWholeSalePromotionsAction: fetchWholeSalePromotions,
    }),
  );
}

export function* loadNextCategories() {
  const { categoriesPromotions, storeId } = yield* select(selectFidelityOffers);
  // The next categories can only be asked for once a store is known.
  if (!storeId) return;
  yield* put(
    fetchNext({
      quantityCategoriesFetch: CATEGORIES_AT_ONCE,
      minimumCategoriesFetch: CATEGORIES_WITH_OFFERS,
      fetchCategoryAction: fetchCategoryPromotions,
      categoriesPromotions,
      storeId,
    }),
  );
}
