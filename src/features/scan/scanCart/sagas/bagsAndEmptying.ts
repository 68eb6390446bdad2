import { call, put } from 'typed-redux-saga';

import { emptySuccess, type updateBagQuantity, updateBagQuantityFailed, updateBagQuantitySuccess } from '../actions';
import { ScanGoCartService } from '../ScanGoCartService';
import { currentCart, storeCart, marketplace, readCart, usableCart } from './cartRequests';

const service = new ScanGoCartService();

/** Fetches the cart before it reports success: its total is what the customer pays. */
export function* setBags({ payload: quantity }: ReturnType<typeof updateBagQuantity>) {
  try {
    const { basketGroupId } = yield* usableCart();
    yield* call([service, service.updateBagQuantity], basketGroupId, { quantity });
    yield* readCart();
    yield* put(updateBagQuantitySuccess());
  } catch (error) {
    yield* put(updateBagQuantityFailed(error));
  }
}

export function* emptyCart() {
  const { basketGroupId } = yield* currentCart();
  const answer = yield* call([marketplace, marketplace.deleteBasketProducts], basketGroupId);
  yield* storeCart(answer);
  yield* put(emptySuccess(answer));
}
