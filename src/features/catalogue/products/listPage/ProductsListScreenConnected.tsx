import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useStore } from 'react-redux';

import { ProductAnalytics } from '@/analytics/events/ProductAnalytics';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { storeTopBar } from '@/components/shop/storeTopBar';
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { ZOVProductsListTypeEnum } from '@/core/enums/ZOVProductsListTypeEnum';
import type { ProductsListParams } from '@/core/navigation/shopParams';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { cleanData } from '@/features/catalogue/offers/actions';
import { cleanPagedProductsData } from '@/features/catalogue/search/actions';
import { selectSearch } from '@/features/catalogue/search/selectors';
import { withCart } from '@/features/checkout/cart/sheet/withCart';
import { getErpCode } from '@/utils/delivery';

import { lists } from './lists';
import { groceryLists } from './listShops';

/** Reports the loaded products each time the screen gets focus. */
function useListReport(category: string) {
  const store = useStore<RootState>();
  useFocusEffect(
    useCallback(() => {
      const { productsList: products, lastFetchedPage } = selectSearch(store.getState());
      if (products.length === 0) return;
      const page = lastFetchedPage + 1;
      const appOrigin = ZOVAppProductEnum.ECOM;
      ProductAnalytics.sponsoredCategories({ products, page, appOrigin, category, isCurrent: true });
    }, [category, store]),
  );
}

/** Products of a category, or the store's offers. */
function ProductsListScreen({ route, sendToAnalytics }: ScreenProps<ProductsListParams>) {
  const dispatch = useAppDispatch();
  const { listType, categoryLink = '', analyticsShowcaseData } = route.params ?? {};
  const isOffers = listType === ZOVProductsListTypeEnum.OFFERS;
  const storeId = useAppSelector(getErpCode);
  useListReport(categoryLink);

  useEffect(() => {
    sendToAnalytics({ storeId, ...analyticsShowcaseData });
    // Reported once, with the showcase that opened the screen.
    // oxlint-disable-next-line react/exhaustive-deps
  }, []);
  useEffect(
    () => () => {
      dispatch(isOffers ? cleanData() : cleanPagedProductsData());
    },
    [dispatch, isOffers],
  );

  const List = lists[isOffers ? ZOVProductsListTypeEnum.OFFERS : ZOVProductsListTypeEnum.DEFAULT];
  // The key resets the filters and sort order of the previous category.
  return <List key={categoryLink} shop={groceryLists} categoryLink={categoryLink} />;
}

export const ProductsListScreenConnected = withCart(
  withBaseScreen<ProductsListParams>(ProductsListScreen, {
    shouldRenderAbsoluteNoLocationStripe: false,
    topBar: storeTopBar,
  }),
);
