/*
 * Loads the help page named by setInformationType, stores it and then opens the help screen. The
 * page is put into the state before navigating, because the screen reads its content from there.
 * takeLatest gives up a load that is still running when another page is requested, so the newest
 * request decides what opens.
 */
import { call, put, takeLatest } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { MobilePaymentInformationService } from '@/core/appSettings/MobilePaymentInformationService';
import { FIDELITY_STACK, pushToInformation } from '@/core/navigation/fidelityStack';
import { openAndReturn } from '@/core/navigation/openAndReturn';
import { guarded } from '@/core/saga';

import {
  ACTION_SET_INFORMATION_TYPE,
  fetchJsonSuccess,
  type HelpDocument,
  type setInformationType,
} from './MobilePaymentInformationReducer';

const service = new MobilePaymentInformationService();

function* openHelp({ payload: key }: ReturnType<typeof setInformationType>) {
  // Stays undefined when the load fails: the inner guard ends just the fetch, and the code after
  // it can show the toast.
  let document: HelpDocument | undefined;
  yield* call(
    guarded(function* fetchHelp() {
      document = yield* call(() => service.getInformation<HelpDocument>(key));
    }),
  );
  if (!document) {
    ToastrService.show('error:information');
    return;
  }
  yield* put(fetchJsonSuccess(document));
  // Doesn't wait for the way back.
  void openAndReturn(FIDELITY_STACK.TAB_NAME, FIDELITY_STACK.SCREEN.INFORMATION, pushToInformation);
}

export function* mobilePaymentInformationSaga() {
  yield* takeLatest(ACTION_SET_INFORMATION_TYPE, guarded(openHelp));
}
