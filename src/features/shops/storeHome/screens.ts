/*
 * Defers the import of the home screen's module until the loader is called.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const StoreHomeScreenConnected = lazyScreen(
  async () => (await import('./screens/StoreHomeScreenConnected')).StoreHomeScreenConnected,
);
