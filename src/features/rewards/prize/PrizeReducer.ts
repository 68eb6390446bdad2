/*
 * Keeps the state of the prize area: the preview of goals, the points balance and the membership
 * details that come with them. A fetch of the preview fills most fields at once, while the balance
 * can also be updated on its own. Failures only set flags and keep the data already loaded, so the
 * screens can go on showing it.
 */
import {
  ACTION_CLEAR_HAS_FETCHED_PRIZES,
  ACTION_FETCH_PRIZES_PREVIEW,
  ACTION_FETCH_PRIZES_PREVIEW_FAILED,
  ACTION_FETCH_PRIZES_PREVIEW_SUCCESS,
  ACTION_UPDATE_USER_COINS_FAILED,
  ACTION_UPDATE_USER_COINS_SUCCESS,
  type Balance,
  type PrizeAction,
} from './actions';
import { missingToNextGoal, type OrbyCreditsRule, type PrizePreview } from './preview';

export interface PrizeState {
  /** Empty before the first response. */
  readonly prizesPreview: Partial<PrizePreview> & { readonly howMuchNextGoal?: number };
  readonly loadingPrizesPreview: boolean;
  readonly balance: Balance | null;
  readonly errorFetchingPreview: boolean;
  /**
   * Separate from `errorFetchingPreview`, because a preview can succeed while its balance could
   * not be fetched.
   */
  readonly errorFetchingOrbyBalance: boolean;
  /** Whether the customer is an active member of the partner programme. */
  readonly userParticipate: boolean;
  /**
   * Both amounts are zero until a response brings a rule, so check for zero before dividing by
   * them.
   */
  readonly orbyCreditsRule: OrbyCreditsRule;
  /** Code for paying with points at the till. */
  readonly pinCode: string | null;
  readonly hasFetchedPrizesPreview: boolean;
}

declare module '@/core/state' {
  // Adds the slice to the app's state type by declaration merging. This affects types only; the
  // reducer has to be registered under the same key, `prize`.
  interface RootState {
    prize: PrizeState;
  }
}

const initial: PrizeState = {
  prizesPreview: {},
  loadingPrizesPreview: false,
  balance: null,
  errorFetchingPreview: false,
  errorFetchingOrbyBalance: false,
  userParticipate: false,
  orbyCreditsRule: { moneyAmount: 0, orby: 0 },
  pinCode: null,
  hasFetchedPrizesPreview: false,
};

export function PrizeReducer(state = initial, action: PrizeAction): PrizeState {
  switch (action.type) {
    case ACTION_FETCH_PRIZES_PREVIEW:
      // Only the first fetch counts as loading. Once `hasFetchedPrizesPreview` is true, a refetch
      // runs with the old preview in view.
      return { ...state, loadingPrizesPreview: !state.hasFetchedPrizesPreview, errorFetchingPreview: false };
    case ACTION_FETCH_PRIZES_PREVIEW_SUCCESS: {
      // Missing parts are treated differently. A missing balance keeps the last one, so a balance
      // of 700 survives a response that only reports an error, whereas a missing `pinCode` becomes
      // null and a missing status makes the customer inactive.
      const { goalsInfo, orbyInfo } = action.payload;
      return {
        ...state,
        prizesPreview: { ...goalsInfo, howMuchNextGoal: missingToNextGoal(goalsInfo) },
        loadingPrizesPreview: false,
        hasFetchedPrizesPreview: true,
        balance: orbyInfo.balance ?? state.balance,
        errorFetchingOrbyBalance: orbyInfo.errorFetchingOrbyBalance,
        userParticipate: !!goalsInfo.orbyStatus?.isActive,
        // A response without a rule keeps the last one.
        orbyCreditsRule: goalsInfo.orbyCreditsRule ?? state.orbyCreditsRule,
        pinCode: goalsInfo.orbySecurityCode?.pinCode ?? null,
      };
    }
    case ACTION_FETCH_PRIZES_PREVIEW_FAILED:
      // Leaves `hasFetchedPrizesPreview` as it was: after a failed first fetch the next one shows
      // loading again.
      return { ...state, loadingPrizesPreview: false, errorFetchingPreview: true };
    case ACTION_UPDATE_USER_COINS_SUCCESS:
      return { ...state, balance: action.payload.balance, errorFetchingOrbyBalance: false };
    case ACTION_UPDATE_USER_COINS_FAILED:
      return { ...state, errorFetchingOrbyBalance: true };
    case ACTION_CLEAR_HAS_FETCHED_PRIZES:
      // Keeps the preview and the balance; it only makes the next fetch count as loading.
      return { ...state, hasFetchedPrizesPreview: false };
    default:
      return state;
  }
}
