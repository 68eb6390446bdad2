import { call } from 'typed-redux-saga';

import { ToastrService } from '@/components/popups/ToastrService';
import { isRefused } from '@/core/http/refusal';
import { SessionEnded } from '@/core/http/SessionEnded';
import type { ScanAndGoProduct } from '@/models/ScanAndGoProduct';

import { BAG_ID } from '../bag';
import type { ScanBasket } from '../CartReducer';
import { ScanGoCartService } from '../ScanGoCartService';
import { currentCart, marketplace, readCartWithRetry } from './cartRequests';

type Lines = readonly ScanAndGoProduct[];

const service = new ScanGoCartService();

const unitsIn = ({ productList }: ScanBasket, id: unknown) => productList.find((line) => line.id === id)?.quantity ?? 0;

const put = (basketGroupId: ScanBasket['basketGroupId'], { id, quantity }: ScanAndGoProduct): Promise<unknown> =>
  id === BAG_ID
    ? service.updateBagQuantity(basketGroupId, { quantity })
    : marketplace.addProduct(basketGroupId, { id, quantity });

/** Gives the cart as it is then. What is sold out stops nothing else. */
function* addAllLines(lines: Lines) {
  const { basketGroupId } = yield* currentCart();
  for (const line of lines) {
    try {
      yield* call(put, basketGroupId, line);
    } catch (error) {
      // Out of signal there is no use in asking for the next one.
      if (!isRefused(error)) yield* readCartWithRetry();
    }
  }
  return yield* readCartWithRetry();
}

/** Puts the goods of an order that came to nothing into a new cart: nobody scans a full trolley twice. */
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
