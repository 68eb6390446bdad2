/*
 * Runs the home of the grocery store. The page in the `cms` state decides the layout, and
 * `ZOVOrchestrator` draws it with the help of the blocks that this screen supplies by name. Small
 * hooks split up the rest: loading the page, finishing a repeated purchase, paging and reporting.
 * Some of that work happens at each focus and some once per mount, so moving a step from one to
 * the other changes how often it runs.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef } from 'react';
import { useStore } from 'react-redux';

import { ZOVBackToTopList } from '@/components/lists/ZOVBackToTopList';
import { LocationNotice } from '@/components/notices/LocationNotice';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVAnalyticsShowcaseNameTypeEnum } from '@/core/enums/ZOVAnalyticsShowcaseNameTypeEnum';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { resetToStoreDelivery } from '@/core/navigation/ecomStack';
import { popToTop } from '@/core/navigation/navigate';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { StorageService } from '@/core/storage/StorageService';
import { OMSToggleService } from '@/core/toggles/OMSToggleService';
import { redoPurchase } from '@/features/cart/actions';
import { selectBasketGroup } from '@/features/cart/selectors';
import { withCart } from '@/features/cart/sheet/withCart';
import { useOwnCart } from '@/features/department/useOwnCart';
import { continueWithDeepLink } from '@/features/dynamicLink/actions';
import { GuidedPurchaseSection } from '@/features/guidedPurchaseStore/components/GuidedPurchaseSection';
import { removeRedoPurchaseOrder } from '@/features/myOrders/actions';
import { OpeningList } from '@/features/products/components/OpeningList';
import { cleanPagedProductsData, fetchPagedProducts } from '@/features/search/actions';
import type { Category } from '@/models/Category';

import { fetchPage } from '../cms/actions';
import { selectEcomPage } from '../cms/selectors';
import { storeTopBar } from '../components/header/storeTopBar';
import { ZOVStoreHeaderSubtitleDelivery } from '../components/header/ZOVStoreHeaderSubtitleDelivery';
import { ActionButtonSection } from '../components/home/ActionButtonSection';
import { CategoriesSection } from '../components/home/CategoriesSection';
import { GPTBannerSection } from '../components/home/GPTBannerSection';
import { StompSection } from '../components/home/StompSection';
import { SubCategoriesSection } from '../components/home/SubCategoriesSection';
import { ZOVOrchestrator } from '../components/ZOVOrchestrator';
import { selectPriceRegionCode } from '../showCase/selectors';
import { useHomeReport } from './useHomeReport';
import { useNextDepartment } from './useNextDepartment';

const { STORE } = ZOVEcomTypeEnum;
const { CATEGORY_NAME, CATEGORY_TYPE } = ZOVAnalyticsShowcaseNameTypeEnum;

/** Loads the page at each visit, and when the prices come to be those of another region. */
function usePage() {
  const dispatch = useAppDispatch();
  const region = useAppSelector(selectPriceRegionCode);
  // Starts with the region of the first render, so the effect below does nothing on mount; the
  // focus effect already loads the page then.
  const lastRegion = useRef(region);
  // `useCallback` keeps the function the same between renders; a new one each time would load the
  // page again at every render. `void` drops the result of the dispatch, because an effect may
  // return nothing but a clean-up function.
  useFocusEffect(useCallback(() => void dispatch(fetchPage()), [dispatch]));
  useEffect(() => {
    // When the region goes from A to B, the page is loaded once and B is remembered. While the
    // toggle is off, the region isn't remembered either, so the difference still counts if the
    // toggle is on at the next run.
    if (!OMSToggleService.isActive() || region === lastRegion.current) return;
    lastRegion.current = region;
    dispatch(fetchPage());
  }, [dispatch, region]);
}

/** An order to be bought again waits in the orders until the shop is open. */
function useWaitingOrder() {
  // The store is read directly instead of through selectors, so the check happens on focus with
  // the state of that moment, and changes to the cart or the orders in between don't trigger it.
  const store = useStore<RootState>();
  useFocusEffect(
    useCallback(() => {
      const state = store.getState();
      const { redoPurchaseOrderId, redoPurchaseSellerId } = state.myOrders;
      // No cart, or a cart without `storeTypeUrl`, counts as the grocery store's own in the test
      // below.
      const cart = selectBasketGroup(state);
      // Another store's cart: the customer is on the way to the choice of delivery, and comes back with the right one.
      if (!redoPurchaseOrderId || (cart?.storeTypeUrl ?? STORE) !== STORE) return;
      if (cart) store.dispatch(redoPurchase(redoPurchaseOrderId, redoPurchaseSellerId));
      // Taken out as soon as it has been handled, so that the next visit doesn't buy the same
      // order again.
      store.dispatch(removeRedoPurchaseOrder());
    }, [store]),
  );
}

/** What the page only names, and this home draws. */
function useBlocks() {
  const dispatch = useAppDispatch();
  // `dispatch` doesn't change, so the blocks are built once per mount. The home renders again
  // whenever the cart or the page changes, and the same elements let React skip these sections.
  return useMemo(() => {
    const openCategory = ({ uiLink, name }: Category) => {
      const analyticsShowcaseData = {
        banner_click: true,
        bannerName: name ?? '',
        showcaseName: CATEGORY_NAME,
        showcaseType: CATEGORY_TYPE,
      };
      // The old list is cleared before the new one is requested. The other way round, the clearing
      // would hit a request that has already started, and without it the previous category's
      // products would remain in the state.
      dispatch(cleanPagedProductsData());
      dispatch(fetchPagedProducts({ categoryLink: uiLink ?? '', analyticsShowcaseData }));
    };
    // Works like `openCategory`, but sends the subcategory along instead of the showcase data.
    const openSubcategory = (categoryLink: string, subcategory: object) => {
      dispatch(cleanPagedProductsData());
      dispatch(fetchPagedProducts({ categoryLink, subcategory }));
    };
    return {
      actionButton: <ActionButtonSection />,
      categoryCards: <CategoriesSection onPress={openCategory} />,
      subcategoryList: <SubCategoriesSection onSubCategoryItemPress={openSubcategory} />,
      gptBanner: <GPTBannerSection />,
      guidedPurchase: <GuidedPurchaseSection />,
    };
  }, [dispatch]);
}

/** The home of the grocery store, laid out by the page that the back-end sends. */
function StoreHomeScreen({ sendToAnalytics }: ScreenProps) {
  const dispatch = useAppDispatch();
  const cart = useAppSelector(selectBasketGroup);
  const page = useAppSelector(selectEcomPage);
  const blocks = useBlocks();
  // Spread into the list ahead of its own scroll settings, so those win if both name the same
  // property.
  const paging = useNextDepartment();
  useOwnCart(STORE, resetToStoreDelivery);
  useWaitingOrder();
  usePage();
  useHomeReport(sendToAnalytics);

  // Once per mount, unlike the focus effects above: a link should go on when the home opens, not
  // each time the customer returns to it. The write to storage isn't awaited, so a slow one
  // doesn't hold up the link.
  useEffect(() => {
    void StorageService.setString(ZOVStorageEnum.VISITED_STORE, 'true');
    // A link that needed the shop to be open goes on.
    dispatch(continueWithDeepLink());
  }, [dispatch]);

  return (
    <>
      <StompSection cart={cart} />
      <ZOVBackToTopList {...paging} showsVerticalScrollIndicator={false} scrollEventThrottle={200}>
        <ZOVStoreHeaderSubtitleDelivery onPress={popToTop} />
        <LocationNotice />
        <ZOVOrchestrator screenData={page} externalBlocks={blocks} />
      </ZOVBackToTopList>
      <OpeningList />
    </>
  );
}

/**
 * `withCart` goes around the finished screen, top bar included. The configuration is a plain
 * object, since nothing in it depends on the screen's parameters.
 */
export const StoreHomeScreenConnected = withCart(
  withBaseScreen(StoreHomeScreen, {
    shouldRenderAbsoluteNoLocationStripe: false,
    topBar: storeTopBar,
    layout: { hasTabBar: false },
  }),
);
