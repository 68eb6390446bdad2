/*
 * Loads the wine home's module through a dynamic import, by its named export.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const AdegaHomeScreenConnected = lazyScreen(
  async () => (await import('./screens/AdegaHomeScreenConnected')).AdegaHomeScreenConnected,
);
