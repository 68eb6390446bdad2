import { call, delay, put } from 'typed-redux-saga';

import { ZOVGlobalAlert } from '@/components/popups/ZOVGlobalAlert';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { SessionEnded } from '@/core/http/SessionEnded';
import { getCustomerId } from '@/core/http/token';
import { redirectDeepLink } from '@/core/links/actions';
import { jumpToAdega } from '@/core/navigation/adegaStack';
import { jumpToCozivo } from '@/core/navigation/cozivoOrdersStack';
import { jumpToEcom } from '@/core/navigation/ecomStack';
import { navigateToDeepLink } from '@/core/navigation/navigateToDeepLink';
import { hasHome, isLinkOpening } from '@/core/navigation/rootNavigation';
import { jumpToSameHour } from '@/core/navigation/sameHourStack';
import { waitForRoutes } from '@/core/navigation/waitForRoutes';
import { cancelWhen } from '@/core/saga';
import { setCurrentEcom } from '@/core/shop/actions';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { withEcom } from '@/core/shop/withEcom';
import { select } from '@/core/state';
import { ACTION_REMOVE_LOGGED_USER } from '@/features/account/customer/actions';
import { type createSuccess, openCartIfReady } from '@/features/checkout/cart/actions';
import { selectBasketGroup } from '@/features/checkout/cart/selectors';
import type { pixCleanUpState } from '@/features/checkout/pix/actions';
import { isRecentlySent, pendingOperations } from '@/platform/storage/pendingOperations';

import {
  CHECK_LOST_ORDER,
  completePaymentFailed,
  completePaymentSuccess,
  orderResumed,
  paymentReset,
  type UnfinishedOrder,
} from '../actions';
import { selectPaymentState } from '../selectors';
import { findPurchase } from './lostOrder';
import { finishOrder, SECOND_LOOK_MS } from './orderSaga';
import { removeUnfinishedOrder, restoreUnfinishedOrders } from './unfinishedOrder';

/** Customers who return later find the order among their orders. */
const HOUR_MS = 3_600_000;

const opened = (jumpToShop: () => void) => call(() => navigateToDeepLink(jumpToShop, () => {}));

/** Lets the link that opened the app open its page first. Later it would cover the order. */
function* finishLink() {
  yield* call(waitForRoutes, hasHome);
  yield* delay(0);
  yield* call(waitForRoutes, () => !isLinkOpening());
  // Ends a link that waits until the shop's home is shown.
  yield* put(redirectDeepLink(null));
}

function* openShopOf({ knownOrders: { store } }: UnfinishedOrder) {
  yield* finishLink();
  yield* put(setCurrentEcom(store));
  yield* withEcom(opened(jumpToEcom), opened(jumpToAdega), opened(jumpToSameHour), opened(jumpToCozivo));
}

function* openPlacedOrder(order: UnfinishedOrder, id?: string | number, waitsMs?: number) {
  yield* openShopOf(order);
  yield* finishOrder(id, waitsMs, order.id !== undefined);
}

/** Tells that no order was placed. Resolves to whether the customer wants to see the cart. */
const showNotPlaced = () =>
  new Promise<boolean>((resolve) =>
    ZOVGlobalAlert.show({
      v4: true,
      title: 'payment:order-not-placed:title',
      text: 'payment:order-not-placed:text',
      onConfirmText: 'payment:order-not-placed:open-cart',
      onConfirm: () => resolve(true),
      onCancelText: 'payment:order-not-placed:close',
      onCancel: () => resolve(false),
    }),
  );

/**
 * Looks for an order whose response never reached the closed app. Until the outcome is known no other order can be
 * placed.
 */
function* findOrder(order: UnfinishedOrder) {
  for (let isOver = false; !isOver;) {
    isOver = !isRecentlySent(order.sentAt);
    try {
      const purchase = yield* findPurchase(order);
      if (purchase) {
        yield* openPlacedOrder(order, purchase.id);
        return;
      }
    } catch (error) {
      if (error instanceof SessionEnded) throw error;
      // Still unknown: the summary of the next order offers to look again, and the next start does so by itself.
      if (isOver) return;
    }
    if (!isOver) yield* delay(SECOND_LOOK_MS);
  }
  yield* call(removeUnfinishedOrder);
  yield* put(completePaymentFailed({ isLost: true }));
  if (!(yield* call(showNotPlaced))) return;
  yield* put(openCartIfReady());
  yield* openShopOf(order);
}

/**
 * Purchases in a store. At the start, one that is postponed opens no screen, and one whose payment seemed to have failed
 * (no stage) only if it has arrived since.
 */
const purchasesInStores = pendingOperations<{
  readonly scanPayment: { readonly stage: string | null; readonly isPostponed: boolean };
}>(ZOVStorageEnum.SCAN_UNFINISHED_ORDER, getCustomerId);

/** Continues the latest unfinished order in its shop. An earlier one waits for a start after the latest has ended. */
export function* resumeUnfinishedOrder() {
  const order = (yield* call(restoreUnfinishedOrders)).find(({ hasFailed }) => !hasFailed);
  if (!order) return;
  const { id, expiresAt } = order;
  const inStores = [...(yield* call(purchasesInStores.restore)).values()];
  // A purchase in a store is shown first: the next start returns to this order.
  if (id !== undefined && inStores.some(({ scanPayment }) => scanPayment.stage && !scanPayment.isPostponed)) return;
  yield* put(orderResumed(order));
  if (id === undefined) yield* cancelWhen(findOrder, [CHECK_LOST_ORDER, ACTION_REMOVE_LOGGED_USER])(order);
  else yield* openPlacedOrder(order, id, expiresAt && Math.max(1, expiresAt - Date.now()));
}

/**
 * Runs when something else than the purchase, such as a deep link, closed the Pix screen. The order still waits for its
 * payment: opens its code again, above the page of the link.
 */
export function* returnToClosedPix({ payload: { basketId } }: ReturnType<typeof pixCleanUpState>) {
  const { isProcessingPayment, knownOrders } = yield* select(selectPaymentState);
  if (!isProcessingPayment || knownOrders?.cartId !== basketId) return;
  // Replaces the ordered cart. After a restart there is none: the shop asks for the delivery first.
  if ((yield* select(selectBasketGroup))?.id === basketId) yield* put(completePaymentSuccess());
  yield* put(paymentReset());
  yield* resumeUnfinishedOrder();
}

/**
 * Runs when there is a new cart. A slow back-end may have placed the order of the former one after it seemed to have
 * failed: opens its receipt or its Pix code.
 */
export function* openReplacedOrder({ payload: cart }: ReturnType<typeof createSuccess>) {
  const { isProcessingPayment, isOrderUnknown, isOrderResumed } = yield* select(selectPaymentState);
  // Another order waits for its payment, or the app already looks for this one.
  if (isProcessingPayment && (isOrderResumed || !isOrderUnknown)) return;
  const store = (yield* select(selectCurrentRunning)) ?? ZOVEcomTypeEnum.STORE;
  const order = (yield* call(restoreUnfinishedOrders)).find(
    ({ id, hasFailed, sentAt, knownOrders: known }) =>
      (isOrderUnknown ? id === undefined : hasFailed) &&
      Date.now() - sentAt < HOUR_MS &&
      known.store === store &&
      known.cartId !== cart.id,
  );
  if (!order) return;
  const purchase = yield* findPurchase(order);
  // Without a number only the missing cart tells of an order, and a new cart may have replaced it.
  if (purchase?.id === undefined) return;
  yield* put(orderResumed(order));
  yield* openPlacedOrder(order, purchase.id);
}
