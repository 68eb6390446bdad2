/*
 * Names the wallet's routes and holds the functions that open them. Each function reads its target
 * from WALLET_STACK, so a changed route name reaches all of them. The params are checked against
 * the interfaces by `satisfies` at compile time only.
 */
import { ZOVAppProductEnum } from '../enums/ZOVAppProductEnum';
import type { ZOVPrizeTypeEnum } from '../enums/ZOVPrizeTypeEnum';
import { addAppProductPrefixToRoutes } from './addAppProductPrefix';
import { jumpTo, navigate, reset } from './navigate';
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

export interface WalletParams {
  /** Type of the prize that has just been redeemed, whose group is opened. */
  readonly prizeType: ZOVPrizeTypeEnum | undefined;
}
export interface WalletPrizeParams {
  readonly redeemId: string;
  readonly redeemType: string;
}

export const jumpToWallet = () => jumpTo(WALLET_STACK.TAB_NAME);

/**
 * Without an argument the params are still an object, { prizeType: undefined }, which is why
 * WalletParams requires the key but admits undefined.
 */
export const pushToWallet = (prizeType?: ZOVPrizeTypeEnum) =>
  navigate(WALLET_STACK.SCREEN.HOME, { prizeType } satisfies WalletParams);
export const pushToWalletPrizeDetail = (redeemId: string, redeemType: string) =>
  navigate(WALLET_STACK.SCREEN.WALLET_PRIZE_DETAIL, { redeemId, redeemType } satisfies WalletPrizeParams);
export const pushToTransactionCashback = () => navigate(WALLET_STACK.SCREEN.TRANSACTION_CASHBACK);
/** Resets the stack to the wallet, after a prize was redeemed. */
export const resetWallet = (prizeType?: ZOVPrizeTypeEnum) =>
  reset([{ name: WALLET_STACK.SCREEN.HOME, params: { prizeType } satisfies WalletParams }]);

export const pushToCashbackInfoScreen = () => navigate(WALLET_STACK.SCREEN.CASHBACK_INFO);
/**
 * Both functions are handed over uncalled, which leaves their timing to navigateToDeepLink.
 * Calling them here would navigate at once and pass on their results instead.
 */
export const pushToCashbackInfoFromDeeplink = () => navigateToDeepLink(jumpToWallet, pushToCashbackInfoScreen);
