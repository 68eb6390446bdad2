/*
 * Lets navigation refer to the order screens without importing their modules up front. Each entry
 * hands lazyScreen a function that imports one module and picks the named screen from it.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const DepartmentMyOrdersConnected = lazyScreen(
  async () => (await import('./screens/DepartmentMyOrdersConnected')).DepartmentMyOrdersConnected,
);
export const DepartmentOrderTrackingScreenConnected = lazyScreen(
  async () => (await import('./screens/DepartmentOrderTrackingScreenConnected')).DepartmentOrderTrackingScreenConnected,
);
export const StoreMyOrdersScreenConnected = lazyScreen(
  async () => (await import('./screens/StoreMyOrdersScreenConnected')).StoreMyOrdersScreenConnected,
);
export const StoreOrderTrackingScreenConnected = lazyScreen(
  async () => (await import('./screens/StoreOrderTrackingScreenConnected')).StoreOrderTrackingScreenConnected,
);
/**
 * Shares its module with DepartmentMyOrdersConnected, so after either has loaded, the other needs
 * no second download.
 */
export const AdegaMyOrdersScreen = lazyScreen(
  async () => (await import('./screens/DepartmentMyOrdersConnected')).AdegaMyOrdersScreen,
);
export const AdegaOrderTrackingScreen = lazyScreen(
  async () => (await import('./screens/DepartmentOrderTrackingScreenConnected')).AdegaOrderTrackingScreen,
);
