/*
 * Defines the actions for loading the prize preview and for refreshing only the points. Both flows
 * have a request, a success and a failure action; the preview's success carries goals and balance
 * together, the other one just the balance. The creators return constants, so that `type` stays a
 * literal by which a payload can be told.
 */
import type { ActionsOf } from '@/core/ActionsOf';

import type { PrizePreview } from './preview';

export const ACTION_FETCH_PRIZES_PREVIEW = 'PRIZE.FETCH_PRIZES_PREVIEW';
export const ACTION_FETCH_PRIZES_PREVIEW_SUCCESS = 'PRIZE.FETCH_PRIZES_PREVIEW_SUCCESS';
export const ACTION_FETCH_PRIZES_PREVIEW_FAILED = 'PRIZE.FETCH_PRIZES_PREVIEW_FAILED';
export const ACTION_UPDATE_USER_COINS = 'PRIZE.UPDATE_USER_COINS';
export const ACTION_UPDATE_USER_COINS_SUCCESS = 'PRIZE.UPDATE_USER_COINS_SUCCESS';
export const ACTION_UPDATE_USER_COINS_FAILED = 'PRIZE.UPDATE_USER_COINS_FAILED';
export const ACTION_CLEAR_HAS_FETCHED_PRIZES = 'PRIZE.CLEAR_HAS_FETCHED_PRIZES';

/** Formatted, such as "12.345"; the number 0 for a customer without an account in the partner programme. */
export type Balance = string | number;

/**
 * Travels inside the preview's success action, so a failed read of the balance can be reported
 * while the goals still arrive.
 */
export interface BalanceRead {
  readonly balance: Balance | null;
  readonly errorFetchingOrbyBalance: boolean;
}

export const fetchPrizesPreview = () => ({ type: ACTION_FETCH_PRIZES_PREVIEW }) as const;
export const fetchPrizesPreviewSuccess = (goalsInfo: PrizePreview, orbyInfo: BalanceRead) =>
  ({ type: ACTION_FETCH_PRIZES_PREVIEW_SUCCESS, payload: { goalsInfo, orbyInfo } }) as const;
export const fetchPrizesPreviewFailed = () => ({ type: ACTION_FETCH_PRIZES_PREVIEW_FAILED }) as const;

/** Fetches only the points, after some were spent. */
export const updateUserCoins = () => ({ type: ACTION_UPDATE_USER_COINS }) as const;
/**
 * Takes no null, unlike `BalanceRead`: a refresh without a balance can't be reported as a success.
 */
export const updateUserCoinsSuccess = ({ balance }: { readonly balance: Balance }) =>
  ({ type: ACTION_UPDATE_USER_COINS_SUCCESS, payload: { balance } }) as const;
export const updateUserCoinsFailed = () => ({ type: ACTION_UPDATE_USER_COINS_FAILED }) as const;

/** Makes the next fetch show skeletons again. */
export const clearHasFetchedPrizes = () => ({ type: ACTION_CLEAR_HAS_FETCHED_PRIZES }) as const;

/**
 * The module hands its own type to `ActionsOf`, so a creator has to be exported to be seen there.
 * The import exists only in the types and makes no cycle at run time.
 */
export type PrizeAction = ActionsOf<typeof import('./actions')>;
