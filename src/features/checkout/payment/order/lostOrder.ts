import { call, put } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { getPaymentProcessErrorTextKey } from '@/core/enums/ZOVPaymentProcessErrors';
import { hasNoResponse, isNotFound, refusalOf, statusOf } from '@/core/http/refusal';
import { requireValue } from '@/core/http/requireValue';
import { SessionEnded } from '@/core/http/SessionEnded';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { type RootState, select } from '@/core/state';
import { CartService } from '@/features/checkout/cart/CartService';
import { selectBasketGroup } from '@/features/checkout/cart/selectors';
import { MyOrdersService } from '@/features/orders/myOrders/MyOrdersService';

import { prepareOrderSuccess } from '../actions';
import type { KnownOrders } from '../PaymentReducer';
import { selectConcludedOrder, selectIsProcessingPayment } from '../selectors';
import { returnToStoreOfOrder } from './navigationSaga';

const cartService = new CartService();
const ordersService = new MyOrdersService();
const SERVER_ERROR = 500;

/** Returns the back-end's code for a refused order. */
export function refusalCodeOf(error: unknown) {
  const { errorDetailList, error: reason } = refusalOf(error);
  return errorDetailList?.[0]?.error ?? reason;
}

/**
 * Whether the order was certainly not placed. That is unknown without a response, after a server error, and when the
 * cart is gone: it may have become the order in another window, or by a request that arrived twice.
 */
export function isOrderRefused(error: unknown) {
  if (isNotFound(error)) return false;
  const status = statusOf(error);
  const isKnownReason = getPaymentProcessErrorTextKey(refusalCodeOf(error)) !== getPaymentProcessErrorTextKey();
  return (status !== undefined && status < SERVER_ERROR) || isKnownReason;
}

/** Whether the cart has become an order: nothing else removes it. */
function* isCartOrdered({ cartId }: Pick<KnownOrders, 'cartId'>) {
  try {
    yield* call([cartService, cartService.getBasket], cartId);
    return false;
  } catch (error) {
    if (isNotFound(error)) return true;
    throw error;
  }
}

/** Returns the store's newest orders. Undefined if the list fails but the cart still exists, and so isn't ordered. */
function* fetchNewestOrders(cart: Pick<KnownOrders, 'store' | 'cartId'>) {
  try {
    const { content } = yield* call([ordersService, ordersService.getMyOrders], cart.store, 0);
    return requireValue(content?.content, 'orders');
  } catch (error) {
    if (error instanceof SessionEnded || hasNoResponse(error) || (yield* isCartOrdered(cart))) throw error;
    return undefined;
  }
}

function* loadKnownOrders() {
  const store = (yield* select(selectCurrentRunning)) ?? ZOVEcomTypeEnum.STORE;
  const cart = { store, cartId: requireValue(yield* select(selectBasketGroup), 'cart').id };
  const ids = (yield* fetchNewestOrders(cart))?.map(({ id }) => id ?? '');
  return { ...cart, ids };
}

/** The orders known before this cart's lost order, which a slow back-end may still place; null if none was lost. */
export function selectKnownBeforeLost({ cart, payment: { knownBeforeLostOrder: known } }: RootState) {
  return known && known.cartId === cart.actual?.id ? known : null;
}

/** Notes which orders exist: after a lost response, a new one is the cart's. */
export function* rememberKnownOrders() {
  yield* put(prepareOrderSuccess((yield* select(selectKnownBeforeLost)) ?? (yield* loadKnownOrders())));
}

/** Whether the cart's order may be among the newest ones. */
const selectMayBeOrdered = (state: RootState) => selectIsProcessingPayment(state) || !!selectKnownBeforeLost(state);

export function* prepareOrderSaga() {
  if (yield* select(selectIsProcessingPayment)) {
    // Another store's order waits for its Pix payment: the customer must pay it or give it up first.
    if ((yield* select(selectConcludedOrder)).data) yield* returnToStoreOfOrder();
    return;
  }
  const known = yield* select(selectKnownBeforeLost);
  yield* put(prepareOrderSuccess(known));
  if (known) return;
  const loaded = yield* loadKnownOrders();
  if (!(yield* select(selectMayBeOrdered))) yield* put(prepareOrderSuccess(loaded));
}

/** Returns the number of the purchase that the cart has become; undefined if it wasn't ordered. */
export function* findNewPurchase() {
  const known = requireValue(yield* select(({ payment }) => payment.knownOrders), 'known orders');
  const newest = (yield* fetchNewestOrders(known)) ?? [];
  const { ids } = known;
  if (!ids && !(yield* isCartOrdered(known))) return undefined;
  const firstKnown = newest.findIndex(({ id }) => ids?.includes(id ?? ''));
  // Ignores orders below the known ones: they are old and have only moved up the list.
  const [order] = firstKnown < 0 ? newest : newest.slice(0, firstKnown);
  return order && requireValue(order.basketGroupBaseId ?? order.basketGroupId, 'basketGroupBaseId');
}
