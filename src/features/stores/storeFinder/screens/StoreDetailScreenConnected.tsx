/*
 * Shows the store that the slice holds as detailedStore. No store is passed to the screen itself,
 * so whoever opens it must put one into the slice first; until then the screen stays empty.
 */
import { useEffect } from 'react';

import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { useAppSelector } from '@/core/state';

import { StoreDetail } from '../locator/StoreDetail';
import { selectStores } from '../selectors';

function StoreDetailScreen({ sendToAnalytics }: ScreenProps) {
  const { detailedStore } = useAppSelector(selectStores);
  useEffect(() => sendToAnalytics(), [sendToAnalytics]);
  if (!detailedStore) return null;
  return (
    <StoreDetail store={detailedStore} subtitle="fidelity:storedetail:subtitle" hasDistance iconColor="$pinAccent" />
  );
}

export const StoreDetailScreenConnected = withBaseScreen(StoreDetailScreen, {
  topBar: { visible: true, title: { text: 'fidelity:storedetail:title' } },
  layout: { hasTabBar: false },
});
