/*
 * Delays importing the cart screen until lazyScreen asks for it.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const ScanAndGoCartScreen = lazyScreen(
  async () => (await import('./screens/ScanAndGoCartScreen')).ScanAndGoCartScreen,
);
