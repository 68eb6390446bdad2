import { WALLET_STACK } from '@/core/navigation/walletStack';

import { screenOf } from '../screenOf';
import { withBaseNavigator } from '../withBaseNavigator';
import { titled } from './titled';

const { SCREEN } = WALLET_STACK;
const layout = { forceSafeAreaViewInset: { bottom: 'never' } };

export const WalletNavigator = withBaseNavigator(SCREEN.HOME, [
  {
    name: SCREEN.HOME,
    component: screenOf('WalletScreenConnected'),
    initialParams: { layout, ...titled('wallet:screen-title') },
  },
  {
    name: SCREEN.TRANSACTION_CASHBACK,
    component: screenOf('CashbackStatementScreen'),
    initialParams: { layout, ...titled('wallet:cashback-statement:screen-title') },
  },
  { name: SCREEN.WALLET_PRIZE_DETAIL, component: screenOf('WalletPrizeDetailScreenConnected') },
  {
    name: SCREEN.CASHBACK_INFO,
    component: screenOf('CashbackInfoScreenConnected'),
    initialParams: { layout, ...titled('wallet:cashback:title') },
  },
]);
