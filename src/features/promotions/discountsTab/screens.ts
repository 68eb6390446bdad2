/*
 * Wraps the tab's two screens in lazyScreen, each with its own dynamic import, so that importing
 * this module doesn't statically import either screen.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const GuidedPurchaseFidelityScreenConnected = lazyScreen(
  async () => (await import('./screens/GuidedPurchaseFidelityScreenConnected')).GuidedPurchaseFidelityScreenConnected,
);
export const GuidedPurchaseFidelityTutorialScreenConnected = lazyScreen(
  async () =>
    (await import('./screens/GuidedPurchaseFidelityTutorialScreenConnected'))
      .GuidedPurchaseFidelityTutorialScreenConnected,
);
