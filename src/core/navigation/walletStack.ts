import { ZOVAppProductEnum } from '../enums/ZOVAppProductEnum';
import { addAppProductPrefixToRoutes } from './addAppProductPrefix';
import { jumpTo, navigate } from './navigate';
import { navigateToDeepLink } from './navigateToDeepLink';

export const WALLET_STACK = addAppProductPrefixToRoutes(ZOVAppProductEnum.FIDELITY, {
  NAME: 'wallet-stack',
  TAB_NAME: 'wallet-tab',
  SCREEN: {
    HOME: 'Carteira Digital',
    WALLET_PRIZE_DETAIL: 'Detalhe do Premio Carteira',
    TRANSACTION_CASHBACK: 'Extrato carteira digital',
    CASHBACK_INFO: 'Saiba zure',
  },
});

export const jumpToWallet = () => jumpTo(WALLET_STACK.TAB_NAME);

export const pushToCashbackInfoScreen = () => navigate(WALLET_STACK.SCREEN.CASHBACK_INFO);
export const pushToCashbackInfoFromDeeplink = () => navigateToDeepLink(jumpToWallet, pushToCashbackInfoScreen);
