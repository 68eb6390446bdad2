/*
 * Runs the invitation feature's side effects: loading the promotion and the voucher history,
 * validating a code for the sign-up, and opening the invitation from a deep link. Each handler
 * calls the service and puts the result into the state as a success action. Errors that a handler
 * doesn't catch reach `guarded`, which is given the matching failure action. Validation also
 * answers the form that awaits it, through `resolve` and `reject`.
 */
import { all, call, put, takeLatest } from 'typed-redux-saga';

import { ZOVMGMPathEnum } from '@/core/enums/ZOVMGMPathEnum';
import { refusalOf } from '@/core/http/refusal';
import { requireList, requireValue } from '@/core/http/requireValue';
import { SessionEnded } from '@/core/http/SessionEnded';
import { DEEP_LINK_MGM, type deepLinkMGM } from '@/core/links/actions';
import { pushToMGMCreateAndShareFromDeeplink } from '@/core/navigation/fidelityStack';
import { guarded } from '@/core/saga';
import { saveFormValues } from '@/features/account/signUp/actions';
import { withoutNulls } from '@/utils/withoutNulls';

import {
  ACTION_FETCH_PROMO_INFO,
  ACTION_FETCH_VOUCHER_HISTORIC,
  ACTION_VALIDATE_CODE,
  fetchPromoInfoFailed,
  fetchPromoInfoSuccess,
  fetchVoucherHistoricFailed,
  fetchVoucherHistoricSuccess,
  type validateCode,
  validateCodeFailed,
  validateCodeSuccess,
} from './actions';
import { MemberGetMemberService, type VoucherDay } from './MemberGetMemberService';

/**
 * One instance serves the handlers. They pass it to `call` as the context, since a bare method
 * reference would lose `this`.
 */
const service = new MemberGetMemberService();

function* handleFetchPromoInfo() {
  const info = requireValue(yield* call([service, service.getPromoInfo]), 'invitation');
  yield* put(fetchPromoInfoSuccess(withoutNulls(info)));
}

function* handleFetchVoucherHistoric() {
  // Days without a date are dropped and a null statement becomes an empty list: `{ day:
  // '2024-03-04', statement: null }` is kept with `statement: []`.
  const days = requireList(yield* call([service, service.getVoucherHistoric]), 'statements');
  // A malformed record must not hide the others.
  const sound = days.flatMap(({ day, statement }: Partial<VoucherDay>) =>
    day ? { day, statement: statement ?? [] } : [],
  );
  yield* put(fetchVoucherHistoricSuccess(sound));
}

function* handleValidateCode({ payload: { data, resolve, reject } }: ReturnType<typeof validateCode>) {
  const { mgmCode } = data;
  // The code is optional.
  if (!mgmCode) {
    // `validateCodeFailed` merely ends the validation here. Saving the empty string replaces a
    // code entered earlier, and `resolve` lets the form go on.
    yield* all([put(validateCodeFailed()), put(saveFormValues({ mgmCode: '' }))]);
    resolve?.();
    return;
  }
  try {
    const { message } = yield* call([service, service.validateCode], mgmCode);
    // Saved before `resolve`, so the code is in the sign-up state when the form continues.
    yield* all([put(validateCodeSuccess(message)), put(saveFormValues({ mgmCode }))]);
    resolve?.();
  } catch (error) {
    // The end of the session is not an error of this field, so it is passed on instead of being
    // shown below the code.
    if (error instanceof SessionEnded) throw error;
    yield* put(validateCodeFailed());
    reject?.({ mgmCode: refusalOf(error).message ?? 'sign-up:unexpected-error-mgm' });
  }
}

function* openInvitation({ payload: { detailUrl } }: ReturnType<typeof deepLinkMGM>) {
  if (detailUrl?.split('/')[0] === ZOVMGMPathEnum.SHARE) yield* call(pushToMGMCreateAndShareFromDeeplink);
}

export function* memberGetMemberSaga() {
  // `takeLatest` cancels a running handler when its action comes again, so a slow earlier response
  // can't overwrite a later one.
  yield* takeLatest(ACTION_FETCH_PROMO_INFO, guarded(handleFetchPromoInfo, fetchPromoInfoFailed));
  yield* takeLatest(ACTION_VALIDATE_CODE, guarded(handleValidateCode, validateCodeFailed));
  yield* takeLatest(DEEP_LINK_MGM, guarded(openInvitation));
  yield* takeLatest(ACTION_FETCH_VOUCHER_HISTORIC, guarded(handleFetchVoucherHistoric, fetchVoucherHistoricFailed));
}
