import { call, put, type SagaGenerator } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { getPaymentProcessErrorTextKey } from '@/core/enums/ZOVPaymentProcessErrors';
import { hasNoResponse, isFinallyRefused, isNotFound, isRefused, refusalOf } from '@/core/http/refusal';
import { requireList, requireValue } from '@/core/http/requireValue';
import { SessionEnded } from '@/core/http/SessionEnded';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { type RootState, select } from '@/core/state';
import { CartService } from '@/features/checkout/cart/CartService';
import { selectBasketGroup } from '@/features/checkout/cart/selectors';
import { MyOrdersService, type RawOrder } from '@/features/orders/myOrders/MyOrdersService';
import { isRecentlySent } from '@/platform/storage/pendingOperations';

import { prepareOrderSuccess } from '../actions';
import type { KnownOrders, PaymentState } from '../PaymentReducer';
import { selectConcludedOrder, selectIsProcessingPayment } from '../selectors';
import { marketplaceService } from '../services';
import { openPixPayment, returnToStoreOfOrder } from './navigationSaga';
import { fetchNewestOrders, isCartOrdered, type OrderList } from './newestOrders';

const cartService = new CartService();
const ordersService = new MyOrdersService();

/** Returns the back-end's code for a refused order. */
export function refusalCodeOf(error: unknown) {
  const { errorDetailList, error: reason } = refusalOf(error);
  return errorDetailList?.[0]?.error ?? reason;
}

/**
 * Whether the order was certainly not placed. That is unknown without a response, after a server error, while a gateway
 * says that the request is still being processed, and when the cart is gone: it may have become the order in another
 * window, or by a request that arrived twice.
 */
export function isOrderRefused(error: unknown) {
  if (isNotFound(error)) return false;
  const isKnownReason = getPaymentProcessErrorTextKey(refusalCodeOf(error)) !== getPaymentProcessErrorTextKey();
  return isKnownReason || isFinallyRefused(error);
}

/** Returns how the placed purchase is paid; nothing if the back-end doesn't know its details yet. */
export async function fetchPayments(purchase: string | number | undefined) {
  if (purchase === undefined) return [];
  try {
    return (await ordersService.getOrder(purchase)).content?.paymentFormList ?? [];
  } catch (error) {
    if (isRefused(error)) return [];
    throw error;
  }
}

/** Whether the purchase holds a basket of this cart; undefined if that can't be told. */
function* isOfCart(purchase: string | number, cartId: KnownOrders['cartId']) {
  const cart = yield* select(selectBasketGroup);
  const answer = yield* call(() => marketplaceService.getOrderResume(purchase).catch(() => undefined));
  const ordered = new Set(answer?.content?.flatMap(({ basketId }) => (basketId ? String(basketId) : [])));
  if (cart?.id !== cartId || ordered.size === 0) return undefined;
  return cart.baskets.some(({ id }) => ordered.has(String(id)));
}

const orderListOf = ({ store, cartId }: Pick<KnownOrders, 'store' | 'cartId'>): OrderList<RawOrder> => ({
  async fetchNewest() {
    const { content } = await ordersService.getMyOrders(store, 0);
    return requireList(content?.content, 'orders');
  },
  idOf: ({ id }) => id,
  loadCart: () => call([cartService, cartService.getBasket], cartId),
});

function* loadKnownOrders() {
  const store = (yield* select(selectCurrentRunning)) ?? ZOVEcomTypeEnum.STORE;
  const cart = { store, cartId: requireValue(yield* select(selectBasketGroup), 'cart').id };
  const ids = (yield* fetchNewestOrders(orderListOf(cart)))?.map(({ id }) => id ?? '');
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

/** Whether an order of this cart was sent, and may therefore be among the newest ones. */
const selectMayBeOrdered = (state: RootState) => selectIsProcessingPayment(state) || !!selectKnownBeforeLost(state);

export function* prepareOrderSaga() {
  if (yield* select(selectIsProcessingPayment)) {
    // Another order waits for its Pix payment: the customer must pay it or give it up first.
    if ((yield* select(selectConcludedOrder)).data) {
      yield* returnToStoreOfOrder();
      yield* openPixPayment();
    }
    return;
  }
  const known = yield* select(selectKnownBeforeLost);
  yield* put(prepareOrderSuccess(known));
  if (known) return;
  const loaded = yield* loadKnownOrders();
  if (!(yield* select(selectMayBeOrdered))) yield* put(prepareOrderSuccess(loaded));
}

/**
 * Returns the purchase that the cart has become, on this phone or another one; undefined if it wasn't ordered. If the
 * cart is gone, but the list of orders still fails a minute after the request, returns a purchase without a number:
 * otherwise the customer couldn't order anything else until the list works again.
 */
export function* findPurchase({
  knownOrders,
  sentAt,
}: Pick<PaymentState, 'knownOrders' | 'sentAt'>): SagaGenerator<{ readonly id?: string | number } | undefined> {
  const { ids, ...cart } = requireValue(knownOrders, 'known orders');
  const list = orderListOf(cart);
  try {
    for (const order of (yield* fetchNewestOrders(list)) ?? []) {
      const id = requireValue(order.basketGroupBaseId ?? order.basketGroupId, 'basketGroupBaseId');
      const isKnown = !!ids?.includes(order.id ?? '');
      // An order that doesn't tell its baskets is the cart's if it is new and the cart gone.
      if ((yield* isOfCart(id, cart.cartId)) ?? (!isKnown && (yield* isCartOrdered(list)))) return { id };
      // The newest known order may be the cart's: another phone may have placed it before this one listed the orders.
      if (isKnown) return undefined;
    }
    return undefined;
  } catch (error) {
    if (error instanceof SessionEnded || hasNoResponse(error) || isRecentlySent(sentAt)) throw error;
    if (yield* isCartOrdered(list)) return {};
    throw error;
  }
}
