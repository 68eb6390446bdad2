/*
 * Wraps the screens before payment in lazyScreen, whose callbacks import a screen's module when
 * called and pick its named export, so importing this module loads none of them.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const OrderTypeSelectionConnected = lazyScreen(
  async () => (await import('./OrderTypeSelectionConnected')).OrderTypeSelectionConnected,
);
export const BagSelectionScreenConnected = lazyScreen(
  async () => (await import('./BagSelectionScreenConnected')).BagSelectionScreenConnected,
);
export const AlcoholicQrCodeValidationScreenConnected = lazyScreen(
  async () => (await import('./AlcoholicQrCodeValidationScreenConnected')).AlcoholicQrCodeValidationScreenConnected,
);
