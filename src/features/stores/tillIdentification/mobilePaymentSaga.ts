/*
 * Identifies the customer at a till and decides what the entry to this feature opens. A scanned
 * code goes to the back-end; on success the customer counts as identified for 30 seconds, and
 * either outcome leads back home. The entry opens the tutorial as long as device storage has no
 * note of it, and later the reader or, while the customer is identified, a notice.
 */
import { call, delay, put, takeLatest } from 'typed-redux-saga';

import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { pushToTutorialIdentification, replaceToHome } from '@/core/navigation/fidelityStack';
import { jumpToQrCodeReader } from '@/core/navigation/rootNavigation';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import { StorageService } from '@/core/storage/StorageService';

import {
  ACTION_MOBILE_PAYMENT_HANDLE_NAVIGATION,
  ACTION_SEND_QRCODE,
  resetIdentificationState,
  sendHideLoader,
  type sendQrCode,
  sendQrCodeFailure,
  sendQrCodeSuccess,
  showIdentifiedAlert,
} from './actions';
import { ConversationService } from './ConversationService';

const IDENTIFIED_MS = 30_000;

const service = new ConversationService();

function* identify({ payload }: ReturnType<typeof sendQrCode>) {
  const answer = yield* call(() => service.sendStoreData(payload));
  yield* put(sendHideLoader());
  // Comes before the success is put, because noticeSaga answers that action with an alert, which
  // should appear over the home screen.
  yield* call(replaceToHome);
  yield* put(sendQrCodeSuccess(answer));
  yield* delay(IDENTIFIED_MS);
  yield* put(resetIdentificationState());
}

/**
 * Handles a failure of identify. The returned action clears `loading` and `identified`, so a
 * failed code also ends an identification that was still running from an earlier one.
 */
function identificationFailed() {
  replaceToHome();
  return sendQrCodeFailure();
}

function* openIdentification() {
  const { TUTORIAL_IDENTIFICATION } = ZOVStorageEnum;
  if (!(yield* call(() => StorageService.getString(TUTORIAL_IDENTIFICATION)))) {
    // A failing device storage doesn't stop the tutorial.
    void StorageService.setString(TUTORIAL_IDENTIFICATION, TUTORIAL_IDENTIFICATION).catch(() => {});
    yield* call(pushToTutorialIdentification);
    return;
  }
  const { identified } = yield* select(({ mobilePayment }) => mobilePayment);
  if (identified) yield* put(showIdentifiedAlert());
  else yield* call(jumpToQrCodeReader);
}

export function* mobilePaymentSaga() {
  // A new code also cancels the 30 seconds of the previous one.
  yield* takeLatest(ACTION_SEND_QRCODE, guarded(identify, identificationFailed));
  yield* takeLatest(ACTION_MOBILE_PAYMENT_HANDLE_NAVIGATION, guarded(openIdentification));
}
