/*
 * Wraps the invitation and voucher history screens so that their modules load through dynamic
 * imports.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const MGMCreateAndShareScreenConnected = lazyScreen(
  async () => (await import('./screens/MGMCreateAndShareScreenConnected')).MGMCreateAndShareScreenConnected,
);
export const MGMVoucherHistoricScreenConnected = lazyScreen(
  async () => (await import('./screens/MGMVoucherHistoricScreenConnected')).MGMVoucherHistoricScreenConnected,
);
