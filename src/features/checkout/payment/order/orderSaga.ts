import { call, delay, put } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { getPaymentProcessErrorTextKey, ZOVPaymentProcessErrors } from '@/core/enums/ZOVPaymentProcessErrors';
import { HttpError } from '@/core/http/HttpClient';
import { isRefused, mayStillRun } from '@/core/http/refusal';
import { requireValue } from '@/core/http/requireValue';
import { SessionEnded } from '@/core/http/SessionEnded';
import { resetToAdegaOrderDetail } from '@/core/navigation/adegaStack';
import { resetToCozivoOrderDetail } from '@/core/navigation/cozivoOrdersStack';
import { resetToStoreOrderDetail } from '@/core/navigation/ecomStack';
import { resetToSameHourOrderDetail } from '@/core/navigation/sameHourStack';
import { guarded } from '@/core/saga';
import { checkIsDepartment } from '@/core/shop/checkIsDepartment';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { withEcom } from '@/core/shop/withEcom';
import { select } from '@/core/state';
import { fetchPixPayment } from '@/features/checkout/pix/fetchPixPayment';
import { networkState } from '@/platform/network/network';
import { isRecentlySent } from '@/platform/storage/pendingOperations';

import {
  checkLostOrderFailed,
  COMPLETE_PAYMENT_FAILED,
  completePaymentFailed,
  completePaymentSuccess,
  fetchConcludedOrderResume,
  orderSent,
  sanitizeValuesSuccess,
  setConcludedOrderData,
} from '../actions';
import { selectIsProcessingPayment, selectPaymentState } from '../selectors';
import { legacyService, nalService } from '../services';
import { endOrder } from './closingSaga';
import {
  fetchPayments,
  findPurchase,
  isOrderRefused,
  rememberKnownOrders,
  refusalCodeOf,
  selectKnownBeforeLost,
} from './lostOrder';
import { openPixPayment, returnToStoreOfOrder } from './navigationSaga';
import { AmountChanged, buildOrderRequest } from './orderRequest';
import { removeUnfinishedOrder, saveFailedOrder, saveUnfinishedOrder } from './unfinishedOrder';

/** A purchase may take a moment to appear among the orders. */
export const SECOND_LOOK_MS = 5000;

/**
 * Whether the found order waits for a Pix payment. The selected payment doesn't tell: another phone may have ordered the
 * cart, or this one before the customer chose another payment. Fails while that is unknown: a receipt would say that
 * nothing is left to pay.
 */
function* waitsForPix(purchase: string | number | undefined) {
  const { knownOrders, sentAt } = yield* select(selectPaymentState);
  try {
    yield* fetchPixPayment(requireValue(knownOrders, 'order').cartId);
    return true;
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    const payments = yield* call(fetchPayments, purchase);
    if (payments.some(({ name }) => /pix/i.test(name ?? ''))) return true;
    // Provisional cards have no number.
    if (payments.some(({ name, number }) => name || number)) return false;
    // A slow back-end may place the order before it has a code.
    if (isRecentlySent(sentAt) || (error instanceof HttpError && !isRefused(error))) throw error;
    return false;
  }
}

/** Shows the finished purchase in place of the screens that led to it, and resets the payment. */
export function* concludePurchase() {
  yield* returnToStoreOfOrder();
  yield* withEcom(
    call(resetToStoreOrderDetail),
    call(resetToAdegaOrderDetail),
    call(resetToSameHourOrderDetail),
    call(resetToCozivoOrderDetail),
  );
  yield* put(completePaymentSuccess());
  yield* endOrder();
}

/**
 * @param id the purchase's number; undefined if only its cart tells that it was placed
 * @param paymentExpirationAtMillis undefined if the purchase was found after its response got lost
 * @param isReported whether an earlier run of the app has reported the purchase to analytics
 */
export function* finishOrder(
  id: string | number | undefined,
  paymentExpirationAtMillis?: number | null,
  isReported = false,
) {
  yield* returnToStoreOfOrder();
  const { pixAmount } = yield* select(selectPaymentState);
  const isFound = paymentExpirationAtMillis === undefined;
  // The wine store's orders don't wait for their payment.
  const isWineStore = (yield* select(selectCurrentRunning)) === ZOVEcomTypeEnum.ADEGA;
  const isWaiting = !isWineStore && (isFound ? yield* waitsForPix(id) : pixAmount !== null);
  yield* put(setConcludedOrderData({ data: { ...(id !== undefined && { id }), paymentExpirationAtMillis } }));
  if (id !== undefined) yield* put(fetchConcludedOrderResume(id, isReported));
  if (isWaiting) {
    yield* saveUnfinishedOrder(id, paymentExpirationAtMillis);
    yield* openPixPayment();
  } else yield* concludePurchase();
}

/** Shows why the order failed. The customer stays on the screen, can correct the order and send it again. */
function* showOrderRefused(error: unknown) {
  // An earlier order of this cart, which seemed to have failed, may still be placed.
  if (yield* select(selectKnownBeforeLost)) yield* saveFailedOrder();
  else yield* call(removeUnfinishedOrder);
  const code = error instanceof AmountChanged ? ZOVPaymentProcessErrors.INVALID_BASKET_VERSION : refusalCodeOf(error);
  const isUnreachable = error instanceof HttpError && !isOrderRefused(error);
  ToastrService.show(isUnreachable ? 'error:connection' : getPaymentProcessErrorTextKey(code));
  yield* put(completePaymentFailed({ isLost: isUnreachable }));
  // Updates the total: with the old one every further attempt would be refused.
  if (code === ZOVPaymentProcessErrors.INVALID_BASKET_VERSION) {
    yield* put(sanitizeValuesSuccess({ triggeredBy: COMPLETE_PAYMENT_FAILED }));
  }
}

/** Looks for the order that the cart has become, and opens it. Returns whether there is one. */
function* findLostOrder() {
  const purchase = yield* findPurchase(yield* select(selectPaymentState));
  if (purchase) yield* finishOrder(purchase.id);
  return !!purchase;
}

/** @param reason the error of the order's request; an action when the customer looks again */
export function* findLostOrderSaga(reason?: unknown) {
  const { sentAt } = yield* select(selectPaymentState);
  const isOpen = !(reason instanceof HttpError) || mayStillRun(reason);
  const isTooEarly = isOpen && isRecentlySent(sentAt);
  if (yield* findLostOrder()) return;
  yield* delay(SECOND_LOOK_MS);
  // The customer has signed out meanwhile: the next one must not see the result.
  if (!(yield* select(selectIsProcessingPayment))) return;
  if (yield* findLostOrder()) return;
  if (isTooEarly) {
    yield* put(checkLostOrderFailed());
    return;
  }
  yield* saveFailedOrder();
  ToastrService.show('error:connection');
  yield* put(completePaymentFailed({ isLost: true }));
}

/** Without a network no request leaves the phone: an order that fails then isn't lost. */
const isOnline = () =>
  networkState().then(
    ({ isConnected }) => isConnected,
    () => true,
  );

/** Places the order, and never a second one for the same cart. */
export function* completePaymentSaga() {
  const { concludedOrder, isOrderUnknown, knownOrders } = yield* select(selectPaymentState);
  const service = checkIsDepartment(yield* select(selectCurrentRunning)) ? legacyService : nalService;
  // Pressed again while an order waits for its Pix payment, or while its outcome is unknown.
  if (concludedOrder.data || isOrderUnknown) return;
  let isSent = false;
  try {
    const order = buildOrderRequest(yield* select((state) => state));
    if (knownOrders?.cartId !== order.basketId) yield* rememberKnownOrders();
    if ((yield* select(selectKnownBeforeLost)) && (yield* findLostOrder())) return;
    yield* put(orderSent());
    yield* saveUnfinishedOrder();
    isSent = yield* call(isOnline);
    const answer = yield* call(() => service.finishPayment(order));
    const { baseId, paymentExpirationAtMillis } = requireValue(answer?.content, 'content');
    // Some responses lack the time, which only Pix payments have.
    yield* finishOrder(requireValue(baseId, 'baseId'), paymentExpirationAtMillis ?? null);
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    if (isSent && !isOrderRefused(error)) yield* call(guarded(findLostOrderSaga, checkLostOrderFailed), error);
    else yield* showOrderRefused(error);
    if (!refusalCodeOf(error)) throw error;
  }
}
