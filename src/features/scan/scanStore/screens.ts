/*
 * Defers the tutorial's code to a dynamic import inside the loader.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const ScanAndGoTutorialScreenConnected = lazyScreen(
  async () => (await import('./entry/ScanAndGoTutorialScreenConnected')).ScanAndGoTutorialScreenConnected,
);
