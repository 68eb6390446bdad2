/*
 * Creates the actions of a redeem: redeemPrizeWallet asks for it, and the success or failure
 * action ends it.
 */
import type { ActionsOf } from '@/core/ActionsOf';

export const ACTION_PRIZE_REDEEM_WALLET = 'PRIZE-REDEEM.PRIZE_REDEEM_WALLET';
export const ACTION_PRIZE_REDEEM_SUCCESS = 'PRIZE-REDEEM.PRIZE_REDEEM_SUCCESS';
export const ACTION_PRIZE_REDEEM_FAILED = 'PRIZE-REDEEM.PRIZE_REDEEM_FAILED';

/** Contact data that some prizes ask the customer to confirm. */
export interface UpdatedData {
  readonly cellPhone?: string;
  readonly email?: string;
}

/** Redeems the prize in `wallet.prizeDetail`. */
export const redeemPrizeWallet = (userUpdatedData: UpdatedData = {}, quantity = 1) =>
  ({ type: ACTION_PRIZE_REDEEM_WALLET, payload: { userUpdatedData, quantity } }) as const;
export const prizeRedeemSuccess = () => ({ type: ACTION_PRIZE_REDEEM_SUCCESS }) as const;
export const prizeRedeemFailed = () => ({ type: ACTION_PRIZE_REDEEM_FAILED }) as const;

/**
 * Built from this module's own exports through a type-only import, which leaves no import at run
 * time. The creators need `as const`: without it `type` would widen to string, and the reducer's
 * switch couldn't tell the actions apart.
 */
export type PrizeRedeemAction = ActionsOf<typeof import('./actions')>;
