/*
 * Shows the shared schedule screen for the grocery store, handing it the route's parameters as
 * props. Around it, the component sets up the bar and reports the visit to analytics with the
 * store and baskets from the state.
 */
import { useEffect } from 'react';

import { CartAnalytics } from '@/analytics/events/CartAnalytics';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import type { ScheduleParams } from '@/core/navigation/shopParams';
import { useAppSelector } from '@/core/state';
import { selectBasketGroup } from '@/features/cart/selectors';
import { getErpCode } from '@/utils/delivery';

import { BaseScheduleScreen } from '../components/BaseScheduleScreen';
import { useScheduleBar } from '../useScheduleBar';

/** The grocery store's. */
function StoreScheduleScreen(screen: ScreenProps<ScheduleParams>) {
  const { route, sendToAnalytics } = screen;
  const storeId = useAppSelector(getErpCode);
  const baskets = useAppSelector(selectBasketGroup)?.baskets;
  useScheduleBar(screen);
  // Runs on opening and again whenever the store, the baskets or the sender changes, so one visit
  // can report more than once. The baskets are undefined while there is no basket group.
  useEffect(() => {
    CartAnalytics.openDateHour({ baskets, appOrigin: ZOVAppProductEnum.ECOM });
    sendToAnalytics({ storeId, baskets, checkout_02: '1' });
  }, [sendToAnalytics, storeId, baskets]);
  return <BaseScheduleScreen {...route.params} />;
}

export const StoreScheduleScreenConnected = withBaseScreen(StoreScheduleScreen);
