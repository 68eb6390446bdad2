import { MY_PRIZES_STACK } from '@/core/navigation/myPrizesStack';
import { WALLET_STACK } from '@/core/navigation/walletStack';

import { screenOf } from '../screenOf';
import { withBaseNavigator } from '../withBaseNavigator';
import { titled } from './titled';

const { SCREEN } = MY_PRIZES_STACK;

export const MyPrizesNavigator = withBaseNavigator(SCREEN.HOME, [
  { name: SCREEN.HOME, component: screenOf('MyPrizesScreenConnected') },
  { name: WALLET_STACK.SCREEN.HOME, component: screenOf('WalletScreenConnected') },
  { name: WALLET_STACK.SCREEN.WALLET_PRIZE_DETAIL, component: screenOf('WalletPrizeDetailScreenConnected') },
  { name: SCREEN.TUTORIAL, component: screenOf('MyPrizesTutorialScreenConnected') },
  {
    name: SCREEN.ORBY_PARTNERS,
    component: screenOf('OrbyPartnersScreen'),
    initialParams: titled('my-prizes:orby-partners:screen-title'),
  },
  {
    name: SCREEN.MY_PRIZES_EARN,
    component: screenOf('MyPrizesEarnScreen'),
    initialParams: titled('my-prizes:home-buttons:earn-brand'),
  },
]);
