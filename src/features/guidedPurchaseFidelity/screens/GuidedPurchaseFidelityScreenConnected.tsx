/*
 * Shows the offers of the favorite store as category tabs, with a loader or search results in
 * their place when needed. The data comes from the Redux state, and the callbacks given to the
 * tabs dispatch actions whose results return through the selectors. Focus drives the effects:
 * gaining it reports the visit and starts a load, losing it resets the filters and closes the
 * search. Until the tutorial counts as seen, the loader stands where the tabs would be.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVLoader } from '@/components/screen/ZOVLoader';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectFavoriteStore } from '@/features/account/customer/selectors';
import { resetFilters } from '@/features/guidedPurchase/actions';
import { TABS_HEIGHT } from '@/features/guidedPurchase/categoryLayout';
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
import { SearchCoverSection } from '../components/SearchCoverSection';
import { SearchedDiscountsSectionConnected } from '../components/SearchedDiscountsSectionConnected';
import { useCloseSearch } from '../components/useCloseSearch';
import { selectFidelityOffers } from '../selectors';
import { useTutorialSeen } from '../useTutorialSeen';

/** The customer's offers for the store where they shop. */
function GuidedPurchaseFidelityScreen({ sendToAnalytics }: ScreenProps) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // Starts as false and may replace this screen with the tutorial, so the first render shows the
  // loader even if offers are already in the state.
  const isTutorialSeen = useTutorialSeen(isFocused);
  // Without a favorite store this is null, and the load below still runs with that null.
  const store = useAppSelector(selectFavoriteStore).number ?? null;
  const { isLoadingCategories } = useAppSelector(selectGuidedPurchase);
  const offers = useAppSelector(selectFidelityOffers);
  const { categoriesPromotions, isLoadingInitialData } = offers;

  // Must keep its identity between renders, because the loading effect depends on it: a new
  // function on each render would start a new load each time.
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

  // Tied to focus and not to mounting, so coming back from another screen counts as a new visit.
  useEffect(() => {
    if (isFocused) sendToAnalytics();
  }, [isFocused, sendToAnalytics]);
  const closeSearch = useCloseSearch();
  useEffect(() => {
    if (!isFocused) return;
    // The cleanup runs when focus is lost and also on unmounting, so neither the filters nor a
    // search outlive the visit.
    return () => {
      dispatch(resetFilters());
      closeSearch();
    };
  }, [isFocused, dispatch, closeSearch]);
  // Runs on each return to the screen, and also when the favorite store changes while the screen
  // has focus.
  useEffect(() => {
    if (isFocused) load(store);
  }, [isFocused, load, store]);

  // Later loads leave the list, and the place in it, as they are.
  const hasOffers = Object.values(categoriesPromotions).some((category) => !!category?.promotions.length);
  // With offers present, a running load leaves this false and the tabs stay mounted. With no
  // offers it is true while either load runs; once both have ended, the tabs show even if nothing
  // came.
  const isWaiting = !isTutorialSeen || (!hasOffers && (isLoadingInitialData || isLoadingCategories));
  // A search text wins over the loader, so results can show while the offers still load. An active
  // search with no text adds the cover but keeps the tabs or the loader mounted, and it brings
  // back a collapsed store header.
  return (
    <View style={styles.screen}>
      {(!offers.isHeaderCollapsed || offers.isSearchActive) && (
        <Motion play="fadeIn" durationMs={150} style={styles.store}>
          <FavoriteStoreHeader isStoreNeeded={isTutorialSeen} />
        </Motion>
      )}
      {offers.isSearchActive && !offers.searchText && <SearchCoverSection handleCloseSearchBar={closeSearch} />}
      {offers.searchText ? (
        <View style={styles.found}>
          <SearchedDiscountsSectionConnected />
        </View>
      ) : isWaiting ? (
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

/**
 * The store header is positioned absolutely and takes no room in the column, so hiding it does not
 * move the list. The search results keep TABS_HEIGHT free at the top for the same reason.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  found: { flex: 1, paddingTop: TABS_HEIGHT },
  // First in the reading order, though it lies over the list.
  store: { position: 'absolute', top: 0, right: 0, left: 0, zIndex: 2 },
});

export const GuidedPurchaseFidelityScreenConnected = withBaseScreen(GuidedPurchaseFidelityScreen, () => ({
  topBar: { title: { component: () => <DiscountsTitle /> }, hideBackButton: true, hideShadow: true },
  layout: { hasTabBar: true, forceSafeAreaViewInset: { bottom: 'always' } },
}));
