/*
 * Exposes the address screens as lazy ones. Each module is imported inside a callback, so
 * importing these constants doesn't load the screens, and the callback picks the named export.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const AddressFormScreenConnected = lazyScreen(
  async () => (await import('./screens/AddressFormScreenConnected')).AddressFormScreenConnected,
);
export const DepartmentAddressFormScreenConnected = lazyScreen(
  async () => (await import('./screens/DepartmentAddressFormScreenConnected')).DepartmentAddressFormScreenConnected,
);
export const DepartmentMyAddressesScreenConnected = lazyScreen(
  async () => (await import('./screens/DepartmentMyAddressesScreenConnected')).DepartmentMyAddressesScreenConnected,
);
export const MyAddressesScreenConnected = lazyScreen(
  async () => (await import('./screens/MyAddressesScreenConnected')).MyAddressesScreenConnected,
);
/**
 * These are the same components as the department's, so a change to those applies here too.
 */
export const AdegaAddressFormScreenConnected = DepartmentAddressFormScreenConnected;
export const AdegaMyAddressesScreenConnected = DepartmentMyAddressesScreenConnected;
