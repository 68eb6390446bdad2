import { call, delay, put } from 'typed-redux-saga';

import { ZOVGlobalAlert } from '@/components/popups/ZOVGlobalAlert';
import { HttpError } from '@/core/http/HttpClient';
import { isRefused } from '@/core/http/refusal';
import { select } from '@/core/state';
import { MarketplaceCartService } from '@/features/checkout/cart/MarketplaceCartService';
import { selectScanMode } from '@/features/scan/scanStore/selectors';

import { checkAlcoholicBeverages, empty, getCartSuccess, type SentBasketGroup } from '../actions';
import type { ScanBasket } from '../CartReducer';
import { selectScanCart } from '../selectors';
import { TimeoutService } from '../TimeoutService';

/** Delay between two requests for the cart. */
export const POLL_DELAY_MS = 800;
export const POLL_TIMEOUT_MS = 30_000;

export const marketplace = new MarketplaceCartService();

/** The cart has expired and is being emptied; the customer has already seen a message. */
export class CartExpired extends Error {
  constructor() {
    super('the cart has expired');
  }
}

/** Returns the store's own basket, not that of another seller. */
export const ownBasketOf = (group: SentBasketGroup) => group.baskets?.find(({ sellerId }) => !sellerId);

/**
 * Stores the cart of a response, since the live channel may report it late or not at all. Returns whether the response
 * contained one.
 */
export function* handleCartResponse(answer: unknown) {
  const group = answer as SentBasketGroup | null | undefined;
  if (!group?.baskets) return false;
  yield* put(getCartSuccess(group));
  yield* put(checkAlcoholicBeverages(ownBasketOf(group)));
  return true;
}

export function* currentCart() {
  const cart = yield* select(selectScanCart);
  if (!cart?.basketGroupId) throw new Error('there is no cart');
  return cart;
}

/** Fetches the cart and returns it. */
export function* loadCart() {
  const { basketGroupId } = yield* currentCart();
  yield* handleCartResponse(yield* call([marketplace, marketplace.getBasket], basketGroupId));
  return yield* currentCart();
}

/** Fetches the cart, and retries while the connection is down. */
export function* loadCartWithRetry() {
  const end = Date.now() + POLL_TIMEOUT_MS;
  while (true) {
    try {
      return yield* loadCart();
    } catch (error) {
      if (!(error instanceof HttpError) || isRefused(error) || Date.now() > end) throw error;
    }
    yield* delay(POLL_DELAY_MS);
  }
}

/** Returns the cart if it may be changed; empties an expired one. */
export function* requireValidCart() {
  const cart = yield* currentCart();
  const mode = yield* select(selectScanMode);
  if (yield* call(TimeoutService.isValid, mode, cart)) return cart;
  ZOVGlobalAlert.show({
    v4: true,
    title: 'scan-and-go:expired-timeout:title',
    text: 'scan-and-go:expired-timeout:text',
    onConfirmText: 'scan-and-go:expired-timeout:confirm',
  });
  yield* put(empty());
  throw new CartExpired();
}

/**
 * Runs a request that changes the cart, and returns the changed cart. If the response is lost or contains no cart,
 * fetches the cart to find out whether the change was made: it must be neither lost nor repeated.
 */
export function* changeCart(request: () => Promise<unknown>, isMade: (cart: ScanBasket) => boolean) {
  let failure: unknown = new Error('the answer holds no cart');
  try {
    if (yield* handleCartResponse(yield* call(request))) return yield* currentCart();
  } catch (error) {
    if (!(error instanceof HttpError) || isRefused(error)) throw error;
    failure = error;
  }
  const cart = yield* loadCartWithRetry();
  if (!isMade(cart)) throw failure;
  return cart;
}
