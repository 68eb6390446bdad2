/*
 * Shows the store held in `taxCoupon.detailedStore`. The list of stores must put it there before
 * it navigates here, because the route carries no store.
 */
import { useEffect } from 'react';

import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { useAppSelector } from '@/core/state';
import { StoreDetail } from '@/features/stores/storeFinder/locator/StoreDetail';

function AvailableStoreDetailScreen({ sendToAnalytics }: ScreenProps) {
  const store = useAppSelector((state) => state.taxCoupon.detailedStore);
  useEffect(() => sendToAnalytics(), [sendToAnalytics]);
  // Without a selected store, `store &&` passes on the empty value and no details are rendered.
  return store && <StoreDetail store={store} subtitle="fidelity:available-store:subtitle" iconColor="$primaryColor" />;
}

export const AvailableStoreDetailScreenConnected = withBaseScreen(AvailableStoreDetailScreen, {
  topBar: { visible: true, title: { text: 'fidelity:available-store:title' } },
  layout: { hasTabBar: false },
});
