import { call, put } from 'typed-redux-saga';

import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import { isRefused } from '@/core/http/refusal';
import { requireList } from '@/core/http/requireValue';
import { select } from '@/core/state';
import {
  fetchNewestOrders,
  findNewOrder,
  isCartOrdered,
  type OrderList,
} from '@/features/checkout/payment/order/newestOrders';
import { marketplaceService } from '@/features/checkout/payment/services';
import { currentCart, loadCart } from '@/features/scan/scanCart/sagas/cartRequests';
import { ScanGoMyOrdersService } from '@/features/scan/scanOrders/ScanGoMyOrdersService';
import { selectScanStore } from '@/features/scan/scanStore/selectors';
import { isRecentlySent } from '@/platform/storage/pendingOperations';

import { OrderStage, setAttempt } from '../actions';
import { selectScanPayment } from '../selectors';
import { handlePlacedOrder } from './conclusion';

const { CREDIT_CARD, PIX } = ZOVPaymentMethodTypeEnum;

const service = new ScanGoMyOrdersService();

interface Purchase {
  readonly orderId: string | number;
  readonly soldDate?: string;
  readonly totalPricePromotion?: number;
  readonly store?: { readonly name?: string } | null;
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

/** Runs before a cart's first payment, so that its purchase can be told from earlier ones. */
export function* loadPurchasesBefore() {
  if (yield* select(({ scanPayment }) => scanPayment.purchasesBefore)) return;
  const newest = yield* fetchNewestOrders(purchases);
  if (newest) yield* put(setAttempt({ purchasesBefore: newest.map(({ orderId }) => orderId) }));
}

/**
 * Whether the purchase was made from the cart: another phone may have bought something else, in another store. Its store
 * and total are enough, even while the cart still exists, since a wrong "no" lets the customer pay twice.
 */
function* isOfCart({ totalPricePromotion, store }: Purchase) {
  const { storeInfo } = yield* select(selectScanStore);
  const { totalPricePromotion: total } = yield* currentCart();
  return (totalPricePromotion === total && store?.name === storeInfo.name) || (yield* isCartOrdered(purchases));
}

/**
 * If the cart has become an order since this phone sent a payment, opens the receipt or the Pix code, and returns true.
 * Another phone may have ordered it instead: with the same payment method that makes no difference, with a different
 * one the order is left to that phone.
 */
export function* openOrderIfPlaced() {
  const { finishedOrder, sentOptionCodes, purchasesBefore } = yield* select(selectScanPayment);
  if (sentOptionCodes.length === 0 || finishedOrder.id) return false;
  const purchase = yield* findNewOrder(purchases, purchasesBefore);
  if (!purchase || !(yield* isOfCart(purchase))) return false;
  const method = (yield* fetchPixStatus()) ? PIX : CREDIT_CARD;
  if (!sentOptionCodes.includes(method)) return false;
  yield* handlePlacedOrder({ id: purchase.orderId, soldDate: purchase.soldDate }, method);
  return true;
}
