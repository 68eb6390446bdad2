/*
 * Registers the saved-card screens through `lazyScreen`, so that a screen's module is imported
 * when its loader is called and not along with this one.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const CardDetailsScreenConnected = lazyScreen(
  async () => (await import('./screens/CardDetailsScreenConnected')).CardDetailsScreenConnected,
);
export const MyCardsScreenConnected = lazyScreen(
  async () => (await import('./screens/MyCardsScreenConnected')).MyCardsScreenConnected,
);
export const SaveCardCreditCardScreenConnected = lazyScreen(
  async () => (await import('./screens/SaveCardCreditCardScreenConnected')).SaveCardCreditCardScreenConnected,
);
