/*
 * Wraps the screens of shop and go in lazyScreen, each with a loader that imports its module when
 * called, so importing this list doesn't load the screens themselves.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

/**
 * The loader picks the named export out of the module, so renaming a screen means changing its
 * entry here as well. The path stays a literal string, which the bundler needs to find the module.
 */
export const TutorialScreenConnected = lazyScreen(
  async () => (await import('./screens/TutorialScreenConnected')).TutorialScreenConnected,
);
export const AddressSelectionScreenConnected = lazyScreen(
  async () => (await import('./screens/AddressSelectionScreenConnected')).AddressSelectionScreenConnected,
);
export const ShopAndGoAddressFormScreenConnected = lazyScreen(
  async () => (await import('./screens/ShopAndGoAddressFormScreenConnected')).ShopAndGoAddressFormScreenConnected,
);
export const PhoneConfirmationScreenConnected = lazyScreen(
  async () => (await import('./screens/PhoneConfirmationScreenConnected')).PhoneConfirmationScreenConnected,
);
export const PhoneEditScreenConnected = lazyScreen(
  async () => (await import('./screens/PhoneEditScreenConnected')).PhoneEditScreenConnected,
);
export const QrCodeFinishScreenConnected = lazyScreen(
  async () => (await import('./screens/QrCodeFinishScreenConnected')).QrCodeFinishScreenConnected,
);
export const ServiceConfirmationConnected = lazyScreen(
  async () => (await import('./screens/ServiceConfirmationConnected')).ServiceConfirmationConnected,
);
export const PurchaseHistoryScreenConnected = lazyScreen(
  async () => (await import('./screens/PurchaseHistoryScreenConnected')).PurchaseHistoryScreenConnected,
);
/**
 * Takes its ticket from the route params and reads nothing from the store, unlike the history list
 * that opens it.
 */
export const PurchaseHistoryDetailsScreen = lazyScreen(
  async () => (await import('./screens/PurchaseHistoryDetailsScreen')).PurchaseHistoryDetailsScreen,
);
