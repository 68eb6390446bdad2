/*
 * Gives `lazyScreen` a loader for each delivery screen, whose dynamic `import()` picks the
 * component by name, since the screen modules have no default export.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const AdegaDeliveryScreenConnected = lazyScreen(
  async () => (await import('./screens/AdegaDeliveryScreenConnected')).AdegaDeliveryScreenConnected,
);
export const DepartmentDeliveryScreenConnected = lazyScreen(
  async () => (await import('./screens/DepartmentDeliveryScreenConnected')).DepartmentDeliveryScreenConnected,
);
export const StoreDeliveryScreenConnected = lazyScreen(
  async () => (await import('./screens/StoreDeliveryScreenConnected')).StoreDeliveryScreenConnected,
);
