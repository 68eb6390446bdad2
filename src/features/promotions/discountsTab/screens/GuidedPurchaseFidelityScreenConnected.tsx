/*
 * Shows the offers of one store and keeps them in step with the focus. The hook for the favourite
 * store supplies the store, an effect loads its offers into the slice, and the slice then decides
 * what the body shows: found offers, a skeleton, a connection error or the category list. Losing
 * focus resets the filters and closes the search, so the next visit starts fresh.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';

import { Coverable } from '@/components/layout/Coverable';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { useLocationAccess } from '@/core/location/useLocationAccess';
import { replaceToTutorial } from '@/core/navigation/guidedPurchaseFidelityStack';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { resetFilters } from '@/features/promotions/personalOffers/actions';
import { TAB_VISIBLE_HEIGHT, TABS_HEIGHT } from '@/features/promotions/personalOffers/categories/categoryLayout';
import { CategoryTabsConnected } from '@/features/promotions/personalOffers/categories/CategoryTabsConnected';
import { isFirstLoad } from '@/features/promotions/personalOffers/categories/isFirstLoad';
import { SkeletonOffers } from '@/features/promotions/personalOffers/categories/SkeletonOffers';
import { useCategoryTabsProps } from '@/features/promotions/personalOffers/categories/useCategoryTabsProps';
import { selectGuidedPurchase } from '@/features/promotions/personalOffers/selectors';
import { useTutorialSeen } from '@/features/promotions/personalOffers/tour/useTutorialSeen';
import { Motion } from '@/platform/modal/Motion';

import { fidelityOffers } from '../actions';
import { DiscountsTitle } from '../components/DiscountsTitle';
import { FavoriteStoreHeader } from '../components/FavoriteStoreHeader';
import { SearchCoverSection } from '../components/SearchCoverSection';
import { SearchedDiscountsSectionConnected } from '../components/SearchedDiscountsSectionConnected';
import { useCloseSearch } from '../components/useCloseSearch';
import { useFavoriteStore } from '../components/useFavoriteStore';
import { selectFidelityOffers } from '../selectors';

/**
 * Defined once outside the component, so the hook gets the same function on each render.
 */
const ignore = () => {};

/** Discounts tab: the customer's offers in their favourite store. */
function GuidedPurchaseFidelityScreen({ sendToAnalytics }: ScreenProps) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isTutorialSeen = useTutorialSeen(isFocused, ZOVStorageEnum.GP_FIDELITY_TUTORIAL, replaceToTutorial);
  useLocationAccess(ignore, isTutorialSeen);
  const { store, isUnknown, isLoadingStore, loadStore } = useFavoriteStore(isFocused);
  const guidedPurchase = useAppSelector(selectGuidedPurchase);
  const offers = useAppSelector(selectFidelityOffers);
  const tabs = useCategoryTabsProps(offers, fidelityOffers);
  const { fetchInitialData: load } = tabs;

  useEffect(() => {
    if (isFocused) sendToAnalytics();
  }, [isFocused, sendToAnalytics]);
  const closeSearch = useCloseSearch();
  // The cleanup is returned only while focused, so it runs on blur or on unmounting a focused
  // screen. It would also run if closeSearch changed its identity, which would close a search in
  // progress.
  useEffect(() => {
    if (!isFocused) return;
    return () => {
      dispatch(resetFilters());
      closeSearch();
    };
  }, [isFocused, dispatch, closeSearch]);
  const { getState } = useStore<RootState>();
  // Reads the slice through getState because effects of children run first: the list may have
  // dispatched its load in this same commit, which the offers of this render don't show yet.
  // Selecting the loading flag as a dependency instead would start a new load whenever one ends.
  useEffect(() => {
    if (!isFocused || isUnknown) return;
    // The category list below loads a new store's offers itself and may have started already.
    const { storeId, isLoadingInitialData } = selectFidelityOffers(getState());
    // With store 101 in the slice and still loading, 101 is skipped. Once it has loaded, a new
    // focus refreshes it, and store 202 is loaded in either case.
    if (storeId !== store || !isLoadingInitialData) load(store);
  }, [isFocused, isUnknown, getState, load, store]);

  // An open search covers the body only until a text is entered; then the results take its place.
  const isCovered = offers.isSearchActive && !offers.searchText;
  // An unknown store counts as waiting only while it loads. When that ends without a store, the
  // error with its retry appears.
  const isWaiting = !isTutorialSeen || (isUnknown ? isLoadingStore : isFirstLoad(offers, guidedPurchase));
  // The order of the branches matters: a search text wins over the skeleton and the error, and the
  // list is reached only with a known store.
  return (
    <View style={styles.screen}>
      {(!offers.isHeaderCollapsed || offers.isSearchActive) && (
        <Motion play="fadeIn" durationMs={150} style={styles.store}>
          <FavoriteStoreHeader isStoreNeeded={isTutorialSeen} />
        </Motion>
      )}
      {isCovered && <SearchCoverSection handleCloseSearchBar={closeSearch} />}
      <Coverable isCovered={isCovered}>
        {offers.searchText ? (
          <View style={styles.found}>
            <SearchedDiscountsSectionConnected />
          </View>
        ) : isWaiting ? (
          <SkeletonOffers style={styles.opening} />
        ) : isUnknown ? (
          <LoadFailed reason="error:connection" onRetry={loadStore} />
        ) : (
          <CategoryTabsConnected {...tabs} currentStore={store} />
        )}
      </Coverable>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // Aligns the skeleton's rows with those of the list.
  opening: { flex: 1, paddingTop: TAB_VISIBLE_HEIGHT },
  found: { flex: 1, paddingTop: TABS_HEIGHT },
  // Comes first in reading order, although it overlaps the list.
  store: { position: 'absolute', top: 0, right: 0, left: 0, zIndex: 2 },
});

export const GuidedPurchaseFidelityScreenConnected = withBaseScreen(GuidedPurchaseFidelityScreen, () => ({
  topBar: { title: { component: () => <DiscountsTitle /> }, hideBackButton: true, hideShadow: true },
  layout: { hasTabBar: true, forceSafeAreaViewInset: { bottom: 'always' } },
}));
