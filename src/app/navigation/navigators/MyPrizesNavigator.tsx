/*
 * Builds the prizes stack, which opens on HOME, and adds two wallet screens to it under the wallet
 * stack's own route names. A prize or the wallet can thus open on top of this stack, and going
 * back returns here.
 */
import { MY_PRIZES_STACK } from '@/core/navigation/myPrizesStack';
import { WALLET_STACK } from '@/core/navigation/walletStack';
import {
  MyPrizesEarnScreen,
  MyPrizesScreenConnected,
  MyPrizesTutorialScreenConnected,
  OrbyPartnersScreen,
} from '@/features/rewards/prize/screens';
import { WalletPrizeDetailScreenConnected } from '@/features/rewards/prizeDetail/screens';
import { WalletScreenConnected } from '@/features/rewards/wallet/screens';

import { withBaseNavigator } from '../withBaseNavigator';
import { titled } from './titled';

const { SCREEN } = MY_PRIZES_STACK;

/**
 * Keys of the first map are looked up in SCREEN to get route names. Keys of the second are route
 * names already, hence the computed WALLET_STACK ones.
 */
export const MyPrizesNavigator = withBaseNavigator(
  SCREEN,
  'HOME',
  {
    HOME: { component: MyPrizesScreenConnected },
    TUTORIAL: { component: MyPrizesTutorialScreenConnected },
    ORBY_PARTNERS: {
      component: OrbyPartnersScreen,
      initialParams: titled('my-prizes:orby-partners:screen-title'),
    },
    MY_PRIZES_EARN: {
      component: MyPrizesEarnScreen,
      initialParams: titled('my-prizes:home-buttons:earn-brand'),
    },
  },
  {
    [WALLET_STACK.SCREEN.HOME]: { component: WalletScreenConnected },
    [WALLET_STACK.SCREEN.WALLET_PRIZE_DETAIL]: { component: WalletPrizeDetailScreenConnected },
  },
);
