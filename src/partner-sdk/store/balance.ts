/*
 * Keeps the member's point balance in the store. A load action marks the state as busy and makes
 * the saga request the points; the success or failure action that the saga puts ends the loading.
 * Only a success or a clear replaces the numbers, so the last balance stays readable during a
 * reload and after an error.
 */
import { call, put } from 'typed-redux-saga';

import { HttpError } from '../services/client';
import { apiClient } from '../services/clients';
import { formatToThousand } from '../utils/formatToThousand';
import { watchLatest } from './watchLatest';

export const BalanceTypes = {
  LOAD_BALANCE: '@balance/LOAD_BALANCE',
  LOAD_BALANCE_SUCCESS: '@balance/LOAD_BALANCE_SUCCESS',
  LOAD_BALANCE_FAILURE: '@balance/LOAD_BALANCE_FAILURE',
  CLEAR_BALANCE: '@balance/CLEAR_BALANCE',
} as const;

interface BalanceResponse {
  readonly items?: readonly { readonly Balance?: number | string }[];
}

export const loadBalance = (memberNumber: string) =>
  ({ type: BalanceTypes.LOAD_BALANCE, payload: { memberNumber } }) as const;
export const loadBalanceSuccess = (data: BalanceResponse) =>
  ({ type: BalanceTypes.LOAD_BALANCE_SUCCESS, payload: { data } }) as const;
export const loadBalanceFailure = () => ({ type: BalanceTypes.LOAD_BALANCE_FAILURE }) as const;
export const clearBalance = () => ({ type: BalanceTypes.CLEAR_BALANCE }) as const;

type BalanceAction = ReturnType<
  typeof loadBalance | typeof loadBalanceSuccess | typeof loadBalanceFailure | typeof clearBalance
>;

const initialState = {
  balance: 0,
  /** Formatted for display; empty until it is loaded. */
  balanceFormated: '',
  loading: false,
  error: false,
};

export function balance(state = initialState, action: BalanceAction): typeof initialState {
  switch (action.type) {
    case BalanceTypes.LOAD_BALANCE:
      return { ...state, loading: true };
    case BalanceTypes.LOAD_BALANCE_SUCCESS: {
      // Missing or empty items count as 0 points, shown as "0"; the empty text is left for a
      // balance that isn't loaded.
      const points = action.payload.data.items?.[0]?.Balance ?? 0;
      // The number is cut to an integer, the text is not: 12.5 gives the balance 12 and the text
      // "12.5". Text that is no number gives NaN, which becomes 0.
      return {
        balance: Math.trunc(Number(points)) || 0,
        balanceFormated: formatToThousand(points),
        loading: false,
        error: false,
      };
    }
    case BalanceTypes.LOAD_BALANCE_FAILURE:
      return { ...state, loading: false, error: true };
    case BalanceTypes.CLEAR_BALANCE:
      return initialState;
    default:
      return state;
  }
}

const NOT_FOUND = 404;
const noAccount: BalanceResponse = { items: [] };

/**
 * A 404 becomes an empty list, which the reducer reads as 0 points. Other errors go on to
 * watchLatest, which puts the failure action.
 */
async function fetchBalance(memberNumber: string) {
  try {
    return (await apiClient.get<BalanceResponse | undefined>(`members/${memberNumber}/pointBalances`)).data;
  } catch (error) {
    // New members have no points account yet.
    if (error instanceof HttpError && error.status === NOT_FOUND) return noAccount;
    throw error;
  }
}

/**
 * An empty member number or a response without a body ends as a failure, so the last balance
 * stays.
 */
function* load({ payload }: ReturnType<typeof loadBalance>) {
  const answer = payload.memberNumber ? yield* call(fetchBalance, payload.memberNumber) : undefined;
  yield* put(answer ? loadBalanceSuccess(answer) : loadBalanceFailure());
}

export function* balanceSaga() {
  yield* watchLatest(BalanceTypes.LOAD_BALANCE, load, loadBalanceFailure);
}
