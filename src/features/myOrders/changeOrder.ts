/*
 * Sagas that change a placed order: moving it to another slot, cancelling it at once, or asking
 * for a cancellation. Each takes the order from the action or the state, calls the service, and
 * then updates the state and fetches the order anew. They catch nothing themselves, so an error
 * from a check or a request skips all the steps after it and goes to whoever runs the saga.
 */
import { call, put } from 'typed-redux-saga';

import { ToastrService } from '@/components/popups/ToastrService';
import { ZOVOrderCancellationStatusEnum } from '@/core/enums/ZOVOrderCancellationStatusEnum';
import { pushToRescheduleAdega } from '@/core/navigation/adegaStack';
import { ECOM_STACK, jumpToEcom, pushToReschedule } from '@/core/navigation/ecomStack';
import { goBack, watchScreen } from '@/core/navigation/navigate';
import { navigateToDeepLink } from '@/core/navigation/navigateToDeepLink';
import { returnFrom } from '@/core/navigation/returnFrom';
import { select } from '@/core/state';
import type { OrderModel } from '@/models/OrderModel';
import { withEcom } from '@/utils/withEcom';

import {
  type cancelPurchase,
  cancelPurchaseSuccess,
  fetchOrder,
  type navigateToRescheduleScreen,
  requestOrderCancelationFinished,
  type reschedulePurchase,
  reschedulePurchaseSuccess,
} from './actions';
import { MyOrdersService } from './MyOrdersService';
import { selectMyOrders, selectTrackedOrder } from './selectors';

const service = new MyOrdersService();
const { REQUESTED, FAILED } = ZOVOrderCancellationStatusEnum;

/** The order as it is now, unless the customer follows another one meanwhile. */
function* refresh(orderId: string | number) {
  // With order 7 being tracked, a change to order 5 fetches nothing, so the answer can't replace
  // what the customer looks at. With none tracked, the order is fetched.
  const tracked = yield* select(selectTrackedOrder);
  if (!tracked || tracked.id === orderId) yield* put(fetchOrder({ orderId }));
}

/** The slots are chosen on a screen of the shop, which may not be open. */
const openSlotsInShop = (order: OrderModel) =>
  void returnFrom(ECOM_STACK.TAB_NAME, ECOM_STACK.SCREEN.ORDER_RESCHEDULE, () =>
    navigateToDeepLink(jumpToEcom, () => pushToReschedule({ order })),
  );

export function* openReschedule({ payload: { order } }: ReturnType<typeof navigateToRescheduleScreen>) {
  // Creating the two calls runs neither; withEcom receives one for the shop and one for the adega.
  yield* withEcom(call(openSlotsInShop, order), call(pushToRescheduleAdega, { order }));
}

export function* reschedule({ payload: { purchaseData } }: ReturnType<typeof reschedulePurchase>) {
  const { day, hour } = yield* select((state) => state.schedule);
  // Everything the request needs is checked before anything is sent.
  if (!purchaseData?.id || !day || !hour.id) throw new Error('no slot or no order');
  // Must be taken before the request: by the time the answer comes, the customer may have moved
  // on, and goBack would then close some other screen.
  const isStillShown = watchScreen();
  // The pair passes the service along as this, which a bare method reference would lose.
  yield* call([service, service.reschedulePurchase], {
    basketId: purchaseData.id,
    barrelRegionId: hour.barrelRegionId,
    freightValueId: hour.id,
    dayChosen: day,
  });
  ToastrService.show('order-tracking:reschedule-tostr:success');
  yield* put(reschedulePurchaseSuccess());
  yield* refresh(purchaseData.id);
  if (isStillShown()) yield* call(goBack);
}

export function* cancelAtOnce({ payload: { purchaseData } }: ReturnType<typeof cancelPurchase>) {
  if (!purchaseData.id) throw new Error('no order');
  // The success toast, the refresh and the success action come only once this call has returned.
  yield* call([service, service.cancelPurchase], { basketId: purchaseData.id });
  ToastrService.show('order-tracking:cancel-tostr:success');
  yield* refresh(purchaseData.id);
  yield* put(cancelPurchaseSuccess());
}

const REFUSED = 422;

export function* askForCancellation() {
  const { cancellationReasonId, trackedOrder } = yield* select(selectMyOrders);
  if (!trackedOrder?.id) throw new Error('no order');
  const answer = yield* call([service, service.requestCancellation], trackedOrder.id, { reason: cancellationReasonId });
  // A refusal comes with status 200, too.
  const isAccepted = !!answer?.code && answer.code !== REFUSED;
  // A code of 200 counts as requested; 422, a missing code or no answer at all counts as failed.
  // Only an accepted request can have changed the order, so only then is it fetched again.
  yield* put(requestOrderCancelationFinished(isAccepted ? REQUESTED : FAILED));
  if (isAccepted) yield* refresh(trackedOrder.id);
}
