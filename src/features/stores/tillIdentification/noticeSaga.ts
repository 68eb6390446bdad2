import { call, put, takeLatest } from 'typed-redux-saga';

import { ZOVGlobalAlert } from '@/components/popups/ZOVGlobalAlert';
import { guarded } from '@/core/saga';

import {
  ACTION_SEND_QRCODE_FAILURE,
  ACTION_SEND_QRCODE_SUCCESS,
  ACTION_SHOW_IDENTIFIED_ALERT,
  ACTION_SHOW_QRCODE_ALERT,
  resetQrCodeAlerts,
} from './actions';

/** Over whatever is shown by then, until the customer has read it. */
const showUntilRead = (notice: 'identification-alert' | 'qrcode-alert') =>
  new Promise<void>((resolve) =>
    ZOVGlobalAlert.show({
      v4: true,
      title: `home:buttons:${notice}:title`,
      text: `home:buttons:${notice}:text`,
      onConfirmText: 'common:got-it',
      onConfirm: resolve,
    }),
  );

function* showIdentified() {
  yield* call(() => showUntilRead('identification-alert'));
  yield* put(resetQrCodeAlerts());
}

function* showUnreadableCode() {
  yield* call(() => showUntilRead('qrcode-alert'));
  yield* put(resetQrCodeAlerts());
}

/** Tells the customer what came of the code at a till. */
export function* noticeSaga() {
  yield* takeLatest([ACTION_SEND_QRCODE_SUCCESS, ACTION_SHOW_IDENTIFIED_ALERT], guarded(showIdentified));
  yield* takeLatest([ACTION_SEND_QRCODE_FAILURE, ACTION_SHOW_QRCODE_ALERT], guarded(showUnreadableCode));
}
