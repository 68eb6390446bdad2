/*
 * Connects the grocery store's product list to its route, as a category or as the offers. It
 * reports the opening to analytics and passes the category link to the list component chosen from
 * `lists`. On leaving, it clears the data of the kind of list it showed, since that data lives in
 * the Redux store and outlasts the screen.
 */
import { useEffect } from 'react';

import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { storeTopBar } from '@/components/shop/storeTopBar';
import { ZOVProductsListTypeEnum } from '@/core/enums/ZOVProductsListTypeEnum';
import { getErpCode } from '@/core/models/delivery';
import type { ProductsListParams } from '@/core/navigation/shopParams';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { cleanData } from '@/features/catalogue/offers/actions';
import { cleanPagedProductsData } from '@/features/catalogue/search/actions';
import { withCart } from '@/features/checkout/cart/sheet/withCart';

import { lists } from './lists';
import { groceryLists } from './listShops';

/** Products of a category, or the store's offers. */
function ProductsListScreen({ route, sendToAnalytics }: ScreenProps<ProductsListParams>) {
  const dispatch = useAppDispatch();
  const { listType, categoryLink = '', openedAt = 0, analyticsShowcaseData } = route.params ?? {};
  // Just the offers are told apart here. Other list types, and a missing one, end up as the
  // default category list.
  const isOffers = listType === ZOVProductsListTypeEnum.OFFERS;
  const storeId = useAppSelector(getErpCode);

  // Uses the store known at mount; a later change of store isn't reported from here.
  useEffect(() => {
    sendToAnalytics({ storeId, ...analyticsShowcaseData });
    // Reported once, with the showcase that opened the screen.
    // oxlint-disable-next-line react/exhaustive-deps
  }, []);
  // The cleanup runs on unmount and also when `isOffers` changes. It still holds the old value
  // then, so going from the offers to a category clears the offers and not the category just
  // opened.
  useEffect(
    () => () => {
      dispatch(isOffers ? cleanData() : cleanPagedProductsData());
    },
    [dispatch, isOffers],
  );

  const List = lists[isOffers ? ZOVProductsListTypeEnum.OFFERS : ZOVProductsListTypeEnum.DEFAULT];
  // The key resets the filters and sort order: a link may open the same category again.
  return <List key={openedAt + categoryLink} shop={groceryLists} categoryLink={categoryLink} />;
}

/**
 * The base screen is wrapped first and the cart goes around the result.
 */
export const ProductsListScreenConnected = withCart(
  withBaseScreen<ProductsListParams>(ProductsListScreen, {
    shouldRenderAbsoluteNoLocationStripe: false,
    topBar: storeTopBar,
  }),
);
