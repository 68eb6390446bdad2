/*
 * Pairs each payment screen of the checkout with a loader for its module and hands both to
 * lazyScreen, so no screen module is imported statically here. Each loader picks the named export
 * out of the imported module, so renaming an export in a screen file must be followed here.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const DepartmentCreditCardFormScreenConnect = lazyScreen(
  async () => (await import('./screens/DepartmentCreditCardFormScreenConnect')).DepartmentCreditCardFormScreenConnect,
);
export const DepartmentPaymentMethodSelectionScreenConnected = lazyScreen(
  async () =>
    (await import('./screens/DepartmentPaymentMethodSelectionScreenConnected'))
      .DepartmentPaymentMethodSelectionScreenConnected,
);
export const DepartmentPaymentSummaryScreen = lazyScreen(
  async () => (await import('./screens/DepartmentPaymentSummaryScreen')).DepartmentPaymentSummaryScreen,
);
export const StoreCreditCardFormScreenConnected = lazyScreen(
  async () => (await import('./screens/StoreCreditCardFormScreenConnected')).StoreCreditCardFormScreenConnected,
);
export const StorePaymentMethodSelectionScreenConnected = lazyScreen(
  async () =>
    (await import('./screens/StorePaymentMethodSelectionScreenConnected')).StorePaymentMethodSelectionScreenConnected,
);
export const StorePaymentSummaryScreen = lazyScreen(
  async () => (await import('./screens/StorePaymentSummaryScreen')).StorePaymentSummaryScreen,
);
/**
 * The same component object as the department store's: a change to that screen's options or
 * content reaches the wine store too.
 */
export const AdegaCreditCardFormScreenConnected = DepartmentCreditCardFormScreenConnect;
export const AdegaPaymentSummaryScreen = DepartmentPaymentSummaryScreen;
/**
 * Not an alias like the two above, because this screen adds the stamps modal to the shared list of
 * methods.
 */
export const AdegaPaymentMethodSelectionScreenConnected = lazyScreen(
  async () =>
    (await import('./screens/AdegaPaymentMethodSelectionScreenConnected')).AdegaPaymentMethodSelectionScreenConnected,
);
