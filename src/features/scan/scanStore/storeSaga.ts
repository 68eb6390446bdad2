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
import { setKnownPurchases, resetPayment } from '@/features/scan/scanPayment/actions';

import { GET_STORE_INFO, type getStoreInfo, getStoreInfoFailed, getStoreInfoSuccess } from './actions';
import { goToScanAndGo } from './entry/actions';

const service = new ScanGoCartService();

/** Returns the products of an order that wasn't paid: they are still in the customer's trolley. */
function selectUnpaidLines({ scanCart, scanPayment }: RootState, storeId: string | number) {
  const isUnpaid = !!scanPayment.finishedOrder.id && !scanPayment.stage;
  return isUnpaid && String(scanCart.actual?.storeId) === String(storeId) ? scanCart.actual!.productList : [];
}

/**
 * Returns the purchases known before the last payment if the cart is still the same: that payment may arrive late, and
 * must not be mistaken for an older one.
 */
const selectPurchasesBefore = ({ scanCart, scanPayment }: RootState, cartId: string | number) =>
  String(scanCart.actual?.basketGroupId) === String(cartId) ? scanPayment.purchasesBefore : null;

function* openCart({ payload }: ReturnType<typeof getStoreInfo>) {
  const { storeId, extensionId } = payload.qrData;
  const customerId = (yield* select(selectUser))?.id;
  if (!customerId) throw new Error('no customer is signed in');
  const group = yield* call([service, service.create], storeId);
  const id = group?.basketGroupId;
  if (!id) throw new Error('the answer holds no cart');
  const unpaidLines = yield* select((state) => selectUnpaidLines(state, storeId));
  const purchasesBefore = yield* select((state) => selectPurchasesBefore(state, id));
  // Removes the last visit's order.
  yield* put(resetPayment());
  yield* put(resetCoffeeOrder());
  if (purchasesBefore) yield* put(setKnownPurchases(purchasesBefore));
  yield* put(getCartSuccess({ ...group, id, brand: BRAND, customerId }));
  yield* fillCart(unpaidLines);
  yield* put(getStoreInfoSuccess(new ScanAndGoStore({ ...group, storeId, extensionId }, ScanAndGoStoreMapIn)));
  yield* put(getMenuCoffee());
  yield* put(goToScanAndGo());
}

export function* storeSaga() {
  yield* takeLatest(GET_STORE_INFO, guarded(openCart, getStoreInfoFailed));
}
