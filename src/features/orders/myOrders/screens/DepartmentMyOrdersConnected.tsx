/*
 * Shows the shared orders list in the look of the store that is currently running. Colour, icons
 * and the choice to hide the repurchase button come from that store's palette and properties, and
 * the list itself is left to BaseMyOrdersScreenConnected. One component is wrapped twice, with and
 * without the wine store's top bar, so a change to it affects both screens.
 */
import { useEffect } from 'react';

import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { adegaTopBar } from '@/components/shop/storeTopBar';
import type { FromShowcase } from '@/core/navigation/shopParams';
import { selectProvided } from '@/core/provided';
import { departmentPropsOf } from '@/core/shop/DEPARTMENT_PROPS';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { useDepartmentPalette } from '@/core/shop/useDepartmentPalette';
import { useAppSelector } from '@/core/state';

import { BaseMyOrdersScreenConnected } from '../components/BaseMyOrdersScreenConnected';

/** Orders of one of the smaller stores, in its colours. */
function DepartmentMyOrders({ route, sendToAnalytics }: ScreenProps<FromShowcase>) {
  const storeId = useAppSelector(selectProvided('erpCode'));
  const { primaryColor } = useDepartmentPalette();
  // The default icons apply only where the store's properties leave them undefined;
  // hideRedoPurchaseButton has no default and is passed on as it is.
  const {
    hideRedoPurchaseButton,
    noBoughtIconName = 'holder-cart',
    noOrderFoundIconName = 'holder-search',
  } = departmentPropsOf(useAppSelector(selectCurrentRunning));
  const showcase = route.params?.analyticsShowcaseData;
  // Reports again when the store or the showcase data changes. Without showcase data the spread
  // adds nothing.
  useEffect(() => sendToAnalytics({ storeId, ...showcase }), [sendToAnalytics, storeId, showcase]);
  return (
    <BaseMyOrdersScreenConnected
      styleProps={{ statusColor: primaryColor, buttonBackgroundColor: primaryColor, alert: { color: primaryColor } }}
      noBoughtIconName={noBoughtIconName}
      noOrderFoundIconName={noOrderFoundIconName}
      primaryColor={primaryColor}
      hideRedoPurchaseButton={hideRedoPurchaseButton}
    />
  );
}

export const DepartmentMyOrdersConnected = withBaseScreen(DepartmentMyOrders, { layout: { hasTabBar: false } });

/** The wine store's version, below its search bar. */
export const AdegaMyOrdersScreen = withBaseScreen(DepartmentMyOrders, {
  layout: { hasTabBar: false },
  topBar: adegaTopBar,
});
