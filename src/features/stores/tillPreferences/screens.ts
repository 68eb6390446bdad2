/*
 * Defers loading the screen's module through a dynamic import.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const PreferencesScreenConnected = lazyScreen(
  async () => (await import('./screens/PreferencesScreenConnected')).PreferencesScreenConnected,
);
