/*
 * Turns the outcome of a scan into an alert and clears the alert flags once the customer has
 * confirmed it. Both handlers wait for a promise that the confirm button resolves, and then put
 * resetQrCodeAlerts. The show actions lead to the same alerts, so a notice can appear without a
 * new scan.
 */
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

/** Shows an alert above any screen, and resolves when the customer closes it. */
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

/**
 * Another success or show action cancels this wait through takeLatest, and the reset is then left
 * to the newer run.
 */
function* showIdentified() {
  yield* call(() => showUntilRead('identification-alert'));
  yield* put(resetQrCodeAlerts());
}

/**
 * Also runs when the request for a readable code fails, since that ends in the same failure
 * action.
 */
function* showUnreadableCode() {
  yield* call(() => showUntilRead('qrcode-alert'));
  yield* put(resetQrCodeAlerts());
}

/** Shows the result of scanning a till's QR code. */
export function* noticeSaga() {
  yield* takeLatest([ACTION_SEND_QRCODE_SUCCESS, ACTION_SHOW_IDENTIFIED_ALERT], guarded(showIdentified));
  yield* takeLatest([ACTION_SEND_QRCODE_FAILURE, ACTION_SHOW_QRCODE_ALERT], guarded(showUnreadableCode));
}
