/*
 * Defers loading the screen's module through a dynamic import inside lazyScreen.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const NotificationScreenConnected = lazyScreen(
  async () => (await import('./screens/NotificationScreenConnected')).NotificationScreenConnected,
);
