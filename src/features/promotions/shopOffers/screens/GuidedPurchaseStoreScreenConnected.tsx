/*
 * Shows the customer's offers in the shop as category tabs below a delivery header. The feature
 * toggle supplies the offers and actions, useCategoryTabsProps turns them into the props of the
 * tabs, and useInitialLoad calls the fetchInitialData among these. A skeleton takes the place of
 * the tabs until that load has been requested and isFirstLoad no longer holds. Losing focus resets
 * the filters.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { storeTopBar } from '@/components/shop/storeTopBar';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { getErpCode } from '@/core/models/delivery';
import { ECOM_STACK, pushToTutorial } from '@/core/navigation/ecomStack';
import { popToTop } from '@/core/navigation/navigate';
import { navigateToEcom } from '@/core/shop/actions';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { StorageService } from '@/core/storage/StorageService';
import { withCart } from '@/features/checkout/cart/sheet/withCart';
import { resetFilters } from '@/features/promotions/personalOffers/actions';
import { TAB_VISIBLE_HEIGHT } from '@/features/promotions/personalOffers/categories/categoryLayout';
import { CategoryTabsConnected } from '@/features/promotions/personalOffers/categories/CategoryTabsConnected';
import { isFirstLoad } from '@/features/promotions/personalOffers/categories/isFirstLoad';
import { SkeletonOffers } from '@/features/promotions/personalOffers/categories/SkeletonOffers';
import { useCategoryTabsProps } from '@/features/promotions/personalOffers/categories/useCategoryTabsProps';
import { selectGuidedPurchase } from '@/features/promotions/personalOffers/selectors';
import { useTutorialSeen } from '@/features/promotions/personalOffers/tour/useTutorialSeen';

import { DeliveryHeader } from '../components/DeliveryHeader';
import { type ShopOffersProps, withMyFavoritesFeatureToggle } from '../components/withMyFavoritesFeatureToggle';

const { STORE } = ZOVEcomTypeEnum;

/**
 * Loads the offers once on mount, and ignores the cache on the first visit of a device. Returns whether loading has
 * started.
 */
function useInitialLoad(storeId: string | number | null, load: (storeId: string | number, isFirst: boolean) => void) {
  // Without a store there is nothing to request, so loading counts as started from the first
  // render.
  const [isDone, setDone] = useState(storeId === null);
  // The effect event sees the latest storeId and load, even though the effect that calls it runs
  // once and waits for the storage first.
  const begin = useEffectEvent((hasVisited: unknown) => {
    if (storeId !== null) load(storeId, !hasVisited);
    setDone(true);
  });
  useEffect(() => {
    // The screen can be closed while the storage is being read. The flag then prevents a load that
    // nobody is waiting for.
    let isOpen = true;
    const check = async () => {
      // A failed read counts as an earlier visit, so `isFirst` is false and the cache may be used.
      const hasVisited = await StorageService.getObject(ZOVStorageEnum.UPDATE_CATEGORIES).catch(() => true);
      if (isOpen) begin(hasVisited);
    };
    void check();
    return () => {
      isOpen = false;
    };
  }, []);
  return isDone;
}

/** The customer's offers in the store that serves the chosen delivery. */
function GuidedPurchaseStoreScreen({
  sendToAnalytics,
  areFavoritesOff,
  offers,
  offersActions,
}: ScreenProps & ShopOffersProps) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // useInitialLoad tests for null, so an undefined code would pass as a store.
  const store = useAppSelector(getErpCode) ?? null;
  const guidedPurchase = useAppSelector(selectGuidedPurchase);
  const tabs = useCategoryTabsProps(offers, offersActions);
  const isLoadRequested = useInitialLoad(store, tabs.fetchInitialData);
  const isTutorialSeen = useTutorialSeen(
    isFocused,
    areFavoritesOff ? ZOVStorageEnum.GP_STORE_TUTORIAL : undefined,
    pushToTutorial,
  );

  useEffect(() => {
    sendToAnalytics({ storeId: store });
    // Otherwise the shop would open at these offers again next time.
    dispatch(navigateToEcom(STORE));
    // Runs once, with the store at mount time.
    // oxlint-disable-next-line react/exhaustive-deps
  }, []);
  // The inner function is the cleanup, so the reset happens when focus is lost, not when it is
  // gained. Without useCallback, the cleanup would also run after each render and undo the
  // customer's filter.
  useFocusEffect(useCallback(() => () => void dispatch(resetFilters()), [dispatch]));
  // Replaces the destination set on mount, which has no homeScreen, so that the shop returns to
  // these offers once a delivery is chosen.
  const changeDelivery = () => {
    dispatch(navigateToEcom(STORE, { homeScreen: ECOM_STACK.SCREEN.GUIDED_PURCHASE }));
    popToTop();
  };

  // A collapsed header stays mounted and is just not displayed, so it keeps its state.
  return (
    <View style={styles.screen}>
      <View style={[styles.delivery, offers.isHeaderCollapsed && styles.hidden]}>
        <DeliveryHeader onPress={changeDelivery} />
      </View>
      {!isLoadRequested || isFirstLoad(offers, guidedPurchase) ? (
        <SkeletonOffers style={styles.opening} />
      ) : (
        <CategoryTabsConnected
          {...tabs}
          currentStore={store}
          isGuidedPurchaseStore
          title="guided-purchase-store:discount-banner:title"
          // A list below the tour can't scroll.
          initialCategoryId={isTutorialSeen ? tabs.initialCategoryId : null}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // Aligns the skeleton's rows with those of the list.
  opening: { flex: 1, paddingTop: TAB_VISIBLE_HEIGHT },
  // Comes first in reading order, although it overlaps the list.
  delivery: { position: 'absolute', top: 0, right: 0, left: 0, zIndex: 2 },
  hidden: { display: 'none' },
});

/**
 * The props of withBaseScreen, such as sendToAnalytics, pass through the feature toggle to the
 * screen, so the toggle has to be the inner wrapper.
 */
export const GuidedPurchaseStoreScreenConnected = withCart(
  withBaseScreen(withMyFavoritesFeatureToggle(GuidedPurchaseStoreScreen), {
    shouldRenderAbsoluteNoLocationStripe: false,
    topBar: storeTopBar,
    layout: { hasTabBar: false },
  }),
);
