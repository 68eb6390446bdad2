/*
 * Wraps the two screens so that their modules are imported on demand instead of at start.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const PromotionsScreenConnected = lazyScreen(
  async () => (await import('./screens/PromotionsScreenConnected')).PromotionsScreenConnected,
);
export const WineClubWebViewScreen = lazyScreen(
  async () => (await import('./screens/WineClubWebViewScreen')).WineClubWebViewScreen,
);
