/*
 * Wraps both home screens in `lazyScreen`, so that their modules are imported by a callback
 * instead of at startup.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const HomeFidelityScreenConnected = lazyScreen(
  async () => (await import('./screens/HomeFidelityScreenConnected')).HomeFidelityScreenConnected,
);
export const HomeTutorialScreen = lazyScreen(
  async () => (await import('./screens/TutorialScreenConnected')).TutorialScreenConnected,
);
