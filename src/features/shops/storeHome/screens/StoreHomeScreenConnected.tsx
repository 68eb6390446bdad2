/*
 * Assembles the home of the grocery store. `ContentHome` loads the page and lays it out, while
 * this screen supplies the blocks that it renders itself and the function to call at the end of
 * the page. Pressing a category or subcategory clears the paged products and requests new ones
 * through the Redux store, so the blocks need no navigation of their own.
 */
import { useEffect, useMemo } from 'react';

import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { storeTopBar } from '@/components/shop/storeTopBar';
import { ZOVAnalyticsShowcaseNameTypeEnum } from '@/core/enums/ZOVAnalyticsShowcaseNameTypeEnum';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import type { Category } from '@/core/models/Category';
import { useAppDispatch } from '@/core/state';
import { StorageService } from '@/core/storage/StorageService';
import { OpeningListOverlay } from '@/features/catalogue/products/list/OpeningListOverlay';
import { cleanPagedProductsData, fetchPagedProducts } from '@/features/catalogue/search/actions';
import { StompSection } from '@/features/checkout/cart/live/StompSection';
import { withCart } from '@/features/checkout/cart/sheet/withCart';
import { GuidedPurchaseSection } from '@/features/promotions/shopOffers/components/GuidedPurchaseSection';

import { ActionButtonSection } from '../components/home/ActionButtonSection';
import { CategoriesSection } from '../components/home/CategoriesSection';
import { ContentHome } from '../components/home/ContentHome';
import { GPTBannerSection } from '../components/home/GPTBannerSection';
import { SubCategoriesSection } from '../components/home/SubCategoriesSection';
import { usePendingRepurchase } from '../usePendingRepurchase';
import { useNextDepartment } from './useNextDepartment';

const { STORE } = ZOVEcomTypeEnum;
const { CATEGORY_NAME, CATEGORY_TYPE } = ZOVAnalyticsShowcaseNameTypeEnum;

/** Returns the blocks that this home renders itself. */
function useBlocks() {
  const dispatch = useAppDispatch();
  // The elements and handlers are created once for a given `dispatch`. `ContentHome` therefore
  // gets the same object at each render, and `openSubcategory` keeps the identity that the
  // memoised departments compare.
  return useMemo(() => {
    const openCategory = ({ uiLink, name }: Category) => {
      const analyticsShowcaseData = {
        banner_click: true,
        bannerName: name ?? '',
        showcaseName: CATEGORY_NAME,
        showcaseType: CATEGORY_TYPE,
      };
      // The cleaning comes before the request. In the opposite order it could wipe what the new
      // request had already put in the state.
      dispatch(cleanPagedProductsData());
      dispatch(fetchPagedProducts({ categoryLink: uiLink ?? '', analyticsShowcaseData }));
    };
    // A subcategory is passed along with its link, whereas a category sends showcase data for
    // analytics.
    const openSubcategory = (categoryLink: string, subcategory: object) => {
      dispatch(cleanPagedProductsData());
      dispatch(fetchPagedProducts({ categoryLink, subcategory }));
    };
    // The keys must match the component kinds used in the page's layout, such as `categoryCards`,
    // because the page refers to these blocks by kind.
    return {
      actionButton: <ActionButtonSection />,
      categoryCards: <CategoriesSection onPress={openCategory} />,
      subcategoryList: <SubCategoriesSection onSubCategoryItemPress={openSubcategory} />,
      gptBanner: <GPTBannerSection />,
      guidedPurchase: <GuidedPurchaseSection />,
    };
  }, [dispatch]);
}

/** Home of the grocery store. */
function StoreHomeScreen({ sendToAnalytics }: ScreenProps) {
  const blocks = useBlocks();
  // Each call loads at most one department, which the `subcategoryList` block then picks up from
  // the state.
  const loadNextDepartment = useNextDepartment();
  usePendingRepurchase(STORE);
  // Runs once per mounting. `void` discards the result, since React expects an effect to return
  // either nothing or a cleanup function.
  useEffect(() => void StorageService.setString(ZOVStorageEnum.VISITED_STORE, 'true'), []);

  return (
    <>
      <StompSection />
      <ContentHome ecomType={STORE} blocks={blocks} onEnd={loadNextDepartment} sendToAnalytics={sendToAnalytics} />
      <OpeningListOverlay />
    </>
  );
}

/**
 * `withCart` is the outer wrapper, so it surrounds the base screen with its top bar, not just the
 * content.
 */
export const StoreHomeScreenConnected = withCart(
  withBaseScreen(StoreHomeScreen, {
    shouldRenderAbsoluteNoLocationStripe: false,
    topBar: storeTopBar,
    layout: { hasTabBar: false },
  }),
);
