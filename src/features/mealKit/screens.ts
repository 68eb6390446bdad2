/*
 * Defers importing the Cozivo home's module until lazyScreen calls the loader.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const CozivoHomeScreenConnected = lazyScreen(
  async () => (await import('./screens/CozivoHomeScreenConnected')).CozivoHomeScreenConnected,
);
