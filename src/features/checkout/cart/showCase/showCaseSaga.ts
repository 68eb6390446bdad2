/*
 * Hands a basket's price regions on to the reducer only while the OMS toggle is active; a null or
 * undefined showcase is dropped, which leaves the stored regions as they were.
 */
import { put, takeLatest } from 'typed-redux-saga';

import { guarded } from '@/core/saga';
import { OMSToggleService } from '@/core/toggles/OMSToggleService';

import { UPDATE_SHOWCASE, type updateShowCase, updateShowCaseSuccess } from './actions';

function* applyShowCase({ payload }: ReturnType<typeof updateShowCase>) {
  if (payload && OMSToggleService.isActive()) yield* put(updateShowCaseSuccess(payload));
}

export function* showCaseSaga() {
  yield* takeLatest(UPDATE_SHOWCASE, guarded(applyShowCase));
}
