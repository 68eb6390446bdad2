/*
 * Changes the quantity of lines that are already in the cart. A worker first gets a valid cart,
 * finds the line in it, sends the request through changeCart, and then compares the returned cart
 * with what it expected. Errors end in showCartError, which decides whether the customer sees a
 * message.
 */
import { put } from 'typed-redux-saga';

import { ProductAnalytics } from '@/analytics/events/ProductAnalytics';
import { ToastrService } from '@/core/app/ToastrService';
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import type { ScanAndGoProduct } from '@/core/models/ScanAndGoProduct';

import {
  type addProductUnit,
  addProductUnitFailed,
  addProductUnitSuccess,
  type removeProduct,
  removeProductSuccess,
  type removeProductUnit,
  removeProductUnitFailed,
  removeProductUnitSuccess,
  type UnitChange,
} from '../actions';
import type { ScanBasket } from '../CartReducer';
import { changeCart, marketplace, requireValidCart } from './cartRequests';
import { SilentError, showCartError } from './showCartError';

const appOrigin = ZOVAppProductEnum.SCAN_AND_GO;

/** Finds a line by its SKU if there is one: products of the coffee menu can't be identified by their id. */
const lineOf = ({ productList }: ScanBasket, { id, sku }: Partial<UnitChange>) =>
  productList.find((line) => (sku ? String(line.sku) === String(sku) : line.id === id));

/**
 * Shows its message first and then throws the error that showCartError passes over, so the
 * customer gets one message, not two.
 */
export function throwLimitReached(): never {
  ToastrService.show('product:buying:limit');
  throw new SilentError();
}

/**
 * Reaching the limit is allowed, exceeding it isn't: with 3 units and a limit of 5, adding 2
 * passes and adding 3 throws. Without a limit, Infinity lets any number through.
 */
export function checkBuyLimit({ quantity, buyLimit }: ScanAndGoProduct, units: number) {
  if ((quantity || 1) + units > Number(buyLimit ?? Infinity)) throwLimitReached();
}

export function* addUnits({ payload }: ReturnType<typeof addProductUnit>) {
  try {
    const cart = yield* requireValidCart();
    const line = cart.productList.find(({ id }) => id === payload.id);
    if (!line) throw new Error('the product is not in the cart');
    const { id, quantity: before } = line;
    const { quantity } = payload;
    checkBuyLimit(line, quantity);
    // The second function is used when the response is lost or holds no cart: more units than
    // before then means that the request did arrive.
    const after = yield* changeCart(
      () => marketplace.addProduct(cart.basketGroupId, { id, quantity }),
      (now) => (lineOf(now, line)?.quantity ?? 0) > before,
    );
    // Counts what was really added. With 2 units before, 3 requested and 4 afterwards, this is 2:
    // analytics gets 2, and the limit message follows since 2 is less than 3.
    const added = (lineOf(after, line)?.quantity ?? 0) - before;
    if (added > 0) ProductAnalytics.addToCart({ product: lineOf(after, line) ?? line, quantity: added, appOrigin });
    // If the stock is too low, the back-end adds what is left, with a successful response.
    if (added < quantity) throwLimitReached();
    yield* put(addProductUnitSuccess());
  } catch (error) {
    // Comes before the failure action and may take a while, as it can wait for a new cart to be
    // opened.
    yield* showCartError(error);
    yield* put(addProductUnitFailed());
  }
}

/**
 * Sends the target quantity, not the difference. A line missing from the new cart counts as 0, so
 * a removal is recognised as made.
 */
function* setQuantity(cart: ScanBasket, line: ScanAndGoProduct, quantity: number) {
  const after = yield* changeCart(
    () => marketplace.updateProduct(cart.basketGroupId, line.id, { quantity }),
    (now) => (lineOf(now, line)?.quantity ?? 0) === quantity,
  );
  ProductAnalytics.removeFromCart({ product: lineOf(after, line) ?? line, quantity, appOrigin });
}

export function* removeUnits({ payload }: ReturnType<typeof removeProductUnit>) {
  try {
    const cart = yield* requireValidCart();
    const line = lineOf(cart, payload);
    // Without a line, the customer has pressed more often than there were units.
    if (line) yield* setQuantity(cart, line, Math.max(0, line.quantity - payload.quantity));
    yield* put(line ? removeProductUnitSuccess() : removeProductUnitFailed(payload));
  } catch (error) {
    yield* showCartError(error);
    yield* put(removeProductUnitFailed(payload));
  }
}

export function* removeLine({ payload }: ReturnType<typeof removeProduct>) {
  try {
    const cart = yield* requireValidCart();
    const line = cart.productList.find(({ id }) => id === payload.id);
    // A line that is already gone needs no request, and ends without a message or a success
    // action.
    if (!line) return;
    yield* setQuantity(cart, line, 0);
    yield* put(removeProductSuccess());
  } catch (error) {
    yield* showCartError(error);
  }
}
