import { call, put } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { ZOVOrderCancellationStatusEnum } from '@/core/enums/ZOVOrderCancellationStatusEnum';
import { mayStillRun } from '@/core/http/refusal';
import { SessionEnded } from '@/core/http/SessionEnded';
import type { OrderModel } from '@/core/models/OrderModel';
import { pushToRescheduleAdega } from '@/core/navigation/adegaStack';
import { ECOM_STACK, jumpToEcom, pushToReschedule } from '@/core/navigation/ecomStack';
import { goBack, watchScreen } from '@/core/navigation/navigate';
import { navigateToDeepLink } from '@/core/navigation/navigateToDeepLink';
import { openAndReturn } from '@/core/navigation/openAndReturn';
import { withEcom } from '@/core/shop/withEcom';
import { select } from '@/core/state';
import { plannedDay } from '@/utils/dates';
import { delay } from '@/utils/delay';

import {
  type cancelPurchase,
  cancelPurchaseSuccess,
  fetchOrder,
  type Id,
  type navigateToRescheduleScreen,
  requestOrderCancelationFinished,
  type reschedulePurchase,
  reschedulePurchaseSuccess,
} from './actions';
import { MyOrdersService, type RawOrder, statusCodeOf } from './MyOrdersService';
import { selectMyOrders, selectTrackedOrder } from './selectors';

const service = new MyOrdersService();
const { REQUESTED, FAILED } = ZOVOrderCancellationStatusEnum;

/** Reloads the order, unless the customer has opened another one meanwhile. */
function* reloadOrder(orderId: Id) {
  const tracked = yield* select(selectTrackedOrder);
  if (!tracked || tracked.id === orderId) yield* put(fetchOrder({ orderId }));
}

/**
 * Sends a change. If the request fails, checks the order: the response may have been lost after the change was made.
 */
async function sendChange(orderId: Id, send: () => Promise<unknown>, isMade: (order: RawOrder) => boolean) {
  try {
    await send();
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    const order = await service.getOrder(orderId).catch(() => undefined);
    if (!order?.content || !isMade(order.content)) throw error;
  }
}

/** Reloads the order after a failure too, since the known state may be outdated. */
function* applyChange(...[orderId, ...rest]: Parameters<typeof sendChange>) {
  try {
    yield* call(sendChange, orderId, ...rest);
  } catch (error) {
    if (!(error instanceof SessionEnded)) yield* reloadOrder(orderId);
    throw error;
  }
}

/** The slot screen belongs to the shop, which may not be open yet. */
const openSlotsInShop = (order: OrderModel) =>
  void openAndReturn(ECOM_STACK.TAB_NAME, ECOM_STACK.SCREEN.ORDER_RESCHEDULE, () =>
    navigateToDeepLink(jumpToEcom, () => pushToReschedule({ order })),
  );

export function* openReschedule({ payload: { order } }: ReturnType<typeof navigateToRescheduleScreen>) {
  yield* withEcom(call(openSlotsInShop, order), call(pushToRescheduleAdega, { order }));
}

export function* reschedule({ payload: { purchaseData, day, hour } }: ReturnType<typeof reschedulePurchase>) {
  if (!purchaseData?.id || !day || !hour.id) throw new Error('no slot or no order');
  const isStillShown = watchScreen();
  const { id: basketId } = purchaseData;
  const slot = { barrelRegionId: hour.barrelRegionId, freightValueId: hour.id, dayChosen: day };
  const isRescheduled = ({ needReschedule, deliveryList }: RawOrder) =>
    !needReschedule &&
    plannedDay(deliveryList?.[0]?.dayChoosed) === plannedDay(day) &&
    deliveryList?.[0]?.ini === hour.ini;
  yield* applyChange(basketId, () => service.reschedulePurchase({ basketId, ...slot }), isRescheduled);
  ToastrService.show('order-tracking:reschedule-tostr:success');
  yield* put(reschedulePurchaseSuccess());
  yield* reloadOrder(basketId);
  if (isStillShown()) yield* call(goBack);
}

export function* cancelImmediately({ payload: { purchaseData } }: ReturnType<typeof cancelPurchase>) {
  const { id: basketId } = purchaseData;
  if (!basketId) throw new Error('no order');
  const isCancelled = (order: RawOrder) => ['CAN', 'CANM'].includes(statusCodeOf(order) ?? '');
  yield* applyChange(basketId, () => service.cancelPurchase({ basketId }), isCancelled);
  ToastrService.show('order-tracking:cancel-tostr:success');
  yield* reloadOrder(basketId);
  yield* put(cancelPurchaseSuccess());
}

const REFUSED = 422;
/** Time that a request without a response gets to arrive. */
const ARRIVAL_MS = 5000;

const isCancellationRequested = async (orderId: Id) =>
  (await service.getOrder(orderId)).content?.statusCancel?.status === REQUESTED;

/** Resolves to whether the back-end has accepted this request or an earlier one. */
async function requestCancellation(orderId: Id, reason: string | null) {
  try {
    const answer = await service.requestCancellation(orderId, { reason });
    // Refusals also arrive with HTTP status 200.
    if (answer?.code && answer.code !== REFUSED) return true;
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    if (mayStillRun(error)) {
      if (await isCancellationRequested(orderId).catch(() => false)) return true;
      await delay(ARRIVAL_MS);
    }
  }
  // The back-end refuses a second request while the first one, whose response was lost, cancels the order.
  return isCancellationRequested(orderId);
}

export function* submitCancellationRequest() {
  const { cancellationReasonId, trackedOrder } = yield* select(selectMyOrders);
  if (!trackedOrder?.id) throw new Error('no order');
  const isAccepted = yield* call(requestCancellation, trackedOrder.id, cancellationReasonId);
  yield* put(requestOrderCancelationFinished(isAccepted ? REQUESTED : FAILED));
  if (isAccepted) yield* reloadOrder(trackedOrder.id);
}
