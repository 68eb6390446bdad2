/*
 * Builds the plain action objects that carry wallet events to the store. The prize list, a single
 * prize, the cashback resume and the voucher redeem share one pattern: a request action, a success
 * action that carries the result, and a failed action that has no payload. Screens dispatch the
 * requests and read the outcome from the wallet state, not from the action. The remaining actions
 * reset wallet state or move the redeem sheet to another step.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { ZOVVoucherRedeemStepEnum } from '@/core/enums/ZOVVoucherRedeemStepEnum';
import type { WalletPrizeList } from '@/core/models/WalletPrizeList';

import type { CashbackResume, RedeemedVoucher } from './cashback';
import type { PrizeDetail } from './WalletService';

/**
 * Redux shows an action to all reducers of a store, so these texts must differ from one another
 * and from other features' types; the WALLET prefix serves that.
 */
export const ACTION_FETCH_VOUCHER_PRIZES = 'WALLET.FETCH_VOUCHER_PRIZES';
export const ACTION_FETCH_VOUCHER_PRIZES_SUCCESS = 'WALLET.FETCH_VOUCHER_PRIZES_SUCCESS';
export const ACTION_FETCH_VOUCHER_PRIZES_FAILED = 'WALLET.FETCH_VOUCHER_PRIZES_FAILED';
export const ACTION_GO_BACK = 'WALLET.GO_BACK';
export const ACTION_CLEAR_PRIZES_HISTORY = 'WALLET.CLEAR_PRIZES_HISTORY';
export const ACTION_CLOSE_COLLAPSES = 'WALLET.CLOSE_COLLAPSES';
export const ACTION_FETCH_PRIZE = 'WALLET.FETCH_PRIZE';
export const ACTION_FETCH_PRIZE_SUCCESS = 'WALLET.FETCH_PRIZE_SUCCESS';
export const ACTION_FETCH_PRIZE_FAILED = 'WALLET.FETCH_PRIZE_FAILED';
/**
 * The text says CLEAN where the constant says CLEAR, so match on the constant instead of typing
 * the text by hand.
 */
export const ACTION_CLEAR_PRIZE = 'WALLET.CLEAN_PRIZE';
export const ACTION_FETCH_CASHBACK_RESUME = 'WALLET.FETCH_CASHBACK_RESUME';
export const ACTION_FETCH_CASHBACK_RESUME_SUCCESS = 'WALLET.FETCH_CASHBACK_RESUME_SUCCESS';
export const ACTION_FETCH_CASHBACK_RESUME_FAILED = 'WALLET.FETCH_CASHBACK_RESUME_FAILED';
export const ACTION_UPDATE_VOUCHER_REDEEM_STEEP = 'WALLET.UPDATE_VOUCHER_REDEEM_STEEP';
export const ACTION_REQUEST_VOUCHER_REDEEM = 'WALLET.REQUEST_VOUCHER_REDEEM';
export const ACTION_VOUCHER_REDEEM_SUCCESS = 'WALLET.VOUCHER_REDEEM_SUCCESS';
export const ACTION_VOUCHER_REDEEM_FAILED = 'WALLET.VOUCHER_REDEEM_FAILED';

export const fetchVoucherPrizes = () => ({ type: ACTION_FETCH_VOUCHER_PRIZES }) as const;
export const fetchVoucherPrizesSuccess = (prizes: readonly WalletPrizeList[]) =>
  ({ type: ACTION_FETCH_VOUCHER_PRIZES_SUCCESS, payload: { prizes } }) as const;
export const fetchVoucherPrizesFailed = () => ({ type: ACTION_FETCH_VOUCHER_PRIZES_FAILED }) as const;

/** Dispatched when the wallet closes. */
export const goBack = () => ({ type: ACTION_GO_BACK }) as const;
export const clearPrizesHistory = () => ({ type: ACTION_CLEAR_PRIZES_HISTORY }) as const;
/** Resets the wallet after a prize was cancelled. */
export const closeCollapses = () => ({ type: ACTION_CLOSE_COLLAPSES }) as const;

/**
 * Both parameters are strings, so the compiler accepts them swapped. The type comes first here,
 * whereas pushToWalletPrizeDetail is called with the id first.
 */
export const fetchPrize = (redeemType: string, redeemId: string) =>
  ({ type: ACTION_FETCH_PRIZE, payload: { redeemType, redeemId } }) as const;
export const fetchPrizeSuccess = (prizeDetail: PrizeDetail) =>
  ({ type: ACTION_FETCH_PRIZE_SUCCESS, payload: { prizeDetail } }) as const;
export const fetchPrizeFailed = () => ({ type: ACTION_FETCH_PRIZE_FAILED }) as const;
export const clearPrize = () => ({ type: ACTION_CLEAR_PRIZE }) as const;

export const fetchCashbackResume = () => ({ type: ACTION_FETCH_CASHBACK_RESUME }) as const;
export const fetchCashbackResumeSuccess = (cashbackResume: CashbackResume) =>
  ({ type: ACTION_FETCH_CASHBACK_RESUME_SUCCESS, payload: { cashbackResume } }) as const;
export const fetchCashbackResumeFailed = () => ({ type: ACTION_FETCH_CASHBACK_RESUME_FAILED }) as const;

/** @param nextStep null closes the sheet */
export const updateVoucherRedeemStep = (nextStep: ZOVVoucherRedeemStepEnum | null) =>
  ({ type: ACTION_UPDATE_VOUCHER_REDEEM_STEEP, payload: { nextStep } }) as const;
/** @param value in reais */
export const requestVoucherRedeem = (value: number) =>
  ({ type: ACTION_REQUEST_VOUCHER_REDEEM, payload: { value } }) as const;
/**
 * Success doesn't promise a finished voucher: its id may still be undefined while the voucher is
 * being made.
 */
export const voucherRedeemSuccess = (voucher: RedeemedVoucher) =>
  ({ type: ACTION_VOUCHER_REDEEM_SUCCESS, payload: { voucher } }) as const;
export const voucherRedeemFailed = () => ({ type: ACTION_VOUCHER_REDEEM_FAILED }) as const;

/**
 * Derived from this module's own exports, so a creator has to be exported here to take part. The
 * "as const" on the creators matters too: without it "type" would widen to string, and a switch on
 * it could no longer narrow the payload.
 */
export type WalletAction = ActionsOf<typeof import('./actions')>;
