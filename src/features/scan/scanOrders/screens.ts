/*
 * Gives navigation the two purchase screens while importing their modules only when lazyScreen
 * asks for them.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const ScanAndGoOrdersScreenConnected = lazyScreen(
  async () => (await import('./screens/ScanAndGoOrdersScreenConnected')).ScanAndGoOrdersScreenConnected,
);
export const ScanAndGoPurchasedOrderDetailScreen = lazyScreen(
  async () => (await import('./screens/ScanAndGoPurchasedOrderDetailScreen')).ScanAndGoPurchasedOrderDetailScreen,
);
