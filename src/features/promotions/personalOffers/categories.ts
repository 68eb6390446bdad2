/*
 * Sagas that load the list of categories, the numbers of offers and the offers themselves. Offers
 * are requested in chunks. If a round brings too few categories with offers, it asks for the next
 * ones, and fetchNextCategories picks those and dispatches the requesting slice's own action. The
 * slices pass their actions and selectors in the payload, so the same code serves more than one of
 * them. What is on its way is remembered in pendingCategories, which both sagas share.
 */
import { all, call, put } from 'typed-redux-saga';

import type { TextKey } from '@/core/getText';
import { getText } from '@/core/getText';
import { requireList } from '@/core/http/requireValue';
import { DiscountCategory, isKnownCategory } from '@/core/models/DiscountCategory';
import { DiscountCategoryMapIn } from '@/core/models/fieldMaps';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import { brandSelect } from '@/environments/brand';
import { readNumbers } from '@/utils/readNumber';

import {
  type fetchCategories,
  fetchCategoriesFailed,
  fetchCategoriesSuccess,
  type fetchCategoryPromotionsByChunk,
  fetchNextCategoriesPromotions,
  type fetchOffersSummary,
  resolveCategories,
  setIsLoadingCategories,
  SPECIAL_CATEGORY_ID,
  WHOLESALE_CATEGORY_ID,
} from './actions';
import { getCategoriesLoaded } from './categories/visibleOffers';
import {
  type CategoriesPromotions,
  getCategoriesToUpdate,
  getCurrentTime,
  getToday,
  hasToUpdateData,
} from './categoryPromotions';
import { GuidedPurchaseService, type StoreId } from './GuidedPurchaseService';
import { preserveActivations } from './preserveActivations';
import { isBannerShown, selectGuidedPurchase, selectGuidedPurchaseSettings } from './selectors';

const NEXT_CATEGORIES = 6;

const service = new GuidedPurchaseService();

const toCategories = (records: readonly object[]) =>
  records.map((record) => new DiscountCategory(record, DiscountCategoryMapIn)).filter(isKnownCategory);

/**
 * These categories are made here, not taken from the server's answer, but pass through the same
 * mapping as the loaded ones. One brand gets only the specials, the other has wholesale in front
 * of them.
 */
function getSpecialCategories(onlineSellingAllowed: boolean) {
  const category = (categoryId: number, textKey: TextKey) =>
    toCategories([{ categoryId, name: getText(textKey), purchased: true, onlineSellingAllowed }]);
  const special = category(SPECIAL_CATEGORY_ID, 'common:specials-to-you');
  const wholesale = category(WHOLESALE_CATEGORY_ID, 'fidelity:guided-purchase:wholesale:name');
  return brandSelect({ ru: special, ke: [...wholesale, ...special] });
}

function* loadCategories() {
  const records = requireList(yield* call(() => service.getCategories()), 'categories');
  const { isMyFavoritesDisabled } = yield* select(selectGuidedPurchase);
  yield* put(fetchCategoriesSuccess([...getSpecialCategories(isMyFavoritesDisabled), ...toCategories(records)]));
}

/**
 * Loads at most once a day unless forced, as long as the loading succeeds. The list is resolved in
 * either case, so a requester also gets its answer when nothing had to be loaded.
 */
export function* fetchCategoryList({ payload }: ReturnType<typeof fetchCategories>) {
  const { lastRequestDate } = yield* select(selectGuidedPurchase);
  if (payload.shouldForceUpdate || lastRequestDate !== getToday()) {
    yield* put(setIsLoadingCategories(true));
    yield* call(guarded(loadCategories, fetchCategoriesFailed));
  }
  // Reads the state again, because the loading may have replaced the categories since the first
  // read. Without any successful request the result is an empty list.
  const latest = yield* select(selectGuidedPurchase);
  yield* put(resolveCategories(latest.lastRequestDate ? latest.categories : []));
  yield* put(setIsLoadingCategories(false));
}

type SummaryRequest = ReturnType<typeof fetchOffersSummary>['payload'];

function* loadSummary({ journey, onSuccessAction }: SummaryRequest, storeId: StoreId) {
  const { total, md, mdActivated } = readNumbers(yield* call(() => service.getOffersSummary(storeId, journey)));
  // Stops before anything is stored. Otherwise a missing number would turn the differences below
  // into NaN.
  if (![total, md, mdActivated].every(Number.isFinite)) throw new Error('the answer has no numbers of offers');
  // With 30 offers in total, 12 of them personal and 5 of those activated, 7 are not activated and
  // 18 belong to the store.
  const summary = {
    totalCount: total,
    mdCount: md,
    mdActivatedCount: mdActivated,
    mdNotActivatedCount: md - mdActivated,
    storeCount: total - md,
  };
  yield* put(onSuccessAction(summary, getCurrentTime()));
}

/**
 * The requester passes its last store and date, so each one has its own idea of what is outdated.
 * Without a store, or while the banner is shown, no action is dispatched at all.
 */
export function* fetchSummary({ payload }: ReturnType<typeof fetchOffersSummary>) {
  const { storeId, shouldForceUpdate, lastRequestedStore, lastRequestedDate, onFailureAction } = payload;
  if (!storeId) return;
  const { cache, totalizer } = yield* select(selectGuidedPurchaseSettings);
  const isOutdated =
    shouldForceUpdate || storeId !== lastRequestedStore || hasToUpdateData(lastRequestedDate, cache?.promotionsSummary);
  if (isOutdated && !isBannerShown(totalizer)) {
    yield* call(guarded(loadSummary, onFailureAction), payload, storeId);
  }
}

/**
 * 7 ids with a size of 3 give chunks of 3, 3 and 1, and no ids give no chunks. The size must be
 * positive.
 */
const chunkIds = (ids: readonly number[], size: number) =>
  Array.from({ length: Math.ceil(ids.length / size) }, (_, i) => ids.slice(i * size, (i + 1) * size));

/** Categories with a running request, by the `fetchCategoryAction` of the slice that requested them. */
const pendingCategories = new WeakMap<object, Set<string>>();
/**
 * The store is part of the key, so a request for one store doesn't make the same category of
 * another store look pending.
 */
const keyOf = (storeId: StoreId, id: number) => `${storeId} ${id}`;

export function* fetchByChunk({ payload }: ReturnType<typeof fetchCategoryPromotionsByChunk>) {
  const { storeId, categoryIds, chunkSize, minimumCategoriesFetch, getGuidedPurchaseState } = payload;
  if (!storeId) return;
  const { categoriesPromotions } = yield* select(getGuidedPurchaseState);
  const { cache } = yield* select(selectGuidedPurchaseSettings);
  // Specials and wholesale have requests of their own, started here without waiting for them.
  if (categoryIds.includes(SPECIAL_CATEGORY_ID)) yield* put(payload.fetchSpecialPromotionsAction(storeId));
  if (categoryIds.includes(WHOLESALE_CATEGORY_ID)) yield* put(payload.fetchWholeSalePromotionsAction(storeId));

  const ids = getCategoriesToUpdate(categoryIds, categoriesPromotions, cache?.categoryPromotions);
  if (ids.length === 0) return;
  const pending = pendingCategories.get(payload.fetchCategoryAction) ?? new Set();
  pendingCategories.set(payload.fetchCategoryAction, pending);
  // Marked before the requests start, so that fetchNextCategories passes over these categories in
  // the meantime.
  for (const id of ids) pending.add(keyOf(storeId, id));
  let fetched: CategoriesPromotions;
  try {
    fetched = yield* preserveActivations(function* loadChunks() {
      // The chunks are requested at the same time. If one fails, `all` throws and none of them is
      // stored.
      const answers = yield* all(chunkIds(ids, chunkSize).map((chunk) => call(payload.getCategory, storeId, chunk)));
      return Object.assign({}, ...answers) as CategoriesPromotions;
    });
  } finally {
    // Runs after a failure or a cancellation too. Ids left in the set would look pending for good,
    // and fetchNextCategories would keep passing over them.
    for (const id of ids) pending.delete(keyOf(storeId, id));
  }
  // Read again after the wait, since the store and the entries may have changed. A state without a
  // store id is accepted as matching.
  const now = yield* select(getGuidedPurchaseState);
  // The customer has switched to another store meanwhile.
  if (now.storeId && now.storeId !== storeId) return;
  // An activation of all offers outdates running requests. Their offers must not replace newer ones.
  const current = Object.entries(fetched).filter(
    ([id, entry]) => entry?.lastRequestDate || !now.categoriesPromotions[id]?.lastRequestDate,
  );
  yield* put(payload.fetchCategorySuccessAction(Object.fromEntries(current)));

  if (!minimumCategoriesFetch) return;
  const { selectedFilter } = yield* select(selectGuidedPurchase);
  // Counts only this round, because earlier rounds have already lowered the minimum. With 4 wanted
  // and 1 found, the next round is asked for 3.
  const missing = minimumCategoriesFetch - getCategoriesLoaded(fetched, selectedFilter).length;
  if (missing <= 0) return;
  // Must be read after the success action above. In the older state the categories just loaded
  // would still look missing and be picked again.
  const latest = yield* select(getGuidedPurchaseState);
  yield* put(
    fetchNextCategoriesPromotions({
      storeId,
      quantityCategoriesFetch: NEXT_CATEGORIES,
      minimumCategoriesFetch: missing,
      categoriesPromotions: latest.categoriesPromotions,
      fetchCategoryAction: payload.fetchCategoryAction,
    }),
  );
}

export function* fetchNextCategories({ payload }: ReturnType<typeof fetchNextCategoriesPromotions>) {
  const { quantityCategoriesFetch, categoriesPromotions, fetchCategoryAction, storeId } = payload;
  const { categories } = yield* select(selectGuidedPurchase);
  const ids = categories.map(({ id }) => id);
  const pending = pendingCategories.get(fetchCategoryAction);
  const isMissing = (id: number) => !categoriesPromotions[id]?.promotions && !pending?.has(keyOf(storeId, id));
  const first = ids.findIndex(isMissing);
  // Everything is loaded or on its way, which ends the chain of rounds even if the minimum wasn't
  // reached.
  if (first < 0) return;
  // Takes neighbors from the first missing one on. With the ids 5, 8, 9, 12, a loaded 5 and a
  // quantity of 2, these are 8 and 9.
  const next = ids.slice(first, first + quantityCategoriesFetch);
  yield* put(fetchCategoryAction(next, storeId, payload.minimumCategoriesFetch));
}
