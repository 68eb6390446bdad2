import { useEffect, useEffectEvent, useState } from 'react';

import { useAppSelector } from '@/core/state';
import type { Offer, OfferProduct } from '@/models/Offer';

import { PRODUCTS_PER_PAGE } from '../GuidedPurchaseService';
import { selectGuidedPurchase, selectOfferDetail } from '../selectors';
import type { OfferProductsActions } from './OfferProductsActions';

/** A sheet with hundreds of rows at once would open late. */
const ROWS_AT_ONCE = 20;

const isFull = (found: readonly OfferProduct[], page: number | null | undefined) =>
  typeof page === 'number' && found.length >= (page + 1) * PRODUCTS_PER_PAGE;

/** The products that an offer covers: all of them, or those that a search finds, as far as they were scrolled to. */
export function useOfferProducts(
  promotion: Offer,
  isInShop: boolean,
  { fetchProducts, fetchProductsFiltered, resetPromotionsProductsFilter }: OfferProductsActions,
) {
  const { isMultiplePlu, currentPage } = promotion;
  const id = promotion.id!;
  const common = useAppSelector(selectGuidedPurchase);
  const detail = useAppSelector((state) => selectOfferDetail(state, isInShop));
  const found = detail?.promotionProductsFiltered;
  const fetchingProducts = common.promotionFetchingProducts === id;
  const isSearching = common.isLoadingPromotionProductsFiltered;
  const [hasAsked, setAsked] = useState(false);
  if (fetchingProducts && !hasAsked) setAsked(true);
  // The offers may load anew, such as after a failed activation, and come without their products.
  const hasPage = currentPage !== undefined;
  const [hadPage, setHadPage] = useState(hasPage);
  if (hasPage !== hadPage) {
    setHadPage(hasPage);
    if (hadPage) setAsked(false);
  }
  const [rowLimit, setRowLimit] = useState(ROWS_AT_ONCE);

  const open = useEffectEvent(() => {
    if (isMultiplePlu) resetPromotionsProductsFilter();
  });
  useEffect(() => open(), []);
  const fetchFirstPage = useEffectEvent(() => {
    if (isMultiplePlu) fetchProducts(id);
  });
  // Not after each answer: an offer that no list holds can't keep its products, and would be asked for without end.
  useEffect(() => {
    if (!hasPage) fetchFirstPage();
  }, [hasPage]);

  const isLoaded = !!promotion.products?.length || (hasAsked && !fetchingProducts);
  const products = isLoaded ? (promotion.products ?? []) : undefined;

  return {
    /** Nothing before the first page. */
    products,
    filteredProducts: found ?? undefined,
    fetchingProducts,
    loadingPromotionProductsFiltered: isSearching,
    /** Nothing is known of what the customer looks for. */
    hasSearchFailed: common.hasPromotionProductsSearchFailed && !found,
    rowLimit,

    /** The end of the rows is near. */
    showMore() {
      const list = found ?? products;
      if (!list?.length || fetchingProducts || isSearching) return;
      const page = found ? detail?.promotionProductsFilteredCurrentPage : currentPage;
      const isLastRow = rowLimit >= list.length;
      // The shop may lack some products of a page: its length says nothing there.
      const hasMorePages = found ? isFull(found, page) : currentPage !== undefined && !promotion.hasAllProducts;
      if (isLastRow && !hasMorePages) return;
      // Also before a page: who is at the end can't scroll on to ask for its first rows.
      setRowLimit(Math.min(rowLimit, list.length) + ROWS_AT_ONCE);
      if (!isLastRow) return;
      if (found) {
        const { promotionProductsFilter, promotionProductsFilterIsEanSearch } = common;
        fetchProductsFiltered(!!promotionProductsFilterIsEanSearch, promotionProductsFilter ?? '', id, page);
      } else {
        fetchProducts(id, currentPage);
      }
    },

    onFilterChange(isEanSearch: boolean, filter: string) {
      if (!products?.length || !(filter || found || isSearching || common.hasPromotionProductsSearchFailed)) return;
      setRowLimit(ROWS_AT_ONCE);
      fetchProductsFiltered(isEanSearch, filter, id);
    },
  };
}
