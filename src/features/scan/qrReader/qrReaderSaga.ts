/*
 * Decides what a scanned text means and carries it out. `handleCode` takes web addresses first,
 * then the code awaited at the exit, and leaves the rest to `openStore`, which picks shop and go,
 * a store or a till by the code's fields. The helpers return when their work is done and throw
 * when the customer has to be told something. Either way `qrReaderEnd` finishes the reading, with
 * an alert or with null.
 */
import { call, put, race, take, takeLatest } from 'typed-redux-saga';

import { ZOVQRCodeOptions } from '@/core/enums/ZOVQRCodeOptions';
import { SessionEnded } from '@/core/http/SessionEnded';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import { OrderStage, validateQrCodePayment } from '@/features/scan/scanPayment/actions';
import { isLastOrderOver } from '@/features/scan/scanPayment/sagas/unfinishedOrder';
import { selectScanPayment } from '@/features/scan/scanPayment/selectors';
import type { StoreCode } from '@/features/scan/scanStore/actions';
import { identifyStore, StoreUnavailable } from '@/features/scan/scanStore/identifyStore';
import { selectExtensionInfo } from '@/features/scan/scanStore/selectors';
import {
  GET_STORE_INFO_FAILED,
  GET_STORE_INFO_SUCCESS,
  getStoreInfoShopAndGo,
} from '@/features/scan/shopAndGo/storeActions';
import {
  ACTION_SEND_QRCODE_FAILURE,
  ACTION_SEND_QRCODE_SUCCESS,
  sendQrCode,
  type Till,
} from '@/features/stores/tillIdentification/actions';
import { isObject } from '@/utils/isObject';
import { isURL } from '@/utils/isURL';

import { ACTION_QR_READER_START, qrReaderEnd, type qrReaderStart } from './actions';
import { alertFor, unreadable } from './alerts';
import { openPageOfCode } from './openPageOfCode';

const { STORE_ID, EXTENSION_ID, POS_ID, SHOP_GO } = ZOVQRCodeOptions;

/** Parses one of the app's own codes; some printers put single quotes into the JSON. */
function fieldsOf(text: string) {
  // Turns `{'storeId': 102}` into valid JSON. Other text throws here, which ends as an alert. A
  // list or null would pass the parser, hence the check that follows.
  const fields: unknown = JSON.parse(text.replaceAll("'", '"'));
  if (!isObject(fields) || !(STORE_ID in fields)) throw new Error('the code is none of ours');
  return fields;
}

/**
 * Both outcomes end the wait alike and neither throws, so the reader shows no alert of its own.
 */
function* identifyAtTill(till: Till) {
  yield* put(sendQrCode(till));
  // Keeps the reader busy until then, so that it doesn't read the same code again.
  yield* race([take(ACTION_SEND_QRCODE_SUCCESS), take(ACTION_SEND_QRCODE_FAILURE)]);
}

function* openShopAndGo(storeId: string | number) {
  yield* put(getStoreInfoShopAndGo({ storeId }));
  // The loser of a race is undefined, so `hasFailed` is set only if the failure came first.
  const { hasFailed } = yield* race({ hasFailed: take(GET_STORE_INFO_FAILED), isOpen: take(GET_STORE_INFO_SUCCESS) });
  // Throws to show an alert: without one the reader would read the same code again at once.
  if (hasFailed) throw new StoreUnavailable('shop-and-go:access:error');
}

/**
 * The order matters: a shop and go code also has a `storeId`, so its mark is sought first, and an
 * extension takes precedence over a till.
 */
function* openStore(text: string) {
  const fields = fieldsOf(text);
  if (text.includes(SHOP_GO)) {
    yield* openShopAndGo(fields.storeId as string | number);
  } else if (EXTENSION_ID in fields) {
    // Returning without an error still ends the reading, just without an alert.
    if (!(yield* isLastOrderOver(fields.storeId))) return;
    yield* identifyStore({ ...(fields as unknown as StoreCode), extensionId: (fields.extensionId as string) ?? 1 });
  } else if (POS_ID in fields) {
    yield* identifyAtTill({ storeId: fields.storeId, posId: fields.posId } as Till);
  } else {
    throw new Error('the code names no place in the store');
  }
}

/** Whether a paid purchase waits for this code at the exit. A message may have closed the screen that scans it. */
function* isAwaitedAtExit(text: string) {
  const { stage } = yield* select(selectScanPayment);
  // Compared as text, since a scanned code is text whatever the type of `exitHash`.
  return stage === OrderStage.EXIT_CHECK && text === String((yield* select(selectExtensionInfo))?.exitHash);
}

function* handleCode({ payload: { qrData } }: ReturnType<typeof qrReaderStart>) {
  if (isURL(qrData)) {
    yield* put(qrReaderEnd(yield* call(openPageOfCode, qrData)));
    // Stays outside the `try`: an error from opening a page goes to `guarded`, which answers with
    // the alert for unreadable codes.
    return;
  }
  try {
    if (yield* isAwaitedAtExit(qrData)) yield* put(validateQrCodePayment(qrData));
    else yield* openStore(qrData);
    yield* put(qrReaderEnd(null));
  } catch (error) {
    // The end of the session isn't a problem of the code, so it is passed on instead of being
    // shown as the reader's alert.
    if (error instanceof SessionEnded) throw error;
    yield* put(qrReaderEnd(alertFor(error)));
  }
}

export function* qrReaderSaga() {
  // A newer code cancels the handling of the one before it.
  yield* takeLatest(
    ACTION_QR_READER_START,
    guarded(handleCode, () => qrReaderEnd(unreadable)),
  );
}
