/*
 * Loads each saved card screen's code on demand. Every entry has its own dynamic import and picks
 * the named export from the module, so opening one screen doesn't need the code of the others.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const ScanAndGoMyCardsConnected = lazyScreen(
  async () => (await import('./screens/ScanAndGoMyCardsConnected')).ScanAndGoMyCardsConnected,
);
export const ScanAndGoCardDetailsScreenConnected = lazyScreen(
  async () => (await import('./screens/ScanAndGoCardDetailsScreenConnected')).ScanAndGoCardDetailsScreenConnected,
);
export const ScanInputSecurityCodeConnected = lazyScreen(
  async () => (await import('./screens/ScanInputSecurityCodeConnected')).ScanInputSecurityCodeConnected,
);
export const ScanAndGoCreditCardScreenConnected = lazyScreen(
  async () => (await import('./screens/ScanAndGoCreditCardScreenConnected')).ScanAndGoCreditCardScreenConnected,
);
