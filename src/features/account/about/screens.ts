/*
 * Wraps the about screens in lazyScreen, with each import inside a callback so that it runs only
 * when the callback is called. A static import of the same modules here would undo that. The legal
 * screens share one module, which is evaluated once and then reused.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const AboutScreen = lazyScreen(async () => (await import('./screens/AboutScreen')).AboutScreen);
export const UserTermsScreenConnected = lazyScreen(
  async () => (await import('./screens/legalScreens')).UserTermsScreenConnected,
);
export const ProgramRegulationScreenConnected = lazyScreen(
  async () => (await import('./screens/legalScreens')).ProgramRegulationScreenConnected,
);
export const PrivacyPoliticsScreenConnected = lazyScreen(
  async () => (await import('./screens/legalScreens')).PrivacyPoliticsScreenConnected,
);
export const ScanAndGoRegulationScreenConnected = lazyScreen(
  async () => (await import('./screens/legalScreens')).ScanAndGoRegulationScreenConnected,
);
export const VirtualMenuRegulationScreenConnected = lazyScreen(
  async () => (await import('./screens/legalScreens')).VirtualMenuRegulationScreenConnected,
);
