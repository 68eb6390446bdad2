/*
 * Two workers that change the number of bags and empty the cart. The first turns a failure into an
 * action; the second leaves it to its caller.
 */
import { call, put } from 'typed-redux-saga';

import { emptySuccess, type updateBagQuantity, updateBagQuantityFailed, updateBagQuantitySuccess } from '../actions';
import { ScanGoCartService } from '../ScanGoCartService';
import { currentCart, handleCartResponse, marketplace, loadCart, requireValidCart } from './cartRequests';

const service = new ScanGoCartService();

/** Fetches the cart before it reports success: its total is what the customer pays. */
export function* setBags({ payload: quantity }: ReturnType<typeof updateBagQuantity>) {
  try {
    const { basketGroupId } = yield* requireValidCart();
    yield* call([service, service.updateBagQuantity], basketGroupId, { quantity });
    yield* loadCart();
    yield* put(updateBagQuantitySuccess());
  } catch (error) {
    yield* put(updateBagQuantityFailed(error));
  }
}

/**
 * Doesn't use requireValidCart: for an expired cart that dispatches the emptying and throws, so
 * this worker would request itself again instead of deleting the products.
 */
export function* emptyCart() {
  const { basketGroupId } = yield* currentCart();
  const answer = yield* call([marketplace, marketplace.deleteBasketProducts], basketGroupId);
  yield* handleCartResponse(answer);
  yield* put(emptySuccess(answer));
}
