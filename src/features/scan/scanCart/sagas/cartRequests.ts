import { call, delay, put } from 'typed-redux-saga';

import { ZOVGlobalAlert } from '@/components/popups/ZOVGlobalAlert';
import { HttpError } from '@/core/http/HttpClient';
import { isRefused } from '@/core/http/refusal';
import { select } from '@/core/state';
import { MarketplaceCartService } from '@/features/checkout/cart/MarketplaceCartService';

import { checkAlcoholicBeverages, empty, getCartSuccess, type SentBasketGroup } from '../actions';
import type { ScanBasket } from '../CartReducer';
import { selectScanCart } from '../selectors';
import { TimeoutService } from '../TimeoutService';

/** Between two looks at the cart. */
export const PATIENCE_MS = 800;
export const LONGEST_MS = 30_000;

export const marketplace = new MarketplaceCartService();

/** The cart lay too long: it is being emptied, and the customer has been told. */
export class CartExpired extends Error {
  constructor() {
    super('the cart has expired');
  }
}

/** The store's own basket of a group. */
export const ownBasketOf = (group: SentBasketGroup) => group.baskets?.find(({ sellerId }) => !sellerId);

/**
 * Takes over a cart that the back-end answered. The live channel tells of it too, but may be late or down.
 * Returns whether the answer held one.
 */
export function* storeCart(answer: unknown) {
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

/** The cart as the back-end has it now. */
export function* readCart() {
  const { basketGroupId } = yield* currentCart();
  yield* storeCart(yield* call([marketplace, marketplace.getBasket], basketGroupId));
  return yield* currentCart();
}

/** The same for who must know, through a gap in the signal. */
export function* readCartWithRetry() {
  const end = Date.now() + LONGEST_MS;
  while (true) {
    try {
      return yield* readCart();
    } catch (error) {
      if (!(error instanceof HttpError) || isRefused(error) || Date.now() > end) throw error;
    }
    yield* delay(PATIENCE_MS);
  }
}

/** The cart to change. */
export function* usableCart() {
  const cart = yield* currentCart();
  const mode = yield* select(({ scanStore }) => scanStore.currentMode);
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
 * Makes a change and keeps the cart that it answers. When the answer is lost or holds none, the cart itself tells whether
 * the change was made: it must be neither missing nor made twice.
 */
export function* change(request: () => Promise<unknown>, isMade: (cart: ScanBasket) => boolean) {
  let failure: unknown = new Error('the answer holds no cart');
  try {
    if (yield* storeCart(yield* call(request))) return yield* currentCart();
  } catch (error) {
    if (!(error instanceof HttpError) || isRefused(error)) throw error;
    failure = error;
  }
  const cart = yield* readCartWithRetry();
  if (!isMade(cart)) throw failure;
  return cart;
}
