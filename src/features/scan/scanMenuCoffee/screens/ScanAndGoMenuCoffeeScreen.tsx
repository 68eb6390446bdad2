/*
 * Shows a loader, a failure notice with a retry, or the coffee menu, depending on two slices: the
 * menu slice holds products and progress, the scan store slice availability and reason. Opening
 * the screen doesn't request the menu; only the retry does.
 */
import { useEffect } from 'react';

import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectScanStore, selectScanStoreId } from '@/features/scan/scanStore/selectors';

import { type CoffeeMenuByCategory, getMenuCoffee } from '../actions';
import { CoffeeMenu } from '../components/CoffeeMenu';

const fill = { flex: 1 };

/** The menu of the store's coffee counter. */
function ScanAndGoMenuCoffee({ sendToAnalytics }: ScreenProps) {
  const dispatch = useAppDispatch();
  const storeId = useAppSelector(selectScanStoreId);
  const { productsCoffee, isLoading } = useAppSelector(({ scanMenuCoffee }) => scanMenuCoffee);
  const { hasVirtualMenu, errorText } = useAppSelector(selectScanStore);
  // Reports the screen view, and reports it again if the store changes while it is open.
  useEffect(() => sendToAnalytics({ 'u.storeID': storeId }), [sendToAnalytics, storeId]);

  // Checked first, so that a retry shows the loader instead of the previous failure.
  if (isLoading) return <ZOVLoader color="$primaryColorV2Colors" style={fill} />;
  if (!hasVirtualMenu) return <LoadFailed reason={errorText} onRetry={() => dispatch(getMenuCoffee())} />;
  // The cast drops the empty list from the type. The saga raises `hasVirtualMenu` only for at
  // least one product, and stores the menu before that.
  return <CoffeeMenu coffeeProducts={productsCoffee as CoffeeMenuByCategory} hasVirtualMenu errorText={errorText} />;
}

export const ScanAndGoMenuCoffeeScreen = withBaseScreen(ScanAndGoMenuCoffee);
