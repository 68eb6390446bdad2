/*
 * Loads the contact screen's module through a dynamic import inside lazyScreen.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const ContactScreen = lazyScreen(
  async () => (await import('./screens/ContactScreenWithBaseScreen')).ContactScreenWithBaseScreen,
);
