/*
 * Wraps the screens of the till identification in lazyScreen with dynamic imports, so that
 * importing this module doesn't load the screens' own modules along with it.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const IdAvailableStoresScreenConnected = lazyScreen(
  async () => (await import('./screens/IdAvailableStoresScreenConnected')).IdAvailableStoresScreenConnected,
);
export const InformationScreenConnected = lazyScreen(
  async () => (await import('./screens/InformationScreenConnected')).InformationScreenConnected,
);
export const TutorialIdentificationScreen = lazyScreen(
  async () => (await import('./screens/TutorialIdentificationScreen')).TutorialIdentificationScreen,
);
