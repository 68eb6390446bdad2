import { call, put } from 'typed-redux-saga';

import { ZOVPaymentPixStatusEnum } from '@/core/enums/ZOVPaymentPixStatusEnum';
import { isRefused } from '@/core/http/refusal';
import { requireList } from '@/core/http/requireValue';
import { select } from '@/core/state';
import { fetchNewestOrders, findNewOrder, type OrderList } from '@/features/checkout/payment/order/newestOrders';
import { marketplaceService } from '@/features/checkout/payment/services';
import { currentCart, loadCart } from '@/features/scan/scanCart/sagas/cartRequests';
import { ScanGoMyOrdersService } from '@/features/scan/scanOrders/ScanGoMyOrdersService';
import { isRecentlySent } from '@/platform/storage/pendingOperations';

import { OrderStage, setKnownPurchases } from '../actions';
import { paymentMethods } from '../paymentMethods';
import { selectScanPayment } from '../selectors';

const service = new ScanGoMyOrdersService();

interface Purchase {
  readonly orderId: string | number;
  readonly soldDate?: string;
}

const purchases: OrderList<Purchase> = {
  async fetchNewest() {
    const { content } = await service.getMyOrders(0);
    return requireList(content?.content as readonly Purchase[] | null | undefined, 'purchases');
  },
  idOf: ({ orderId }) => orderId,
  loadCart,
  *isOrdering() {
    const { stage, sentAt } = yield* select(selectScanPayment);
    return stage === OrderStage.SENT && isRecentlySent(sentAt);
  },
};

/** Returns the status of the cart's Pix payment; undefined if the cart wasn't ordered by Pix. */
export function* fetchPixStatus() {
  const { basketGroupId } = yield* currentCart();
  try {
    return (yield* call(() => marketplaceService.fetchPixQrCode(basketGroupId))).content?.status;
  } catch (error) {
    if (isRefused(error)) return undefined;
    throw error;
  }
}

/** Returns the purchase that was added since the payment. Ignores one that another phone has yet to pay by Pix. */
export function* findNewPurchase() {
  const { purchasesBefore, sentOptionCode } = yield* select(selectScanPayment);
  const purchase = yield* findNewOrder(purchases, purchasesBefore);
  if (!purchase || !sentOptionCode || paymentMethods[sentOptionCode].isPaidLater) return purchase;
  return (yield* fetchPixStatus()) === ZOVPaymentPixStatusEnum.QRCODE_GENERATED ? undefined : purchase;
}

/**
 * Before a cart's first payment, stores the existing purchases. Before a retry, returns the purchase that the previous
 * attempt made, if any.
 */
export function* checkPurchases() {
  if (yield* select(({ scanPayment }) => scanPayment.purchasesBefore)) return yield* findNewPurchase();
  const newest = yield* fetchNewestOrders(purchases);
  if (newest) yield* put(setKnownPurchases(newest.map(({ orderId }) => orderId)));
  return undefined;
}
