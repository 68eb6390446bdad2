/*
 * Defers loading the credit card forms: lazyScreen gets a function that imports the module and
 * picks its screen.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const DepartmentCreditCardFormScreenConnect = lazyScreen(
  async () => (await import('./screens/DepartmentCreditCardFormScreenConnect')).DepartmentCreditCardFormScreenConnect,
);
export const StoreCreditCardFormScreenConnected = lazyScreen(
  async () => (await import('./screens/StoreCreditCardFormScreenConnected')).StoreCreditCardFormScreenConnected,
);
