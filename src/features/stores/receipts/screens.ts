import { lazyScreen } from '@/components/screen/lazyScreen';

export const AvailableStoresScreenConnected = lazyScreen(
  async () => (await import('./screens/AvailableStoresScreenConnected')).AvailableStoresScreenConnected,
);
export const AvailableStoreDetailScreenConnected = lazyScreen(
  async () => (await import('./screens/AvailableStoreDetailScreenConnected')).AvailableStoreDetailScreenConnected,
);
