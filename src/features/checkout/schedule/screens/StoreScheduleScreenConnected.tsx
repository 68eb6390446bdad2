/*
 * Shows the shared schedule screen with the route's parameters and reports the visit twice: as a
 * cart event and as a screen event. The two stores differ here only in the origin sent with the
 * cart event.
 */
import { useEffect } from 'react';

import { CartAnalytics } from '@/analytics/events/CartAnalytics';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { getErpCode } from '@/core/models/delivery';
import type { ScheduleParams } from '@/core/navigation/shopParams';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { useAppSelector } from '@/core/state';
import { selectBasketGroup } from '@/features/checkout/cart/selectors';

import { BaseScheduleScreen } from '../components/BaseScheduleScreen';
import { useScheduleBar } from '../useScheduleBar';

/** Used by the grocery and the wine store. */
function StoreScheduleScreen(screen: ScreenProps<ScheduleParams>) {
  const { route, sendToAnalytics } = screen;
  const isWineStore = useAppSelector(selectCurrentRunning) === ZOVEcomTypeEnum.ADEGA;
  // Any store other than the wine store is reported as the grocery's app.
  const appOrigin = isWineStore ? ZOVAppProductEnum.ADEGA : ZOVAppProductEnum.ECOM;
  const storeId = useAppSelector(getErpCode);
  const baskets = useAppSelector(selectBasketGroup)?.baskets;
  useScheduleBar(screen);
  // Both events share one effect, so they are sent together and carry the same baskets. A change
  // to a dependency sends both again.
  useEffect(() => {
    CartAnalytics.openDateHour({ baskets, appOrigin });
    sendToAnalytics({ storeId, baskets, checkout_02: '1' });
  }, [sendToAnalytics, storeId, baskets, appOrigin]);
  return <BaseScheduleScreen {...route.params} />;
}

export const StoreScheduleScreenConnected = withBaseScreen(StoreScheduleScreen);
