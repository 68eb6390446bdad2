import { put } from 'typed-redux-saga';

import { requireList } from '@/core/http/requireValue';
import { select } from '@/core/state';
import { fetchNewestOrders, findNewOrder, type OrderList } from '@/features/checkout/payment/order/newestOrders';
import { loadCart } from '@/features/scan/scanCart/sagas/cartRequests';
import { ScanGoMyOrdersService } from '@/features/scan/scanOrders/ScanGoMyOrdersService';
import { isRecentlySent } from '@/platform/storage/pendingOperations';

import { OrderStage, setKnownPurchases } from '../actions';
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

/** Returns the purchase that was added since the payment. */
export function* findNewPurchase() {
  return yield* findNewOrder(purchases, yield* select(({ scanPayment }) => scanPayment.purchasesBefore));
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
