/*
 * Shows the shared schedule screen for department stores, passing on the route's parameters
 * unchanged. It also sets up the bar and reports the visit to analytics.
 */
import { useEffect } from 'react';

import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { getErpCode } from '@/core/models/delivery';
import type { ScheduleParams } from '@/core/navigation/shopParams';
import { useAppSelector } from '@/core/state';
import { selectBasketGroup } from '@/features/checkout/cart/selectors';

import { BaseScheduleScreen } from '../components/BaseScheduleScreen';
import { useScheduleBar } from '../useScheduleBar';

function DepartmentScheduleScreen(screen: ScreenProps<ScheduleParams>) {
  const { route, sendToAnalytics } = screen;
  const storeId = useAppSelector(getErpCode);
  const baskets = useAppSelector(selectBasketGroup)?.baskets;
  useScheduleBar(screen);
  // Depends on store and baskets, so a change to either while the screen is open sends the event
  // again.
  useEffect(() => sendToAnalytics({ storeId, baskets, checkout_02: '1' }), [sendToAnalytics, storeId, baskets]);
  return <BaseScheduleScreen {...route.params} />;
}

export const DepartmentScheduleScreenConnected = withBaseScreen(DepartmentScheduleScreen);
