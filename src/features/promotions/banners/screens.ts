/*
 * Gives lazyScreen a dynamic import, which keeps the screen's module separate.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const LatestNewsScreenConnected = lazyScreen(
  async () => (await import('./screens/LatestNewsScreenConnected')).LatestNewsScreenConnected,
);
