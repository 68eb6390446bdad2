/*
 * Gives the navigation the wallet's screens without importing their modules up front: each is
 * loaded by a dynamic import when lazyScreen calls its loader.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const WalletScreenConnected = lazyScreen(
  async () => (await import('./screens/WalletScreenConnected')).WalletScreenConnected,
);
export const CashbackStatementScreen = lazyScreen(
  async () => (await import('./screens/CashbackStatementScreen')).CashbackStatementScreen,
);
export const CashbackInfoScreenConnected = lazyScreen(
  async () => (await import('./screens/CashbackInfoScreenConnected')).CashbackInfoScreenConnected,
);
