/*
 * Defers loading of the offers screen's module until lazyScreen calls the loader.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const GuidedPurchaseFidelityScreenConnected = lazyScreen(
  async () => (await import('./screens/GuidedPurchaseFidelityScreenConnected')).GuidedPurchaseFidelityScreenConnected,
);
