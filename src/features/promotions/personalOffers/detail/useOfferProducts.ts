import { useEffect, useEffectEvent, useState } from 'react';

import type { Offer, OfferProduct } from '@/core/models/Offer';
import { useAppSelector } from '@/core/state';

import { PRODUCTS_PER_PAGE } from '../GuidedPurchaseService';
import { selectGuidedPurchase, selectOfferDetail } from '../selectors';
import type { OfferProductsActions } from './OfferProductsActions';

/** Rendering hundreds of rows at once would delay the modal. */
const ROWS_AT_ONCE = 20;

const isFull = (found: readonly OfferProduct[], page: number | null | undefined) =>
  typeof page === 'number' && found.length >= (page + 1) * PRODUCTS_PER_PAGE;

/** Loads the products of an offer, or those that match a search, page by page as the customer scrolls. */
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
  // A reload, as after a failed activation, brings the offer without its products.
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
  // Depends on `hasPage` only: an offer that is in no list can't save its products, and would be requested endlessly.
  useEffect(() => {
    if (!hasPage) fetchFirstPage();
  }, [hasPage]);

  const isLoaded = !!promotion.products?.length || (hasAsked && !fetchingProducts);
  const products = isLoaded ? (promotion.products ?? []) : undefined;

  return {
    /** undefined before the first page has loaded. */
    products,
    filteredProducts: found ?? undefined,
    fetchingProducts,
    loadingPromotionProductsFiltered: isSearching,
    /** Whether the search failed without any results. */
    hasSearchFailed: common.hasPromotionProductsSearchFailed && !found,
    rowLimit,

    /** Called near the end of the rows. */
    showMore() {
      const list = found ?? products;
      if (!list?.length || fetchingProducts || isSearching) return;
      const page = found ? detail?.promotionProductsFilteredCurrentPage : currentPage;
      const isLastRow = rowLimit >= list.length;
      // In the shop a page may be shorter, since products out of stock are missing.
      const hasMorePages = found ? isFull(found, page) : currentPage !== undefined && !promotion.hasAllProducts;
      if (isLastRow && !hasMorePages) return;
      // Raises the limit before the next page loads: at the end of the list no further scroll event would do it.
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
