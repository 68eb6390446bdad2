/*
 * Binds one slice's action creators to the store's dispatch and joins them with that slice's offer
 * data, so the tabs get their callbacks and data as a single set of props. The callbacks are
 * memoized as a group, while the data is read from `offers` on each render.
 */
import { useMemo } from 'react';

import { useAppDispatch } from '@/core/state';

import type { StoreId } from '../GuidedPurchaseService';
import type { OffersActions } from '../offersActions';
import type { ShownOffers } from '../offersReducer';

/** Returns the props of `CategoryTabsConnected` for a slice with offers. */
export function useCategoryTabsProps(offers: ShownOffers, actions: OffersActions) {
  const dispatch = useAppDispatch();
  // Keeps the callbacks identical while `actions` stays the same. An effect that depends on one,
  // as `useCategoryLoading` does with `fetchNextCategoriesPromotions`, would otherwise restart its
  // timer on every render.
  const bound = useMemo(
    () => ({
      fetchInitialData: (storeId: StoreId | null, shouldForceUpdate?: boolean) =>
        void dispatch(actions.fetchInitialData(storeId, shouldForceUpdate)),
      fetchInitialDataAction: actions.fetchInitialData,
      fetchPromotionsForCategories: (ids: readonly number[]) => void dispatch(actions.fetchCategoryPromotions(ids)),
      fetchNextCategoriesPromotions: () => void dispatch(actions.fetchNextCategoriesPromotions()),
      /** Retries failed categories. */
      retryCategories(ids: readonly number[]) {
        // Clears first, so that the fetch is dispatched against the state the clearing leaves
        // behind.
        dispatch(actions.clearCategoryPromotions(ids));
        dispatch(actions.fetchNextCategoriesPromotions());
      },
      fetchPromotionProductsResolve: actions.fetchPromotionProductsResolve,
      setHeaderCollapseDispatched: (isCollapsed: boolean) => void dispatch(actions.setHeaderCollapse(isCollapsed)),
      onDidHandleDeepLink: () => void dispatch(actions.setScreenInitialPositionSuccess()),
    }),
    [dispatch, actions],
  );
  return {
    ...bound,
    categoriesPromotions: offers.categoriesPromotions,
    summaryInfo: offers.offersSummary,
    lastRequestedStore: offers.storeId,
    initialCategoryId: offers.initialCategory,
    initialPromotionCode: offers.initialPromotion,
  };
}
