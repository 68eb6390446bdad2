import { call } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { isRefused } from '@/core/http/refusal';
import { SessionEnded } from '@/core/http/SessionEnded';
import type { ScanAndGoProduct } from '@/core/models/ScanAndGoProduct';

import { BAG_ID } from '../bag';
import type { ScanBasket } from '../CartReducer';
import { ScanGoCartService } from '../ScanGoCartService';
import { currentCart, marketplace, loadCartWithRetry } from './cartRequests';

type Lines = readonly ScanAndGoProduct[];

const service = new ScanGoCartService();

const unitsIn = ({ productList }: ScanBasket, id: unknown) => productList.find((line) => line.id === id)?.quantity ?? 0;

const put = (basketGroupId: ScanBasket['basketGroupId'], { id, quantity }: ScanAndGoProduct): Promise<unknown> =>
  id === BAG_ID
    ? service.updateBagQuantity(basketGroupId, { quantity })
    : marketplace.addProduct(basketGroupId, { id, quantity });

/** Adds all lines, and returns the cart. A line that is sold out doesn't stop the others. */
function* addAllLines(lines: Lines) {
  const { basketGroupId } = yield* currentCart();
  for (const line of lines) {
    try {
      yield* call(put, basketGroupId, line);
    } catch (error) {
      // Waits for the connection before the next line.
      if (!isRefused(error)) yield* loadCartWithRetry();
    }
  }
  return yield* loadCartWithRetry();
}

/** Puts the products of a failed order into a new cart, so that the customer doesn't have to scan them again. */
export function* fillCart(lines: Lines) {
  const { productList } = yield* currentCart();
  if (lines.length === 0 || productList.length > 0) return;
  try {
    let cart = yield* addAllLines(lines);
    const lost = lines.filter(({ id }) => unitsIn(cart, id) === 0);
    if (lost.length > 0) cart = yield* addAllLines(lost);
    if (lines.every(({ id, quantity }) => unitsIn(cart, id) >= quantity)) return;
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
  }
  ToastrService.show('scan-and-go:payment:cart-incomplete');
}
