/*
 * Drives the offers of the shop: it loads promotions by category, fills the strip on the home,
 * completes products with online data and opens the purchase screen at a given offer. Two root
 * sagas do this for two separate parts of the state, storeOffers and oldStoreOffers, and share the
 * helpers here. Both hear the same action for filtered products, so selectAreFavoritesOff decides
 * which of them answers it. The summary and the loader of storeOffers work on the same category
 * entries, so what one has loaded counts as present for the other.
 */
import { all, call, put, race, take, takeLatest } from 'typed-redux-saga';

import { ZOVGuidedPurchaseJourneyEnum } from '@/core/enums/ZOVGuidedPurchaseJourneyEnum';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import type { KnownCategory } from '@/core/models/DiscountCategory';
import type { OfferId } from '@/core/models/Offer';
import { ECOM_STACK } from '@/core/navigation/ecomStack';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import { StorageService } from '@/core/storage/StorageService';
import { openEcomAt } from '@/features/checkout/deliveryOptions/openDelivery';
import {
  ACTION_FETCH_PROMOTION_PRODUCTS_FILTERED_SUCCESS,
  ACTION_RESET_PROMOTION_PRODUCTS_FILTER,
  type fetchPromotionProductsFilteredSuccess,
  fetchPromotionProductsFinished,
  setIsLoadingPromotionProductsFiltered,
} from '@/features/promotions/personalOffers/actions';
import {
  type CategoriesPromotions,
  hasToUpdateData,
  readCategoryId,
} from '@/features/promotions/personalOffers/categoryPromotions';
import type { OffersActions } from '@/features/promotions/personalOffers/offersActions';
import {
  loadCategoryList,
  offersLoader,
  type OffersVariant,
  promotionSource,
} from '@/features/promotions/personalOffers/offersLoader';
import { preserveActivations } from '@/features/promotions/personalOffers/preserveActivations';
import { selectGuidedPurchaseSettings } from '@/features/promotions/personalOffers/selectors';

import { FETCH_PRODUCTS_SUMMARY, type fetchProductsSummary, oldStoreOffers, storeOffers } from './actions';
import { toOnlineOffers, toOnlineProducts } from './onlineOffers';
import { recommendations } from './recommendations';
import { selectAreFavoritesOff, selectOfferOutsideShop, selectOldStoreOffers, selectStoreOffers } from './selectors';
import { countSummary, SUMMARY_SIZE } from './summary';

/**
 * With up to four products counted per category, six categories give at most 24, so the first
 * round can fill the 20 places even if one category turns out empty.
 */
const FIRST_CATEGORIES = 6;

/**
 * A category without the flag counts as not offered.
 */
const isOffered = ({ isOnlineSellingAllowed }: KnownCategory) => !!isOnlineSellingAllowed;

/**
 * A failed write to the storage is swallowed, so it can't stop the loading that follows.
 */
const onStart: OffersVariant['onStart'] = function* rememberUpdate({ hasStoreChanged, shouldForceUpdate }) {
  if (!hasStoreChanged && !shouldForceUpdate) return;
  // Without this mark the screen ignores the cache on each visit.
  yield* call(() => StorageService.setObject(ZOVStorageEnum.UPDATE_CATEGORIES, true).catch(() => {}));
};

const storeLoader = offersLoader({
  actions: storeOffers,
  selectOffers: selectStoreOffers,
  source: recommendations,
  isOffered,
  onStart,
});
/**
 * Differs from storeLoader in its actions, its state and its source; the filter and the start step
 * are the same.
 */
const oldStoreLoader = offersLoader({
  actions: oldStoreOffers,
  selectOffers: selectOldStoreOffers,
  source: promotionSource(ZOVGuidedPurchaseJourneyEnum.ONLINE, toOnlineOffers),
  isOffered,
  onStart,
});

/**
 * Loads categories that the customer buys from until the strip on the shop's home is full: the first ones in parallel,
 * then one by one.
 */
function* loadSummary({ payload: { storeId } }: ReturnType<typeof fetchProductsSummary>) {
  yield* put(storeOffers.setLoadingInitialData(true));
  // Entries of another store must go before the counting below, or they would pass for products of
  // this one. The store is saved first because the loop later compares the state with storeId.
  if ((yield* select(selectStoreOffers)).storeId !== storeId) {
    yield* put(storeOffers.saveRequestedStore(storeId));
    yield* put(storeOffers.resetCategoryPromotions());
  }
  // Keeps the order of the category list, which is also the order in which the categories are
  // requested.
  const bought = (yield* loadCategoryList()).filter((one) => one.isOpen && isOffered(one)).map(({ id }) => id);
  const { cache } = yield* select(selectGuidedPurchaseSettings);
  // Read only after the reset and the wait for the category list, so that it reflects both.
  const loaded = (yield* select(selectStoreOffers)).categoriesPromotions;
  // A category that was never loaded has no entry, and so passes undefined as its date.
  const due = bought.filter((id) => hasToUpdateData(loaded[id]?.lastRequestDate, cache?.categoryPromotions));
  const fresh = bought.filter((id) => !due.includes(id)).map((id) => loaded[id]);
  // Fresh entries fill places without a request: two of them with 6 and 3 promotional offers count
  // as 4 + 3 = 7.
  let shown = countSummary(fresh);
  // The count is 6 in the first round and 1 in each later one. With 8 due categories of 3 products
  // each, the first round gives 18, the seventh category makes 21, and the eighth is not
  // requested.
  for (let count = FIRST_CATEGORIES; due.length > 0 && shown < SUMMARY_SIZE; count = 1) {
    // Taking the ids out of the list is what brings the loop to its end; the last round may get
    // fewer than count.
    const ids = due.splice(0, count);
    const fetched = yield* preserveActivations(function* loadEach() {
      // One call per category, so each answer is a separate map by category id, and the maps are
      // merged below.
      const answers = yield* all(ids.map((id) => call(storeLoader.loadCategories, storeId, [id])));
      return Object.assign({}, ...answers) as CategoriesPromotions;
    });
    // The customer has switched to another store meanwhile.
    if ((yield* select(selectStoreOffers)).storeId !== storeId) return;
    // Stored only after the store check, so late answers don't end up among the offers of another
    // store.
    yield* put(storeOffers.fetchCategoryPromotionsSuccess(fetched));
    // All requests have failed. The next ones would probably fail too, and keep the home waiting.
    if (Object.keys(fetched).length === 0) break;
    shown += countSummary(Object.values(fetched));
  }
  // Also reached when no category was due or the loop broke off.
  yield* put(storeOffers.setLoadingInitialData(false));
}

/** Completes an offer's products with the shop's prices and stock. */
function* watchProducts(actions: OffersActions, areOfOldStore: boolean) {
  // Stores the completed products before it reports the end of loading, so the screen doesn't stop
  // waiting while they are still absent.
  function* completeProducts({ payload }: ReturnType<OffersActions['fetchPromotionProductsResolve']>) {
    const { promotionId, categoryId, productsInfo } = payload;
    const products = yield* toOnlineProducts(productsInfo.products);
    yield* put(actions.resolvePromotionProductsStore(promotionId, categoryId, { ...productsInfo, products }));
    yield* put(fetchPromotionProductsFinished());
  }
  function* completeFound({ payload }: ReturnType<typeof fetchPromotionProductsFilteredSuccess>) {
    // Both root sagas receive this action. The one whose areOfOldStore equals the current setting
    // goes on, the other leaves without touching the loading flag.
    if ((yield* select(selectAreFavoritesOff)) !== areOfOldStore) return;
    yield* put(setIsLoadingPromotionProductsFiltered(true));
    try {
      const { products } = yield* race({
        products: call(toOnlineProducts, payload.products),
        // The customer has opened another offer or changed the search.
        hasEnded: take(ACTION_RESET_PROMOTION_PRODUCTS_FILTER),
      });
      // After a reset the race leaves products undefined and nothing is stored. An empty list
      // still counts as a result.
      if (products) yield* put(actions.resolvePromotionProductsStoreFiltered(payload.currentPage, products));
    } finally {
      // Runs after success, reset and failure, and also when takeLatest cancels this run for a
      // newer result.
      yield* put(setIsLoadingPromotionProductsFiltered(false));
    }
  }
  yield* takeLatest(
    actions.typeOf('FETCH_PROMOTION_PRODUCTS_RESOLVE'),
    guarded(completeProducts, () => fetchPromotionProductsFinished()),
  );
  // Needs no fallback action, since completeFound clears its loading flag itself.
  yield* takeLatest(ACTION_FETCH_PROMOTION_PRODUCTS_FILTERED_SUCCESS, guarded(completeFound));
}

/**
 * Clears a category that lacks the opened offer, so that it is loaded together with it. Recommendations are grouped by
 * the product's category, not by the offer's.
 */
function* clearCategoryForOffer(promotionId: OfferId, categoryId: number) {
  const entry = (yield* select(selectStoreOffers)).categoriesPromotions[categoryId];
  // Without an entry there is nothing to clear.
  if (entry && !entry.promotions.some(({ id }) => id === promotionId)) {
    yield* put(storeOffers.clearCategoryPromotions([categoryId]));
  }
}

function* openAtOffer({ payload }: ReturnType<OffersActions['navigateToGuidedPurchase']>) {
  const promotionId = payload.promotionId ?? null;
  if (yield* select(selectAreFavoritesOff)) {
    yield* put(oldStoreOffers.setScreenInitialPosition(readCategoryId(payload.categoryId), promotionId));
  } else {
    // An offer known with product category 12 opens at 12 even if the action names category 5; the
    // action's category serves only when the offer has none.
    const known = yield* select(selectOfferOutsideShop, promotionId);
    const categoryId = known?.productCategoryId ?? readCategoryId(payload.categoryId);
    // Compared with null because 0 can be a category id.
    if (promotionId !== null && categoryId !== null) yield* clearCategoryForOffer(promotionId, categoryId);
    yield* put(storeOffers.setScreenInitialPosition(categoryId, promotionId));
  }
  // The position is set before the screen opens, so it is there when the screen first reads it.
  yield* openEcomAt(ECOM_STACK.SCREEN.GUIDED_PURCHASE);
}

export function* guidedPurchaseStoreSaga() {
  yield* storeLoader.watch();
  yield* watchProducts(storeOffers, false);
  yield* takeLatest(
    FETCH_PRODUCTS_SUMMARY,
    guarded(loadSummary, () => storeOffers.setLoadingInitialData(false)),
  );
  yield* takeLatest(storeOffers.typeOf('NAVIGATE_TO_GUIDED_PURCHASE'), guarded(openAtOffer));
}

/**
 * Registers neither the summary nor the navigation; openAtOffer, watched by the other root saga,
 * also sets the position for oldStoreOffers.
 */
export function* guidedPurchaseStoreOldSaga() {
  yield* oldStoreLoader.watch();
  yield* watchProducts(oldStoreOffers, true);
}
