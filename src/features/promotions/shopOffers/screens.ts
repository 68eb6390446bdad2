/*
 * Wraps each screen in lazyScreen with a dynamic import, so that loading this module doesn't load
 * the screens' own modules.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const GuidedPurchaseStoreScreenConnected = lazyScreen(
  async () => (await import('./screens/GuidedPurchaseStoreScreenConnected')).GuidedPurchaseStoreScreenConnected,
);
export const GuidedPurchaseStoreTutorialScreenConnected = lazyScreen(
  async () =>
    (await import('./screens/GuidedPurchaseStoreTutorialScreenConnected')).GuidedPurchaseStoreTutorialScreenConnected,
);
