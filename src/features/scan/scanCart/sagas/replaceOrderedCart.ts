import { call, put, race, take } from 'typed-redux-saga';

import { ZOVGlobalAlert } from '@/components/popups/ZOVGlobalAlert';
import { isNotFound } from '@/core/http/refusal';
import { pushToScanOrderSummary } from '@/core/navigation/scanAndGoStack';
import { select } from '@/core/state';
import { isCartOrdered } from '@/features/checkout/payment/order/newestOrders';
import { OrderStage } from '@/features/scan/scanPayment/actions';
import { openOrderIfPlaced } from '@/features/scan/scanPayment/sagas/purchases';
import { selectScanPayment } from '@/features/scan/scanPayment/selectors';
import { GET_STORE_INFO_FAILED, GET_STORE_INFO_SUCCESS, getStoreInfo } from '@/features/scan/scanStore/actions';
import { selectScanStore } from '@/features/scan/scanStore/selectors';

import { loadCart } from './cartRequests';

/**
 * If another phone has ordered the cart, opens a new one in the same store. Returns whether the cart is ordered: the
 * back-end then finds nothing that belongs to it, whatever was requested.
 */
export function* replaceOrderedCart(error: unknown) {
  const { qrData, currentMode: mode, extensionInfo } = yield* select(selectScanStore);
  const { storeId, extensionId } = qrData;
  if (!isNotFound(error) || storeId === undefined || extensionId === undefined || !mode || !extensionInfo) return false;
  try {
    if (!(yield* isCartOrdered({ loadCart }))) return false;
    // This phone has ordered it, or is about to: the order must stay until its customer has seen the receipt.
    const { stage } = yield* select(selectScanPayment);
    if (stage === OrderStage.SENT) yield* call(pushToScanOrderSummary);
    if (stage || (yield* openOrderIfPlaced())) return true;
  } catch {
    return false;
  }
  ZOVGlobalAlert.show({
    v4: true,
    title: 'scan-and-go:cart-ordered:title',
    text: 'scan-and-go:cart-ordered:text',
    onConfirmText: 'common:got-it',
  });
  yield* put(getStoreInfo({ qrData: { storeId, extensionId }, mode, extensionInfo }));
  // The next change must find the new cart.
  yield* race([take(GET_STORE_INFO_SUCCESS), take(GET_STORE_INFO_FAILED)]);
  return true;
}
