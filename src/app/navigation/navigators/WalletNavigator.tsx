/*
 * Builds the wallet stack. MyPrizesNavigator registers the same home and prize detail screens
 * without initial params, so neither screen can rely on the ones set here.
 */
import { WALLET_STACK } from '@/core/navigation/walletStack';
import { WalletPrizeDetailScreenConnected } from '@/features/rewards/prizeDetail/screens';
import {
  CashbackInfoScreenConnected,
  CashbackStatementScreen,
  WalletScreenConnected,
} from '@/features/rewards/wallet/screens';

import { withBaseNavigator } from '../withBaseNavigator';
import { titled } from './titled';

const { SCREEN } = WALLET_STACK;
/**
 * Shared by three routes. titled returns an object with only topBar, so spreading it after layout
 * keeps both.
 */
const layout = { forceSafeAreaViewInset: { bottom: 'never' } };

export const WalletNavigator = withBaseNavigator(SCREEN, 'HOME', {
  HOME: {
    component: WalletScreenConnected,
    initialParams: { layout, ...titled('wallet:screen-title') },
  },
  TRANSACTION_CASHBACK: {
    component: CashbackStatementScreen,
    initialParams: { layout, ...titled('wallet:cashback-statement:screen-title') },
  },
  WALLET_PRIZE_DETAIL: { component: WalletPrizeDetailScreenConnected },
  CASHBACK_INFO: {
    component: CashbackInfoScreenConnected,
    initialParams: { layout, ...titled('wallet:cashback:title') },
  },
});
