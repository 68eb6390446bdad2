/*
 * Holds the state of the invitation programme: the invitation itself, the check of a code and the
 * voucher history. Each of the three has its own request, success and failure actions and its own
 * flags, so they can run at the same time without disturbing each other. A failure changes only
 * flags, so data loaded earlier stays available.
 */
import {
  ACTION_FETCH_PROMO_INFO,
  ACTION_FETCH_PROMO_INFO_FAILED,
  ACTION_FETCH_PROMO_INFO_SUCCESS,
  ACTION_FETCH_VOUCHER_HISTORIC,
  ACTION_FETCH_VOUCHER_HISTORIC_FAILED,
  ACTION_FETCH_VOUCHER_HISTORIC_SUCCESS,
  ACTION_VALIDATE_CODE,
  ACTION_VALIDATE_CODE_FAILED,
  ACTION_VALIDATE_CODE_SUCCESS,
  type MemberGetMemberAction,
} from './actions';
import type { PromoInfo, VoucherDay } from './MemberGetMemberService';

/**
 * Two fields differ from the service's answer: about is kept as aboutHtml, and value can be null.
 */
export interface MemberGetMemberState extends Omit<PromoInfo, 'about' | 'value'> {
  readonly aboutHtml: string;
  /**
   * Null until the invitation has been loaded, which tells "not known yet" from an amount of 0.
   */
  readonly value: number | null;
  readonly isLoadingPromoInfo: boolean;
  readonly errorFetchingDetail: boolean;
  readonly isValidatingCode: boolean;
  readonly signUpSuccessMessage: string;
  readonly historic: readonly VoucherDay[];
  /** Loading and error state of the voucher history. */
  readonly loading: boolean;
  readonly error: boolean;
}

/**
 * Adds the slice to the type of the whole state. The key must equal the one under which the
 * reducer is registered.
 */
declare module '@/core/state' {
  interface RootState {
    memberGetMember: MemberGetMemberState;
  }
}

const initial: MemberGetMemberState = {
  code: '',
  balance: '',
  aboutHtml: '',
  description: '',
  shareMessage: '',
  value: null,
  buttonImage: '',
  image: '',
  isLoadingPromoInfo: false,
  errorFetchingDetail: false,
  isValidatingCode: false,
  signUpSuccessMessage: '',
  historic: [],
  loading: false,
  error: false,
};

export function MemberGetMemberReducer(state = initial, action: MemberGetMemberAction): MemberGetMemberState {
  switch (action.type) {
    case ACTION_FETCH_PROMO_INFO:
      return { ...state, isLoadingPromoInfo: true, errorFetchingDetail: false };
    case ACTION_FETCH_PROMO_INFO_SUCCESS: {
      // Fields are picked one by one, so a new field of PromoInfo reaches the state only if it is
      // added here.
      const { code, balance, about, description, shareMessage, value, buttonImage, image } = action.payload;
      const info = { code, balance, aboutHtml: about, description, shareMessage, value, buttonImage, image };
      return { ...state, ...info, isLoadingPromoInfo: false, errorFetchingDetail: false };
    }
    case ACTION_FETCH_PROMO_INFO_FAILED:
      return { ...state, isLoadingPromoInfo: false, errorFetchingDetail: true };
    case ACTION_VALIDATE_CODE:
      return { ...state, isValidatingCode: true };
    case ACTION_VALIDATE_CODE_SUCCESS:
      // Works because the payload's key, signUpSuccessMessage, is also the name of the state
      // field; the history's success case relies on the same match.
      return { ...state, ...action.payload, isValidatingCode: false };
    case ACTION_VALIDATE_CODE_FAILED:
      return { ...state, isValidatingCode: false };
    case ACTION_FETCH_VOUCHER_HISTORIC:
      // An earlier error stays set during a retry and changes only with the outcome.
      return { ...state, loading: true };
    case ACTION_FETCH_VOUCHER_HISTORIC_SUCCESS:
      return { ...state, ...action.payload, loading: false, error: false };
    case ACTION_FETCH_VOUCHER_HISTORIC_FAILED:
      return { ...state, loading: false, error: true };
    default:
      // Returning the same object tells subscribers that nothing has changed.
      return state;
  }
}
