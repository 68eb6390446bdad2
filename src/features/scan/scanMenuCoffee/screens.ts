/*
 * Loads the coffee menu screen's code on demand, through a dynamic import.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const ScanAndGoMenuCoffeeScreen = lazyScreen(
  async () => (await import('./screens/ScanAndGoMenuCoffeeScreen')).ScanAndGoMenuCoffeeScreen,
);
