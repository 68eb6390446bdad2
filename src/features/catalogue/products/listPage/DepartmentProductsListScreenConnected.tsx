/*
 * Connects a department's product list to its route. The route's `listType` picks a component from
 * `lists`, which receives the department's settings in its colour and the category link. The store
 * and the showcase that led here are reported to analytics. Cart and base screen are wrapped
 * around it on export.
 */
import { useEffect, useMemo } from 'react';

import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVProductsListTypeEnum } from '@/core/enums/ZOVProductsListTypeEnum';
import { getErpCode } from '@/core/models/delivery';
import type { ProductsListParams } from '@/core/navigation/shopParams';
import { useDepartmentPalette } from '@/core/shop/useDepartmentPalette';
import { useAppSelector } from '@/core/state';
import { withCart } from '@/features/checkout/cart/sheet/withCart';

import { lists } from './lists';
import { departmentLists } from './listShops';

/** Product list of the same-hour and the meal-kit store: a category, the offers or the best sellers. */
function DepartmentProductsListScreen({ route, sendToAnalytics }: ScreenProps<ProductsListParams>) {
  // A route opened without params gets the default list with an empty link.
  const {
    listType = ZOVProductsListTypeEnum.DEFAULT,
    categoryLink = '',
    openedAt = 0,
    analyticsShowcaseData,
  } = route.params ?? {};
  const storeId = useAppSelector(getErpCode);
  const { primaryColor } = useDepartmentPalette();
  // Memoized so that the list gets the same `shop` object until the colour changes.
  const shop = useMemo(() => ({ ...departmentLists, color: primaryColor }), [primaryColor]);
  // Reports on mount and again when the store or the showcase data changes, so a change of store
  // counts as another view.
  useEffect(
    () => sendToAnalytics({ storeId, ...analyticsShowcaseData }),
    [sendToAnalytics, storeId, analyticsShowcaseData],
  );
  const List = lists[listType];
  // The key resets the filters and sort order of the previous list.
  return <List key={listType + openedAt + categoryLink} shop={shop} categoryLink={categoryLink} />;
}

export const DepartmentProductsListScreenConnected = withCart(
  withBaseScreen<ProductsListParams>(DepartmentProductsListScreen, {
    shouldRenderAbsoluteNoLocationStripe: false,
  }),
);
