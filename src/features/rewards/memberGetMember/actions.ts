/*
 * Defines the actions of the invitation programme, in triples of request, success and failure. The
 * creators' return types feed one union, which lets the reducer narrow each payload by its type.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { FieldErrors } from '@/core/form/actions';

import type { PromoInfo, VoucherDay } from './MemberGetMemberService';

/**
 * These strings identify the actions across the whole store, hence the common prefix.
 */
export const ACTION_FETCH_PROMO_INFO = 'MEMBER_GET_MEMBER.FETCH_PROMO_INFO';
export const ACTION_FETCH_PROMO_INFO_SUCCESS = 'MEMBER_GET_MEMBER.FETCH_PROMO_INFO_SUCCESS';
export const ACTION_FETCH_PROMO_INFO_FAILED = 'MEMBER_GET_MEMBER.FETCH_PROMO_INFO_FAILED';
export const ACTION_VALIDATE_CODE = 'MEMBER_GET_MEMBER.VALIDATE_CODE';
export const ACTION_VALIDATE_CODE_SUCCESS = 'MEMBER_GET_MEMBER.VALIDATE_CODE_SUCCESS';
export const ACTION_VALIDATE_CODE_FAILED = 'MEMBER_GET_MEMBER.VALIDATE_CODE_FAILED';
export const ACTION_FETCH_VOUCHER_HISTORIC = 'MEMBER_GET_MEMBER.FETCH_VOUCHER_HISTORIC';
export const ACTION_FETCH_VOUCHER_HISTORIC_SUCCESS = 'MEMBER_GET_MEMBER.FETCH_VOUCHER_HISTORIC_SUCCESS';
export const ACTION_FETCH_VOUCHER_HISTORIC_FAILED = 'MEMBER_GET_MEMBER.FETCH_VOUCHER_HISTORIC_FAILED';

/**
 * The const assertion keeps the type as a literal; widened to string, it could no longer tell the
 * actions apart.
 */
export const fetchPromoInfo = () => ({ type: ACTION_FETCH_PROMO_INFO }) as const;
export const fetchPromoInfoSuccess = (info: PromoInfo) =>
  ({ type: ACTION_FETCH_PROMO_INFO_SUCCESS, payload: info }) as const;
export const fetchPromoInfoFailed = () => ({ type: ACTION_FETCH_PROMO_INFO_FAILED }) as const;

/**
 * Both callbacks are optional because validateCode sends only data, so a handler must cope with
 * their absence.
 */
interface Submission {
  readonly data: { readonly mgmCode?: string };
  /** Passed by a form that awaits the result. */
  readonly resolve?: () => void;
  readonly reject?: (errors: FieldErrors) => void;
}
/**
 * The cast gives the payload the wider type, so that handlers can read resolve and reject from it.
 */
export const validateCode = (data: Submission['data']) =>
  ({ type: ACTION_VALIDATE_CODE, payload: { data } as Submission }) as const;
/**
 * The payload's key must stay equal to the state field, since the reducer spreads the payload into
 * the state.
 */
export const validateCodeSuccess = (signUpSuccessMessage: string) =>
  ({ type: ACTION_VALIDATE_CODE_SUCCESS, payload: { signUpSuccessMessage } }) as const;
export const validateCodeFailed = () => ({ type: ACTION_VALIDATE_CODE_FAILED }) as const;

export const fetchVoucherHistoric = () => ({ type: ACTION_FETCH_VOUCHER_HISTORIC }) as const;
export const fetchVoucherHistoricSuccess = (historic: readonly VoucherDay[]) =>
  ({ type: ACTION_FETCH_VOUCHER_HISTORIC_SUCCESS, payload: { historic } }) as const;
export const fetchVoucherHistoricFailed = () => ({ type: ACTION_FETCH_VOUCHER_HISTORIC_FAILED }) as const;

/**
 * The module refers to its own type here. Such an import exists only for the type checker and
 * loads nothing at run time.
 */
export type MemberGetMemberAction = ActionsOf<typeof import('./actions')>;
