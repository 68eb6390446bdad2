/*
 * Takes the customer from the cart to the choice of a payment method. A request with a bag count
 * first has the cart's bags updated, and both routes end in the same check of the cart with the
 * back-end. In these sagas the payment methods open only after that check has passed.
 */
import { call, put, take } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { SessionEnded } from '@/core/http/SessionEnded';
import { popToTop } from '@/core/navigation/navigate';
import { pushToPaymentMethods } from '@/core/navigation/scanAndGoStack';
import { marketplaceService } from '@/features/checkout/payment/services';
import {
  UPDATE_BAG_QUANTITY_FAILED,
  UPDATE_BAG_QUANTITY_SUCCESS,
  updateBagQuantity,
  type updateBagQuantityFailed,
  type updateBagQuantitySuccess,
} from '@/features/scan/scanCart/actions';
import { BAG_ID } from '@/features/scan/scanCart/bag';
import { CartExpired, currentCart, handleCartResponse } from '@/features/scan/scanCart/sagas/cartRequests';
import { replaceOrderedCart } from '@/features/scan/scanCart/sagas/replaceOrderedCart';

import { type updateBagsAndValidateCheckout, validateCheckoutFailed, validateCheckoutSuccess } from '../actions';

const showGeneralError = () => ToastrService.show('menu:my-cards:toastr:general-error');

/** Checks the cart, and opens the payment methods. */
export function* validateCart() {
  try {
    const { basketGroupId } = yield* currentCart();
    // A product that has sold out meanwhile changes the total.
    yield* handleCartResponse(yield* call(() => marketplaceService.getCheckout(basketGroupId)));
    yield* call(pushToPaymentMethods);
    yield* put(validateCheckoutSuccess());
  } catch (error) {
    if (!(error instanceof SessionEnded) && !(yield* replaceOrderedCart(error))) showGeneralError();
    // Rethrown so that the failure reaches the wrapper in paymentSaga, which is given
    // validateCheckoutFailed.
    throw error;
  }
}

export function* updateBags({ payload: { bagCount } }: ReturnType<typeof updateBagsAndValidateCheckout>) {
  const { productList } = yield* currentCart();
  // A count of 0 needs an update only while the cart still holds a bag: 0 without a bag goes
  // straight to the check.
  if (bagCount > 0 || productList.some(({ id }) => id === BAG_ID)) {
    yield* put(updateBagQuantity(bagCount));
    const result = yield* take<ReturnType<typeof updateBagQuantitySuccess | typeof updateBagQuantityFailed>>([
      UPDATE_BAG_QUANTITY_SUCCESS,
      UPDATE_BAG_QUANTITY_FAILED,
    ]);
    if (result.type === UPDATE_BAG_QUANTITY_FAILED) {
      // The failure arrives as an action and not as a thrown error, so the failed state has to be
      // put here.
      yield* put(validateCheckoutFailed());
      // The cart has been emptied, so the customer goes back to the first screen.
      if (result.payload instanceof CartExpired) yield* call(popToTop);
      else if (!(yield* replaceOrderedCart(result.payload))) showGeneralError();
      return;
    }
  }
  yield* validateCart();
}
