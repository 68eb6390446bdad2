/*
 * Opens the customer's cart for an identified store and then starts the visit. The former visit's
 * state is read before it is replaced: unpaid products are picked out, the payment is reset unless
 * the cart is unchanged, and the products go into the new cart. The success action releases
 * `identifyStore`, and the last two actions load the coffee menu and open the first screen.
 */
import { call, put, takeLatest } from 'typed-redux-saga';

import { ScanAndGoStoreMapIn } from '@/core/models/fieldMaps';
import { ScanAndGoStore } from '@/core/models/ScanAndGoStore';
import { guarded } from '@/core/saga';
import { type RootState, select } from '@/core/state';
import { BRAND } from '@/environments/brand';
import { selectUser } from '@/features/account/customer/selectors';
import { getCartSuccess, resetCoffeeOrder } from '@/features/scan/scanCart/actions';
import { fillCart } from '@/features/scan/scanCart/sagas/fillCart';
import { ScanGoCartService } from '@/features/scan/scanCart/ScanGoCartService';
import { getMenuCoffee } from '@/features/scan/scanMenuCoffee/actions';
import { resetPayment } from '@/features/scan/scanPayment/actions';

import { GET_STORE_INFO, type getStoreInfo, getStoreInfoFailed, getStoreInfoSuccess } from './actions';
import { goToScanAndGo } from './entry/actions';

const service = new ScanGoCartService();

/** Returns the products of an order that wasn't paid: they are still in the customer's trolley. */
function selectUnpaidLines({ scanCart, scanPayment }: RootState, storeId: string | number) {
  const isUnpaid = !!scanPayment.finishedOrder.id && !scanPayment.stage;
  // Ids are compared as text because the QR code may hold '12' where the cart holds 12. Another
  // store's products aren't carried over.
  return isUnpaid && String(scanCart.actual?.storeId) === String(storeId) ? scanCart.actual!.productList : [];
}

/** Whether the cart is still that of the last visit: a payment that seemed to have failed may yet arrive. */
const selectIsSameCart = ({ scanCart, scanPayment }: RootState, cartId: string | number) =>
  !scanPayment.stage && !scanPayment.finishedOrder.id && String(scanCart.actual?.basketGroupId) === String(cartId);

function* openCart({ payload }: ReturnType<typeof getStoreInfo>) {
  const { storeId, extensionId } = payload.qrData;
  const customerId = (yield* select(selectUser))?.id;
  if (!customerId) throw new Error('no customer is signed in');
  const group = yield* call([service, service.create], storeId);
  const id = group?.basketGroupId;
  if (!id) throw new Error('the answer holds no cart');
  // Must precede `resetPayment` and `getCartSuccess`, since the selector reads the order and the
  // cart that these replace.
  const unpaidLines = yield* select((state) => selectUnpaidLines(state, storeId));
  // Removes the last visit's order.
  if (!(yield* select((state) => selectIsSameCart(state, id)))) yield* put(resetPayment());
  yield* put(resetCoffeeOrder());
  // The spread comes first so that the explicit fields win over fields of the same name in the
  // answer.
  yield* put(getCartSuccess({ ...group, id, brand: BRAND, customerId }));
  yield* fillCart(unpaidLines);
  // Sent after the cart is filled, so whoever waits for it finds the products in place. The ids
  // from the QR code override those in the answer.
  yield* put(getStoreInfoSuccess(new ScanAndGoStore({ ...group, storeId, extensionId }, ScanAndGoStoreMapIn)));
  yield* put(getMenuCoffee());
  yield* put(goToScanAndGo());
}

export function* storeSaga() {
  yield* takeLatest(GET_STORE_INFO, guarded(openCart, getStoreInfoFailed));
}
