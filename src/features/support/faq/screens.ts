/*
 * Loads the questions screen through a dynamic import inside lazyScreen.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const FAQScreenConnected = lazyScreen(
  async () => (await import('./screens/FAQScreenConnected')).FAQScreenConnected,
);
