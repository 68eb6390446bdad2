import type { Action } from 'redux';
import { call, delay, fork, put, race, take, takeEvery, takeLatest } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { ZOVPaymentPixStatusEnum } from '@/core/enums/ZOVPaymentPixStatusEnum';
import { isNotFound, isRefused } from '@/core/http/refusal';
import { requireValue } from '@/core/http/requireValue';
import { SessionEnded } from '@/core/http/SessionEnded';
import { topicUnsubscription } from '@/core/live/actions';
import { guarded } from '@/core/saga';
import { type RootState, select } from '@/core/state';

import {
  GENERATE_PIX_QR_CODE,
  type generatePixQrCode,
  generatePixQrCodeFailed,
  generatePixQrCodeSuccess,
  PIX_BUYER_VALIDATE,
  PIX_CLEAN_UP_STATE,
  PIX_CATCH_UP,
  PIX_STOMP_VALIDATE,
  PIX_VALIDATE,
  type PixAction,
  type pixBuyerValidate,
  pixBuyerValidateFailed,
  pixBuyerValidateSuccess,
  pixCatchUp,
  pixPaymentExpiration,
  pixSecretNotGenerated,
  type pixStompValidate,
  pixValidate,
  pixValidateSuccess,
} from './actions';
import { fetchPixPayment } from './fetchPixPayment';

const { PAID, QRCODE_GENERATED, CANCELED, ERROR } = ZOVPaymentPixStatusEnum;
const VALIDATED_MS = 10_000;
const NOT_VALIDATED_MS = 8000;
const NEXT_TRY_MS = 5000;
/** Requests for a code that the back-end doesn't have. */
const MOST_TRIES = 3;

const notPaid: readonly unknown[] = [QRCODE_GENERATED, ERROR];
const ended: readonly unknown[] = [PAID, CANCELED, ERROR];
const statusOf = (message: unknown) => (message as { readonly status?: unknown } | null)?.status;

/**
 * Fetches the code, with retries when there is no response or no code in it. The order is placed and its coupon spent,
 * so it may fail only if the back-end refuses or the payment has ended. A slow back-end may place the order before it has
 * a code.
 */
function* fetchCode(basketId: string | number) {
  for (let tries = 1; ; tries++) {
    try {
      const payment = yield* fetchPixPayment(basketId);
      // The back-end may drop the code of a payment that has ended.
      const hasEnded = ended.includes(payment.status);
      return { ...payment, code: hasEnded ? (payment.qrCode ?? '') : requireValue(payment.qrCode, 'qrCode') };
    } catch (error) {
      const mayBeLate = isNotFound(error) && tries < MOST_TRIES;
      if ((isRefused(error) && !mayBeLate) || error instanceof SessionEnded) throw error;
      yield* delay(NEXT_TRY_MS);
    }
  }
}

function* generatePixQrCodeSaga({ payload: { basketId } }: ReturnType<typeof generatePixQrCode>) {
  try {
    const { code, expirationDate, status } = yield* fetchCode(basketId);
    if (status === ERROR) throw new Error('the payment has failed');
    if (status === CANCELED) {
      yield* put(pixPaymentExpiration(basketId));
      return;
    }
    yield* put(generatePixQrCodeSuccess(basketId, code, expirationDate ?? ''));
    yield* put(pixValidate({ basketId, QRCodeStatus: status, isBuyerCheckup: false }));
  } catch (error) {
    yield* put(generatePixQrCodeFailed(basketId));
    yield* put(pixSecretNotGenerated(basketId));
    throw error;
  }
}

/** Whether another order still waits for its payment: its screen may be the one that the customer sees. */
const isAnotherWaiting = ({ pix }: RootState, basketId: string | number) =>
  Object.entries(pix).some(
    ([id, payment]) => id !== String(basketId) && payment && !payment.hasPaymentBeenValidated && !payment.pixOrderError,
  );

function* pixValidateSaga({ payload }: ReturnType<typeof pixValidate>) {
  const { basketId, QRCodeStatus, topicResponse, isBuyerCheckup } = payload;
  if (QRCodeStatus === PAID || topicResponse) {
    // The toast doesn't name the order, so it would confirm the wrong one.
    const isAmbiguous = yield* select((state) => isAnotherWaiting(state, basketId));
    if (!isAmbiguous) ToastrService.show('pix-payment:payment-validated', VALIDATED_MS);
    yield* put(pixValidateSuccess(basketId));
  } else if (isBuyerCheckup) {
    ToastrService.show('pix-payment:payment-not-validated', NOT_VALIDATED_MS);
  }
}

function* pixBuyerValidateSaga({ payload: { basketId } }: ReturnType<typeof pixBuyerValidate>) {
  const { status } = yield* fetchPixPayment(basketId);
  // A cancelled order can't be paid any more.
  if (status === CANCELED) yield* put(pixPaymentExpiration(basketId));
  else yield* put(pixValidate({ basketId, QRCodeStatus: status, isBuyerCheckup: true }));
  yield* put(pixBuyerValidateSuccess(basketId));
}

function* pixStompValidateSaga({ payload: { message, topic, basketId } }: ReturnType<typeof pixStompValidate>) {
  const status = statusOf(message);
  // The topic also reports that the code was made, and payments that failed.
  if (notPaid.includes(status)) return;
  if (status !== PAID) {
    // The time to pay may be over, or something happened that the message doesn't tell.
    yield* put(pixCatchUp(basketId));
    return;
  }
  yield* put(pixValidate({ basketId, topicResponse: message }));
  yield* put(topicUnsubscription({ path: topic }));
}

function* pixCatchUpSaga({ payload: { basketId, isOver } }: ReturnType<typeof pixCatchUp>) {
  for (;;) {
    try {
      const { status } = yield* fetchPixPayment(basketId);
      if (status === PAID) yield* put(pixValidate({ basketId, QRCodeStatus: status }));
      // After a failed payment the customer can try again until the time is over.
      else if (status === CANCELED || (isOver && status === ERROR)) yield* put(pixPaymentExpiration(basketId));
      // Only the back-end knows when the time is over: the phone's clock may be wrong.
      if (!isOver || ended.includes(status)) return;
    } catch (error) {
      if (!isOver) throw error;
    }
    yield* delay(NEXT_TRY_MS);
  }
}

function* watchPayment(start: ReturnType<typeof generatePixQrCode>) {
  const { basketId } = start.payload;
  const ofPayment = (type: PixAction['type']) => (action: Action) =>
    action.type === type && (action as PixAction).payload.basketId === basketId;
  yield* race([
    call(function* handleRequests() {
      yield* fork(guarded(generatePixQrCodeSaga), start);
      yield* takeLatest(ofPayment(PIX_VALIDATE), guarded(pixValidateSaga));
      yield* takeLatest(
        ofPayment(PIX_BUYER_VALIDATE),
        guarded(pixBuyerValidateSaga, () => pixBuyerValidateFailed(basketId)),
      );
      yield* takeLatest(ofPayment(PIX_STOMP_VALIDATE), guarded(pixStompValidateSaga));
      yield* takeEvery(ofPayment(PIX_CATCH_UP), guarded(pixCatchUpSaga));
    }),
    take(ofPayment(PIX_CLEAN_UP_STATE)),
  ]);
}

export function* pixSaga() {
  yield* takeEvery(GENERATE_PIX_QR_CODE, watchPayment);
}
