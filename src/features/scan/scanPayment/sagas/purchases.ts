import { call, put } from 'typed-redux-saga';

import { hasNoResponse, isNotFound, isRecentlySent } from '@/core/http/refusal';
import { requireValue } from '@/core/http/requireValue';
import { SessionEnded } from '@/core/http/SessionEnded';
import { select } from '@/core/state';
import { loadCart } from '@/features/scan/scanCart/sagas/cartRequests';
import { ScanGoMyOrdersService } from '@/features/scan/scanOrders/ScanGoMyOrdersService';

import { setKnownPurchases, OrderStage } from '../actions';

const service = new ScanGoMyOrdersService();

interface Purchase {
  readonly orderId: string | number;
  readonly soldDate?: string;
}

/** Whether the cart has become an order: nothing else removes it. */
function* isCartGone() {
  try {
    yield* loadCart();
    return false;
  } catch (error) {
    if (isNotFound(error)) return true;
    throw error;
  }
}

/**
 * Returns the latest purchases, newest first. Returns undefined if the list fails but the cart still exists, and so is
 * unpaid; throws if a payment may still be running.
 */
function* fetchLatestPurchases() {
  try {
    const { content } = yield* call(() => service.getMyOrders(0));
    return requireValue(content?.content, 'purchases') as readonly Purchase[];
  } catch (error) {
    const { stage, sentAt } = yield* select(({ scanPayment }) => scanPayment);
    const isPaying = stage === OrderStage.SENT && isRecentlySent(sentAt);
    if (error instanceof SessionEnded || hasNoResponse(error) || isPaying || (yield* isCartGone())) throw error;
    return undefined;
  }
}

/** Returns the purchase that was added since the payment. */
export function* findNewPurchase() {
  const before = yield* select(({ scanPayment }) => scanPayment.purchasesBefore);
  const newest = yield* fetchLatestPurchases();
  if (!newest) return undefined;
  if (!before) return (yield* isCartGone()) ? newest[0] : undefined;
  const firstKnown = newest.findIndex(({ orderId }) => before.includes(orderId));
  const [purchase] = firstKnown < 0 ? newest : newest.slice(0, firstKnown);
  return purchase;
}

/**
 * Before a cart's first payment, stores the existing purchases. Before a retry, returns the purchase that the previous
 * attempt made, if any.
 */
export function* checkPurchases() {
  if (yield* select(({ scanPayment }) => scanPayment.purchasesBefore)) return yield* findNewPurchase();
  const newest = yield* fetchLatestPurchases();
  if (newest) yield* put(setKnownPurchases(newest.map(({ orderId }) => orderId)));
  return undefined;
}
