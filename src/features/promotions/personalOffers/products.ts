/*
 * Sagas that load the products of an offer page by page, either all of them or those matching a
 * search text. Both ask the same service and derive the next page from the last one the caller
 * has. The plain load reports its result through an action that the caller may choose. The search
 * also keeps the filter and the loading flag in the state, and gives up when the filter is reset
 * meanwhile.
 */
import { call, put } from 'typed-redux-saga';

import { guarded, cancelWhen } from '@/core/saga';
import { select } from '@/core/state';

import {
  ACTION_RESET_PROMOTION_PRODUCTS_FILTER,
  type fetchPromotionProducts,
  fetchPromotionProductsFailed,
  type fetchPromotionProductsFiltered,
  fetchPromotionProductsFilteredFailed,
  fetchPromotionProductsFilteredSuccess,
  fetchPromotionProductsFinished,
  resetPromotionsProductsFilter,
  savePromotionProductsFilter,
  setIsLoadingPromotionProductsFiltered,
} from './actions';
import type { ProductsInfo } from './categoryPromotions';
import { GuidedPurchaseService, PRODUCTS_PER_PAGE } from './GuidedPurchaseService';
import { selectGuidedPurchase } from './selectors';

/**
 * Shorter texts send no request: "uv" only resets the results and is saved as the filter, while
 * "uva" is searched.
 */
const SHORTEST_FILTER = 3;

const service = new GuidedPurchaseService();

/**
 * Pages count from 0: null or undefined gives 0, and 0 gives 1.
 */
const pageAfter = (page: number | null | undefined) => (page ?? -1) + 1;

export function* fetchProducts({ payload }: ReturnType<typeof fetchPromotionProducts>) {
  const { promotionId, currentPage, categoryId, onResolve = fetchPromotionProductsFinished } = payload;
  // After a failure the page number stays, so that the caller can request the same page again.
  let productsInfo: ProductsInfo = { products: [], currentPage };
  function* loadPage() {
    const { content, pageable } = yield* call(() =>
      service.getProductsByPromotion(promotionId, pageAfter(currentPage)),
    );
    // A full page never counts as the last. If the number of products is a multiple of the page
    // size, only the empty page after them ends the list.
    const isLastPage = content.length < PRODUCTS_PER_PAGE;
    productsInfo = { products: content, currentPage: pageable.pageNumber, isLastPage };
  }
  yield* call(guarded(loadPage, fetchPromotionProductsFailed));
  // Also sent after a failed load, then with no products and without `isLastPage`.
  yield* put(onResolve(promotionId, categoryId, productsInfo));
}

export function* searchProducts({ payload }: ReturnType<typeof fetchPromotionProductsFiltered>) {
  const { promotionId, filter, isEanSearch, filteredCurrentPage } = payload;
  const isLongEnough = filter.length >= SHORTEST_FILTER;
  const { promotionProductsFilter } = yield* select(selectGuidedPurchase);
  // Only an unchanged filter continues its list. A new text starts at page 0, whatever page the
  // former one had reached.
  const page = filter === promotionProductsFilter ? pageAfter(filteredCurrentPage) : 0;
  if (page === 0) {
    // Resets first, since that cancels a running search, which then turns the loading flag off.
    yield* put(resetPromotionsProductsFilter());
    if (isLongEnough) yield* put(setIsLoadingPromotionProductsFiltered(true));
  }
  // Stays undefined after a failure or for a short filter, so no result is sent at the end.
  let found: ReturnType<typeof fetchPromotionProductsFilteredSuccess> | undefined;
  function* fetchFilteredProducts() {
    const { content, pageable } = yield* call(() => service.getProductsByPromotion(promotionId, page, filter));
    found = fetchPromotionProductsFilteredSuccess(pageable.pageNumber, content);
  }
  if (isLongEnough) {
    const load = guarded(fetchFilteredProducts, fetchPromotionProductsFilteredFailed);
    const hasLeftOffer = yield* call(cancelWhen(load, ACTION_RESET_PROMOTION_PRODUCTS_FILTER));
    // Returns before the filter is saved, since the next search with this text must start anew.
    if (hasLeftOffer) {
      yield* put(setIsLoadingPromotionProductsFiltered(false));
      return;
    }
  }
  yield* put(savePromotionProductsFilter(isEanSearch, filter));
  yield* put(setIsLoadingPromotionProductsFiltered(false));
  // Must come last: it starts the request for the shop's prices, which sets the loading flag again.
  if (found) yield* put(found);
}
