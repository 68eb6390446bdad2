/*
 * Joins the hooks behind the category list and returns what the component renders from. Rows come
 * first, the tabs are built on them, and lazy loading and the initial scroll use both. A separate
 * effect loads the offers again when the store changes.
 */
import { useCallback, useEffect, useRef } from 'react';
import { useWindowDimensions } from 'react-native';

import { selectIsScreenReaderActive } from '@/core/app/selectors';
import { useAppSelector } from '@/core/state';

import { selectGuidedPurchase } from '../selectors';
import { CATEGORY_PADDING, getCategoryOffset } from './categoryLayout';
import type { CategoryTabsProps } from './CategoryTabsConnected';
import { useCategoryLoading } from './useCategoryLoading';
import { useCategoryTabs } from './useCategoryTabs';
import { useInitialCategory } from './useInitialCategory';
import { useOfferRows } from './useOfferRows';

/** State of the category list: its rows, the tabs, lazy loading and the initial scroll position. */
export function useCategoryList({
  categoriesPromotions,
  currentStore,
  lastRequestedStore,
  initialCategoryId,
  onDidHandleDeepLink,
  setHeaderCollapseDispatched,
  fetchInitialData,
  fetchPromotionsForCategories,
  fetchNextCategoriesPromotions,
  isGuidedPurchaseStore = false,
}: CategoryTabsProps) {
  const window = useWindowDimensions();
  const { isMyFavoritesDisabled } = useAppSelector(selectGuidedPurchase);
  const isReadOut = useAppSelector(selectIsScreenReaderActive);
  const offerRows = useOfferRows(categoriesPromotions);
  const { rows, groups } = offerRows;
  // Without a store nothing more can be requested, so the list must not go on showing a skeleton.
  const hasMore = offerRows.hasMore && !!currentStore;
  const hasFilters = !isGuidedPurchaseStore || isMyFavoritesDisabled;
  const tabs = useCategoryTabs(offerRows, setHeaderCollapseDispatched, hasFilters && isReadOut, hasFilters);
  // Holds the tabs of the latest render. The effect without dependencies updates it after each
  // render, so `restart` can keep one identity and still call the current function.
  const latest = useRef(tabs);
  useEffect(() => {
    latest.current = tabs;
  });
  /** Stable identity for the memoised filters. */
  const restart = useCallback(() => latest.current.restart(), []);

  // The content counts as filled when its rows reach more than 200 points beyond the window.
  // Without rows the sum is 93, which is never enough; three rows of 470 give 1503, enough for a
  // window of 800.
  const fetchNext = useCategoryLoading({
    categories: offerRows.categories,
    rows,
    categoriesPromotions,
    selectedTab: tabs.selectedTab,
    hasMoved: tabs.hasMoved,
    hasMore,
    isFilled: getCategoryOffset(groups, rows.length, rows) > window.height + CATEGORY_PADDING,
    fetchPromotionsForCategories,
    fetchNextCategoriesPromotions,
  });
  useInitialCategory(offerRows, {
    categoryId: initialCategoryId,
    categoriesPromotions,
    fetchPromotionsForCategories,
    showRow: tabs.showRow,
    onDone: onDidHandleDeepLink,
  });
  useEffect(() => {
    // Does nothing while the loaded offers belong to the current store, including when both are
    // null.
    if (currentStore !== lastRequestedStore) fetchInitialData(currentStore);
  }, [currentStore, lastRequestedStore, fetchInitialData]);

  return {
    offerRows,
    tabs,
    hasMore,
    hasFilters,
    restart,
    fetchNext,
    refresh() {
      // The recorded moves are cleared before the forced load starts, so the loading hook does not
      // carry them over from the old list.
      tabs.resetMoves();
      fetchInitialData(currentStore, true);
    },
  };
}
