/*
 * Connects the tab's actions with requests and navigation. The root saga starts the offers loader
 * and one watcher for each further action; the workers read the slice or the payload and report
 * back by putting actions. takeLatest cancels a worker that still runs when its action comes
 * again, so an older answer can't overwrite a newer one. A deep link becomes a
 * navigateToGuidedPurchase action and continues in openAtOffer.
 */
import { call, delay, put, takeLatest } from 'typed-redux-saga';

import { requireList } from '@/core/http/requireValue';
import { DEEP_LINK_GUIDED_PURCHASE_FIDELITY, type deepLinkGuidedPurchaseFidelity } from '@/core/links/actions';
import { Store } from '@/core/models/Store';
import { jumpToGuidedPurchaseFidelity } from '@/core/navigation/guidedPurchaseFidelityStack';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import { fetchPromotionProductsFinished } from '@/features/promotions/personalOffers/actions';
import {
  getCurrentTime,
  hasToUpdateData,
  readCategoryId,
} from '@/features/promotions/personalOffers/categoryPromotions';
import { GuidedPurchaseService } from '@/features/promotions/personalOffers/GuidedPurchaseService';
import { isBannerShown, selectGuidedPurchaseSettings } from '@/features/promotions/personalOffers/selectors';
import { StoreService } from '@/features/stores/storeFinder/StoreService';

import {
  ACTION_FETCH_CATEGORIES_SUMMARY,
  ACTION_FETCH_MAP_NEAREST_STORES,
  ACTION_FETCH_PROMOTION_PRODUCTS_RESOLVE,
  ACTION_NAVIGATE_TO_GUIDED_PURCHASE,
  ACTION_SEARCH_PROMOTIONS,
  clearCategoriesSummary,
  type fetchCategoriesSummary,
  fetchCategoriesSummaryFailed,
  fetchCategoriesSummarySuccess,
  type fetchMapNearestStores,
  fetchMapNearestStoresResolve,
  navigateToGuidedPurchase,
  setScreenInitialPosition,
} from './actions';
import { fidelityLoader } from './loadOffers';
import { searchOffers } from './searchOffers';
import { selectFidelityOffers } from './selectors';

const LINK_PAUSE_MS = 1000;

const service = new GuidedPurchaseService();
const storeService = new StoreService();

function* loadHighlights({ payload: { storeId } }: ReturnType<typeof fetchCategoriesSummary>) {
  if (!storeId) return;
  const { categoriesSummaryLastRequest: last } = yield* select(selectFidelityOffers);
  const { cache, summary } = yield* select(selectGuidedPurchaseSettings);
  // Another store makes the highlights outdated whatever their age: if those of store 101 are
  // saved, a request for 104 loads. For the same store the saved date and the configured cache
  // time decide.
  const isOutdated = storeId !== last.store || hasToUpdateData(last.date, cache?.categoriesSummary);
  if (!isOutdated || isBannerShown(summary)) return;
  // Comes before the request, so that the former highlights neither show during it nor remain
  // after a failure.
  yield* put(clearCategoriesSummary());
  const highlights = requireList(yield* call(() => service.getSummary(storeId)), 'highlights');
  // The slice is persisted: an invalid list would crash the home at every start.
  if (!Array.isArray(highlights)) throw new Error('the answer is no list');
  // Saves the store and the time with the list, since the next call decides by them whether to
  // load again.
  yield* put(fetchCategoriesSummarySuccess(highlights, storeId, getCurrentTime()));
}

function* openAtOffer({ payload }: ReturnType<typeof navigateToGuidedPurchase>) {
  // Set before the jump, so that the position is there when the tab opens. The category "8"
  // becomes 8, an empty text 0 and a word such as "ofertas" null; a missing offer becomes null.
  yield* put(setScreenInitialPosition(readCategoryId(payload.categoryId), payload.promotionId ?? null));
  yield* call(jumpToGuidedPurchaseFidelity);
}

/** Opens a link such as "…/7/ABC", with category and offer. Without them the tab opens at its first category. */
function* openLink({ payload: { detailUrl = '' } }: ReturnType<typeof deepLinkGuidedPurchaseFidelity>) {
  // "7/DEF" gives the category "7" and the offer "DEF". An empty text splits into one empty part,
  // so the category is empty and the offer undefined.
  const [categoryId, promotionId] = detailUrl.split('/');
  // A second link during the pause replaces the first, because takeLatest cancels this worker
  // while it waits.
  yield* delay(LINK_PAUSE_MS);
  yield* put(navigateToGuidedPurchase(categoryId, promotionId));
}

function* loadMapStores({ payload }: ReturnType<typeof fetchMapNearestStores>) {
  // The page stands after the spread and so wins over one in the payload: the map shows the first
  // page only.
  const { content } = yield* call(() => storeService.getNearestStoresPageable({ ...payload, page: 0 }));
  yield* put(fetchMapNearestStoresResolve(requireList(content, 'stores').map((record) => new Store(record))));
}

/**
 * Passes the end of a request on from this tab's action to the shared slice, which holds the
 * loading state of the products.
 */
function* endProductsRequest() {
  yield* put(fetchPromotionProductsFinished());
}

export function* guidedPurchaseFidelitySaga() {
  // The root saga waits for this call, so it has to return after starting its watchers; otherwise
  // the ones below would never start.
  yield* fidelityLoader.watch();
  yield* takeLatest(ACTION_FETCH_PROMOTION_PRODUCTS_RESOLVE, guarded(endProductsRequest));
  yield* takeLatest(ACTION_FETCH_CATEGORIES_SUMMARY, guarded(loadHighlights, fetchCategoriesSummaryFailed));
  // A failure resolves with an empty list, so the stores around a former point don't stay on the
  // map.
  yield* takeLatest(
    ACTION_FETCH_MAP_NEAREST_STORES,
    guarded(loadMapStores, () => fetchMapNearestStoresResolve([])),
  );
  yield* takeLatest(ACTION_NAVIGATE_TO_GUIDED_PURCHASE, guarded(openAtOffer));
  yield* takeLatest(DEEP_LINK_GUIDED_PURCHASE_FIDELITY, guarded(openLink));
  // Needs takeLatest for closing the search too: the empty text dispatched then cancels the
  // request that is still running.
  yield* takeLatest(ACTION_SEARCH_PROMOTIONS, guarded(searchOffers));
}
