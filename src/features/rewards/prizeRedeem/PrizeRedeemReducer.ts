/*
 * Keeps one flag that tells whether a redeem is running, raised by the request and lowered by its
 * success or failure.
 */
import {
  ACTION_PRIZE_REDEEM_FAILED,
  ACTION_PRIZE_REDEEM_SUCCESS,
  ACTION_PRIZE_REDEEM_WALLET,
  type PrizeRedeemAction,
} from './actions';

interface PrizeRedeemState {
  readonly isRedeemingPrize: boolean;
}

/**
 * Adds the slice to the app-wide state type, so selectors can read it typed.
 */
declare module '@/core/state' {
  interface RootState {
    prizeRedeem: PrizeRedeemState;
  }
}

const initial: PrizeRedeemState = { isRedeemingPrize: false };

export function PrizeRedeemReducer(state = initial, action: PrizeRedeemAction): PrizeRedeemState {
  switch (action.type) {
    case ACTION_PRIZE_REDEEM_WALLET:
      return { isRedeemingPrize: true };
    // Each redeem has to end in one of these two actions, since nothing else here lowers the flag.
    case ACTION_PRIZE_REDEEM_SUCCESS:
    case ACTION_PRIZE_REDEEM_FAILED:
      return { isRedeemingPrize: false };
    default:
      return state;
  }
}
