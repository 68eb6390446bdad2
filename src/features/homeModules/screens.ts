/*
 * Defers importing the home screen's module until lazyScreen calls the loader.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const HomeFidelityScreenConnected = lazyScreen(
  async () => (await import('./screens/HomeFidelityScreenConnected')).HomeFidelityScreenConnected,
);
