/*
 * Wraps the receipt screens in `lazyScreen`, each with its own dynamic `import()`, so that loading
 * this module doesn't load the screens.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

/**
 * `import()` resolves to the whole module, so the named export has to be picked from it.
 */
export const TaxCouponActionsScreenConnected = lazyScreen(
  async () => (await import('./screens/TaxCouponActionsScreenConnected')).TaxCouponActionsScreenConnected,
);
export const TaxCouponListScreenConnected = lazyScreen(
  async () => (await import('./screens/TaxCouponListScreenConnected')).TaxCouponListScreenConnected,
);
export const TaxCouponDetailScreenConnected = lazyScreen(
  async () => (await import('./screens/TaxCouponDetailScreenConnected')).TaxCouponDetailScreenConnected,
);
export const AvailableStoresScreenConnected = lazyScreen(
  async () => (await import('./screens/AvailableStoresScreenConnected')).AvailableStoresScreenConnected,
);
export const AvailableStoreDetailScreenConnected = lazyScreen(
  async () => (await import('./screens/AvailableStoreDetailScreenConnected')).AvailableStoreDetailScreenConnected,
);
