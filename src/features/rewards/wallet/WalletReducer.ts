/*
 * Holds what the wallet screens show: the redeemed prizes, the open prize, the cashback summary
 * and the progress of a voucher redeem. Each kind of request has its own loading flag, raised by
 * the request's action and lowered by its success or failure. Error flags share one object, so
 * they are changed through withError. Leaving the wallet resets everything except the mark of a
 * running voucher redeem.
 */
import type { ZOVVoucherRedeemStepEnum } from '@/core/enums/ZOVVoucherRedeemStepEnum';
import type { WalletPrizeList } from '@/core/models/WalletPrizeList';

import {
  ACTION_CLEAR_PRIZE,
  ACTION_CLEAR_PRIZES_HISTORY,
  ACTION_CLOSE_COLLAPSES,
  ACTION_FETCH_CASHBACK_RESUME,
  ACTION_FETCH_CASHBACK_RESUME_FAILED,
  ACTION_FETCH_CASHBACK_RESUME_SUCCESS,
  ACTION_FETCH_PRIZE,
  ACTION_FETCH_PRIZE_FAILED,
  ACTION_FETCH_PRIZE_SUCCESS,
  ACTION_FETCH_VOUCHER_PRIZES,
  ACTION_FETCH_VOUCHER_PRIZES_FAILED,
  ACTION_FETCH_VOUCHER_PRIZES_SUCCESS,
  ACTION_GO_BACK,
  ACTION_REQUEST_VOUCHER_REDEEM,
  ACTION_UPDATE_VOUCHER_REDEEM_STEEP,
  ACTION_VOUCHER_REDEEM_FAILED,
  ACTION_VOUCHER_REDEEM_SUCCESS,
  type WalletAction,
} from './actions';
import type { CashbackResume, RedeemedVoucher } from './cashback';
import type { PrizeDetail } from './WalletService';

export interface WalletState {
  readonly isFetchingVoucherPrizes: boolean;
  readonly isFetchingProductPrizes: boolean;
  readonly isFetchingCashbackResume: boolean;
  readonly isLoadingVoucherRedeem: boolean;
  /** Newest first. */
  readonly voucherPrizes: readonly WalletPrizeList[];
  readonly prizesHistory: readonly object[];
  readonly prizesHistoryError: boolean;
  /**
   * An empty object, not null, while no prize is loaded; check a field such as prizeId before
   * using it.
   */
  readonly prizeDetail: PrizeDetail;
  readonly isLoadingPrize?: boolean;
  readonly cashbackResume: CashbackResume;
  readonly errors: {
    readonly cashbackPreview: boolean;
    readonly cashbackStatementPreview: boolean;
    readonly voucherPrizes: boolean;
  };
  /** Step that the redeem's sheet shows; null while it is closed. */
  readonly voucherRedeemCurrentStep: ZOVVoucherRedeemStepEnum | null;
  /**
   * Null from the start of a redeem until it succeeds, and still null if it fails.
   */
  readonly redeemedVoucher: RedeemedVoucher | null;
}

/**
 * Declaration merging adds the slice to RootState, so the core module need not import this
 * feature.
 */
declare module '@/core/state' {
  interface RootState {
    wallet: WalletState;
  }
}

const initial: WalletState = {
  isFetchingVoucherPrizes: false,
  isFetchingProductPrizes: false,
  isFetchingCashbackResume: false,
  isLoadingVoucherRedeem: false,
  voucherPrizes: [],
  prizesHistory: [],
  prizesHistoryError: false,
  prizeDetail: {},
  cashbackResume: {},
  errors: { cashbackPreview: false, cashbackStatementPreview: false, voucherPrizes: false },
  voucherRedeemCurrentStep: null,
  redeemedVoucher: null,
};

export function WalletReducer(state = initial, action: WalletAction): WalletState {
  // Changes one flag and keeps the others: if cashbackPreview is true, withError({ voucherPrizes:
  // true }) leaves both true.
  const withError = (error: Partial<WalletState['errors']>) => ({ ...state.errors, ...error });
  switch (action.type) {
    // The current prizes stay until the response.
    case ACTION_FETCH_VOUCHER_PRIZES:
      return { ...state, isFetchingVoucherPrizes: true, errors: withError({ voucherPrizes: false }) };
    case ACTION_FETCH_VOUCHER_PRIZES_SUCCESS:
      return { ...state, voucherPrizes: action.payload.prizes, isFetchingVoucherPrizes: false };
    case ACTION_FETCH_VOUCHER_PRIZES_FAILED:
      // Drops the old list as well, so prizes from an earlier response don't stand beside the
      // error.
      return {
        ...state,
        voucherPrizes: [],
        isFetchingVoucherPrizes: false,
        errors: withError({ voucherPrizes: true }),
      };
    // A running redeem stays marked, so that it can't be sent again.
    case ACTION_CLOSE_COLLAPSES:
    case ACTION_GO_BACK:
      // Starts from the initial state, so the prizes, the open prize, errors and the sheet's step
      // are all cleared at once.
      return { ...initial, isLoadingVoucherRedeem: state.isLoadingVoucherRedeem };
    case ACTION_CLEAR_PRIZES_HISTORY:
      return { ...state, prizesHistory: [], prizesHistoryError: false };
    case ACTION_FETCH_PRIZE:
      return { ...state, isLoadingPrize: true };
    case ACTION_FETCH_PRIZE_SUCCESS:
      // Must store the object as it is: prizeRedeemSaga compares prizeDetail by identity to tell
      // whether the redeemed prize is still the open one.
      return { ...state, prizeDetail: action.payload.prizeDetail, isLoadingPrize: false };
    case ACTION_FETCH_PRIZE_FAILED:
      // Empties the detail, so that a prize opened earlier isn't shown in place of the one that
      // failed to load.
      return { ...state, prizeDetail: {}, isLoadingPrize: false };
    case ACTION_CLEAR_PRIZE:
      return { ...state, prizeDetail: {} };
    case ACTION_FETCH_CASHBACK_RESUME:
      return { ...state, isFetchingCashbackResume: true, errors: withError({ cashbackPreview: false }) };
    case ACTION_FETCH_CASHBACK_RESUME_SUCCESS:
      return {
        ...state,
        cashbackResume: action.payload.cashbackResume,
        isFetchingCashbackResume: false,
        errors: withError({ cashbackPreview: false }),
      };
    case ACTION_FETCH_CASHBACK_RESUME_FAILED:
      // Unlike the prize list, the last cashback summary is kept when a refresh fails.
      return { ...state, isFetchingCashbackResume: false, errors: withError({ cashbackPreview: true }) };
    case ACTION_UPDATE_VOUCHER_REDEEM_STEEP:
      return { ...state, voucherRedeemCurrentStep: action.payload.nextStep };
    case ACTION_REQUEST_VOUCHER_REDEEM:
      // Clears the previous voucher, so that it can't be mistaken for the result of this redeem.
      return { ...state, isLoadingVoucherRedeem: true, redeemedVoucher: null };
    case ACTION_VOUCHER_REDEEM_SUCCESS:
      return { ...state, redeemedVoucher: action.payload.voucher, isLoadingVoucherRedeem: false };
    case ACTION_VOUCHER_REDEEM_FAILED:
      // Leaves the step alone; closing the sheet or moving it on takes an action of its own.
      return { ...state, isLoadingVoucherRedeem: false };
    default:
      // Returning the same object tells subscribers that nothing has changed.
      return state;
  }
}
