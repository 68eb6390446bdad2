/*
 * Declares the delivery screen, whose module is imported on demand.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const StoreDeliveryScreenConnected = lazyScreen(
  async () => (await import('./screens/StoreDeliveryScreenConnected')).StoreDeliveryScreenConnected,
);
