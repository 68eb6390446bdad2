/*
 * Declares the credit card screens without importing their modules statically. A module is loaded
 * when the function handed to `lazyScreen` is called, so the routes can refer to a screen before
 * its code is needed.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

/**
 * `import()` resolves to the whole module, hence the named export is picked from it. The path must
 * stay a literal string, because the bundler has to find it at build time.
 */
export const NURWebViewScreen = lazyScreen(
  async () => (await import('./offer/screens/NURWebViewScreen')).NURWebViewScreen,
);
export const NURPreApprovedScreen = lazyScreen(
  async () => (await import('./proposal/screens/NURPreApprovedScreen')).NURPreApprovedScreen,
);
export const HomeScreenConnected = lazyScreen(
  async () => (await import('./openBanking/home/HomeScreenConnected')).HomeScreenConnected,
);
export const InfoLoginScreenConnected = lazyScreen(
  async () => (await import('./openBanking/signIn/InfoLoginScreenConnected')).InfoLoginScreenConnected,
);
export const InvoiceScreenConnected = lazyScreen(
  async () => (await import('./openBanking/invoice/InvoiceScreenConnected')).InvoiceScreenConnected,
);
export const InvoicePaymentScreenConnected = lazyScreen(
  async () => (await import('./openBanking/invoice/InvoicePaymentScreenConnected')).InvoicePaymentScreenConnected,
);
export const AttendanceScreenConnected = lazyScreen(
  async () => (await import('./openBanking/help/AttendanceScreenConnected')).AttendanceScreenConnected,
);
export const DoubtScreenConnected = lazyScreen(
  async () => (await import('./openBanking/help/DoubtScreenConnected')).DoubtScreenConnected,
);
export const BenefitsScreenConnected = lazyScreen(
  async () => (await import('./openBanking/benefits/BenefitsScreenConnected')).BenefitsScreenConnected,
);
