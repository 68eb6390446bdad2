/*
 * Wraps the six payment screens in lazyScreen, each with a loader that fetches the screen's module
 * through a dynamic import() and picks its named export. Importing this list therefore doesn't
 * evaluate the screens themselves. Each loader names its export, so renaming a screen means
 * changing its loader here as well.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const ScanAndGoPaymentMethodsConnected = lazyScreen(
  async () => (await import('./screens/ScanAndGoPaymentMethodsConnected')).ScanAndGoPaymentMethodsConnected,
);
export const ScanAndGoOrderSummaryScreenConnected = lazyScreen(
  async () => (await import('./screens/ScanAndGoOrderSummaryScreenConnected')).ScanAndGoOrderSummaryScreenConnected,
);
export const ScanAndGoOrderDetailScreenConnected = lazyScreen(
  async () => (await import('./screens/ScanAndGoOrderDetailScreenConnected')).ScanAndGoOrderDetailScreenConnected,
);
export const PaymentQrCodeValidationScreenConnected = lazyScreen(
  async () => (await import('./screens/PaymentQrCodeValidationScreenConnected')).PaymentQrCodeValidationScreenConnected,
);
export const ScanPixScreenConnected = lazyScreen(
  async () => (await import('./screens/ScanPixScreenConnected')).ScanPixScreenConnected,
);
export const ScanOrderErrorScreenConnected = lazyScreen(
  async () => (await import('./screens/ScanOrderErrorScreenConnected')).ScanOrderErrorScreenConnected,
);
