/*
 * Imports the module of both special screens on demand, when a loader is called, and not at
 * start-up.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const ProductSpecialScreenConnected = lazyScreen(
  async () => (await import('./screens/ProductSpecialScreenConnected')).ProductSpecialScreenConnected,
);
export const AdegaProductSpecialScreenConnected = lazyScreen(
  async () => (await import('./screens/ProductSpecialScreenConnected')).AdegaProductSpecialScreenConnected,
);
