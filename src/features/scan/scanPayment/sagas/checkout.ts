import { call, put, take } from 'typed-redux-saga';

import { ToastrService } from '@/components/popups/ToastrService';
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
import { CartExpired, currentCart, storeCart } from '@/features/scan/scanCart/sagas/cartRequests';

import { type updateBagsAndValidateCheckout, validateCheckoutFailed, validateCheckoutSuccess } from '../actions';

const showGeneralError = () => ToastrService.show('menu:my-cards:toastr:general-error');

/** Whether the cart can be paid as it is. */
export function* validateCart() {
  try {
    const { basketGroupId } = yield* currentCart();
    // Stock that has run out meanwhile changes the total.
    yield* storeCart(yield* call(() => marketplaceService.getCheckout(basketGroupId)));
    yield* call(pushToPaymentMethods);
    yield* put(validateCheckoutSuccess());
  } catch (error) {
    if (!(error instanceof SessionEnded)) showGeneralError();
    throw error;
  }
}

export function* updateBags({ payload: { bagCount } }: ReturnType<typeof updateBagsAndValidateCheckout>) {
  const { productList } = yield* currentCart();
  if (bagCount > 0 || productList.some(({ id }) => id === BAG_ID)) {
    yield* put(updateBagQuantity(bagCount));
    const result = yield* take<ReturnType<typeof updateBagQuantitySuccess | typeof updateBagQuantityFailed>>([
      UPDATE_BAG_QUANTITY_SUCCESS,
      UPDATE_BAG_QUANTITY_FAILED,
    ]);
    if (result.type === UPDATE_BAG_QUANTITY_FAILED) {
      yield* put(validateCheckoutFailed());
      // An empty cart needs no bags: the customer is back where one scans.
      if (result.payload instanceof CartExpired) yield* call(popToTop);
      else showGeneralError();
      return;
    }
  }
  yield* validateCart();
}
