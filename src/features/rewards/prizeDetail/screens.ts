/*
 * Wraps the prize's page in a dynamic import, so its module is loaded separately.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const WalletPrizeDetailScreenConnected = lazyScreen(
  async () => (await import('./screens/WalletPrizeDetailScreenConnected')).WalletPrizeDetailScreenConnected,
);
