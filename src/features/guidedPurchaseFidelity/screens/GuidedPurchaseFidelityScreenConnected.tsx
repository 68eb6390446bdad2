import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVLoader } from '@/components/screen/ZOVLoader';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectFavoriteStore } from '@/features/account/customer/selectors';
import { resetFilters } from '@/features/guidedPurchase/actions';
import { CategoryTabsConnected } from '@/features/guidedPurchase/components/CategoryTabsConnected';
import type { StoreId } from '@/features/guidedPurchase/GuidedPurchaseService';
import { selectGuidedPurchase } from '@/features/guidedPurchase/selectors';
import { Motion } from '@/platform/modal/Motion';

import {
  fetchCategoryPromotions,
  fetchInitialData,
  fetchNextCategoriesPromotions,
  fetchPromotionProductsResolve,
  setHeaderCollapse,
  setScreenInitialPositionSuccess,
} from '../actions';
import { DiscountsTitle } from '../components/DiscountsTitle';
import { FavoriteStoreHeader } from '../components/FavoriteStoreHeader';
import { selectFidelityOffers } from '../selectors';

/** The customer's offers for the store where they shop. */
function GuidedPurchaseFidelityScreen({ sendToAnalytics }: ScreenProps) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const store = useAppSelector(selectFavoriteStore).number ?? null;
  const { isLoadingCategories } = useAppSelector(selectGuidedPurchase);
  const offers = useAppSelector(selectFidelityOffers);
  const { categoriesPromotions, isLoadingInitialData } = offers;

  const load = useCallback(
    (storeId: StoreId | null, shouldForceUpdate?: boolean) =>
      void dispatch(fetchInitialData(storeId, shouldForceUpdate)),
    [dispatch],
  );
  const loadCategories = useCallback(
    (ids: readonly number[]) => void dispatch(fetchCategoryPromotions(ids)),
    [dispatch],
  );
  const loadNext = useCallback(() => void dispatch(fetchNextCategoriesPromotions()), [dispatch]);
  const collapseHeader = useCallback(
    (isCollapsed: boolean) => void dispatch(setHeaderCollapse(isCollapsed)),
    [dispatch],
  );
  const endOpening = useCallback(() => void dispatch(setScreenInitialPositionSuccess()), [dispatch]);

  useEffect(() => {
    if (isFocused) sendToAnalytics();
  }, [isFocused, sendToAnalytics]);
  useEffect(() => {
    if (isFocused) return () => void dispatch(resetFilters());
  }, [isFocused, dispatch]);
  useEffect(() => {
    if (isFocused) load(store);
  }, [isFocused, load, store]);

  // Later loads leave the list, and the place in it, as they are.
  const hasOffers = Object.values(categoriesPromotions).some((category) => !!category?.promotions.length);
  const isWaiting = !hasOffers && (isLoadingInitialData || isLoadingCategories);
  return (
    <View style={styles.screen}>
      {!offers.isHeaderCollapsed && (
        <Motion play="fadeIn" durationMs={150} style={styles.store}>
          <FavoriteStoreHeader isStoreNeeded />
        </Motion>
      )}
      {isWaiting ? (
        <ZOVLoader style={styles.screen} />
      ) : (
        <CategoryTabsConnected
          categoriesPromotions={categoriesPromotions}
          summaryInfo={offers.offersSummary}
          currentStore={store}
          lastRequestedStore={offers.storeId}
          initialCategoryId={offers.initialCategory}
          initialPromotionCode={offers.initialPromotion}
          onDidHandleDeepLink={endOpening}
          setHeaderCollapseDispatched={collapseHeader}
          fetchInitialData={load}
          fetchInitialDataAction={fetchInitialData}
          fetchPromotionsForCategories={loadCategories}
          fetchNextCategoriesPromotions={loadNext}
          fetchPromotionProductsResolve={fetchPromotionProductsResolve}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // First in the reading order, though it lies over the list.
  store: { position: 'absolute', top: 0, right: 0, left: 0, zIndex: 2 },
});

export const GuidedPurchaseFidelityScreenConnected = withBaseScreen(GuidedPurchaseFidelityScreen, () => ({
  topBar: { title: { component: () => <DiscountsTitle /> }, hideBackButton: true, hideShadow: true },
  layout: { hasTabBar: true, forceSafeAreaViewInset: { bottom: 'always' } },
}));
