import { call, delay, put } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { HttpError } from '@/core/http/HttpClient';
import { isFinallyRefused, isNotFound, mayStillRun } from '@/core/http/refusal';
import { requireValue } from '@/core/http/requireValue';
import { SessionEnded } from '@/core/http/SessionEnded';
import { pushToPaymentMethods } from '@/core/navigation/scanAndGoStack';
import { type RootState, select } from '@/core/state';
import { marketplaceService } from '@/features/checkout/payment/services';
import { empty, fetchCart, showTimeOutDialog } from '@/features/scan/scanCart/actions';
import { currentCart } from '@/features/scan/scanCart/sagas/cartRequests';
import { replaceOrderedCart } from '@/features/scan/scanCart/sagas/replaceOrderedCart';
import { TimeoutService } from '@/features/scan/scanCart/TimeoutService';
import { selectScanMode } from '@/features/scan/scanStore/selectors';
import { notifyOutcome } from '@/platform/modal/DoubleTapGuard';
import { isRecentlySent } from '@/platform/storage/pendingOperations';

import {
  type finishPayment,
  finishPaymentFailed,
  OrderStage,
  paymentUnknown,
  setAttempt,
  setOrderStage,
} from '../actions';
import { paymentMethods } from '../paymentMethods';
import { selectScanPayment } from '../selectors';
import { handlePlacedOrder } from './conclusion';
import { CART_CHANGED, getRefusalCode, getRefusalText } from './getRefusalText';
import { buildOrder } from './orderRequest';
import { openOrderIfPlaced, loadPurchasesBefore } from './purchases';

/** A new purchase may be missing from the list for a moment. */
const RECHECK_DELAY_MS = 5000;

/** Whether the back-end has definitely refused the order. A 404 may mean that the cart has become an order. */
const isOrderRejected = (error: unknown) => isFinallyRefused(error) && !isNotFound(error);

function* showPaymentFailed(error: unknown) {
  const isUnreachable = error instanceof HttpError && !error.response;
  notifyOutcome();
  yield* put(setOrderStage(null));
  // A customer who is told that it failed would pay again.
  if (!(yield* replaceOrderedCart(error))) {
    ToastrService.show(isUnreachable ? 'error:connection' : getRefusalText(error));
  }
  // Loads the new total: the order would be refused again with the old one.
  if (getRefusalCode(error) === CART_CHANGED) yield* put(fetchCart((yield* currentCart()).basketGroupId));
  yield* put(finishPaymentFailed(error));
}

/**
 * Looks for the order in the customer's purchases after its response was lost. `reason` is undefined after a restart of
 * the app.
 */
function* findOrder(reason?: unknown) {
  try {
    const { sentAt } = yield* select(selectScanPayment);
    const isTooEarly = (!reason || mayStillRun(reason)) && isRecentlySent(sentAt);
    if (yield* openOrderIfPlaced()) return;
    yield* delay(RECHECK_DELAY_MS);
    if (yield* openOrderIfPlaced()) return;
    if (isTooEarly) yield* put(paymentUnknown());
    else yield* showPaymentFailed(reason);
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    yield* put(paymentUnknown());
  }
}

export function* recheckPayment() {
  yield* findOrder();
}

function* isCartValid() {
  const mode = yield* select(selectScanMode);
  return yield* call(TimeoutService.isValid, mode, yield* currentCart());
}

function isPaymentMethodLost(state: RootState, typed: ReturnType<typeof finishPayment>['payload']) {
  const chosen = state.scanPayment.paymentOptionCode;
  return !chosen || paymentMethods[chosen].isDataMissing(state, typed);
}

/** Pays the cart, at most once. */
export function* pay({ payload: typed }: ReturnType<typeof finishPayment>) {
  const { finishedOrder, purchasesBefore, sentOptionCodes, paymentOptionCode } = yield* select(selectScanPayment);
  if (finishedOrder.id) {
    yield* put(finishPaymentFailed());
    return;
  }
  if (yield* select((state) => isPaymentMethodLost(state, typed))) {
    yield* put(finishPaymentFailed());
    yield* call(pushToPaymentMethods);
    return;
  }
  if (!(yield* isCartValid())) {
    yield* put(empty());
    yield* put(showTimeOutDialog());
    yield* put(finishPaymentFailed());
    return;
  }
  let isSent = false;
  try {
    const method = requireValue(paymentOptionCode, 'payment');
    const order = buildOrder(yield* select((state) => state), typed);
    if (yield* openOrderIfPlaced()) return;
    yield* loadPurchasesBefore();
    yield* put(setAttempt({ sentOptionCodes: [...sentOptionCodes, method] }));
    yield* put(setOrderStage(OrderStage.SENT));
    isSent = true;
    const { content } = yield* call(() => marketplaceService.finishPayment(order));
    yield* handlePlacedOrder(requireValue(content, 'content'), method);
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    if (isSent && !isOrderRejected(error)) {
      yield* findOrder(error);
      return;
    }
    // Nothing was ordered: only an earlier payment may still arrive.
    yield* put(setAttempt({ purchasesBefore, sentOptionCodes }));
    yield* showPaymentFailed(error);
  }
}
