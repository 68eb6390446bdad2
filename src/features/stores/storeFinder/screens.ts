/*
 * Declares the store finder's screens, each with a function that imports its code, so that
 * importing this module does not pull in the screens themselves. Each function picks a named
 * export from the imported module, and the last three draw on the same one.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const FindStoreScreenConnected = lazyScreen(
  async () => (await import('./screens/FindStoreScreenConnected')).FindStoreScreenConnected,
);
export const StoreDetailScreenConnected = lazyScreen(
  async () => (await import('./screens/StoreDetailScreenConnected')).StoreDetailScreenConnected,
);
export const StoreSwitchScreenConnected = lazyScreen(
  async () => (await import('./screens/StoreSwitchScreenConnected')).StoreSwitchScreenConnected,
);
export const AdegaStoreSwitchScreenConnected = lazyScreen(
  async () => (await import('./screens/departmentSwitches')).AdegaStoreSwitchScreenConnected,
);
export const DepartamentStoreSwitch = lazyScreen(
  async () => (await import('./screens/departmentSwitches')).DepartamentStoreSwitch,
);
export const StoreSwitch = lazyScreen(async () => (await import('./screens/departmentSwitches')).StoreSwitch);
