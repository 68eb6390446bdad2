import { call, delay, put } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { getPaymentProcessErrorTextKey } from '@/core/enums/ZOVPaymentProcessErrors';
import { demand } from '@/core/http/demand';
import { HttpError } from '@/core/http/HttpClient';
import { select } from '@/core/state';
import { selectCurrentRunning } from '@/features/ecomCore/selectors';
import { MyOrdersService } from '@/features/myOrders/MyOrdersService';

import { prepareOrderSuccess } from './actions';
import { selectIsProcessingPayment } from './selectors';

const ordersService = new MyOrdersService();
/** A purchase may reach the orders a moment after it was made. */
const SECOND_LOOK_MS = 5000;
const SERVER_ERROR = 500;

interface RefusedOrder {
  readonly error?: string | null;
  readonly errorDetailList?: readonly { readonly error?: string | null }[] | null;
}

/** Why the back-end refused the order. */
export function refusalCodeOf(error: unknown) {
  const answer = error instanceof HttpError ? (error.response?.data as RefusedOrder | null | undefined) : undefined;
  return answer?.errorDetailList?.[0]?.error ?? answer?.error;
}

/** Whether the order was surely not placed. Without an answer, or after a breakdown, nobody knows. */
export function isRefused(error: unknown) {
  const status = error instanceof HttpError ? error.response?.status : undefined;
  const isKnownReason = getPaymentProcessErrorTextKey(refusalCodeOf(error)) !== getPaymentProcessErrorTextKey();
  return (status !== undefined && status < SERVER_ERROR) || isKnownReason;
}

function* fetchNewestOrders() {
  const running = yield* select(selectCurrentRunning);
  const { content } = yield* call([ordersService, ordersService.getMyOrders], running ?? ZOVEcomTypeEnum.STORE, 0);
  return demand(content?.content, 'orders');
}

/** Notes the orders from before: what is new after a lost answer is the order that it was about. */
export function* noteKnownOrders() {
  const orders = yield* fetchNewestOrders();
  yield* put(prepareOrderSuccess(orders.map(({ id }) => id ?? '')));
}

export function* prepareOrderSaga() {
  const orders = yield* fetchNewestOrders();
  // The order that is being placed may be among them already.
  if (yield* select(selectIsProcessingPayment)) return;
  yield* put(prepareOrderSuccess(orders.map(({ id }) => id ?? '')));
}

/** The number of the purchase whose answer was lost; nothing when none was made. */
export function* findLostPurchase() {
  const known = (yield* select(({ payment }) => payment.knownOrders)) ?? [];
  for (const pauseMs of [0, SECOND_LOOK_MS]) {
    yield* delay(pauseMs);
    const order = (yield* fetchNewestOrders()).find(({ id }) => !known.includes(id ?? ''));
    if (order) return demand(order.basketGroupBaseId ?? order.basketGroupId, 'basketGroupBaseId');
  }
  return undefined;
}
