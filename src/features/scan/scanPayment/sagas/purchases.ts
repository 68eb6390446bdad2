import { call, put } from 'typed-redux-saga';

import { isNotFound, hasNoResponse } from '@/core/http/refusal';
import { requireValue } from '@/core/http/requireValue';
import { SessionEnded } from '@/core/http/SessionEnded';
import { select } from '@/core/state';
import { readCart } from '@/features/scan/scanCart/sagas/cartRequests';
import { ScanGoMyOrdersService } from '@/features/scan/scanOrders/ScanGoMyOrdersService';

import { notePurchases } from '../actions';

const service = new ScanGoMyOrdersService();

interface Purchase {
  readonly orderId: string | number;
  readonly soldDate?: string;
}

function* fetchLatestPurchases() {
  const { content } = yield* call(() => service.getMyOrders(0));
  return requireValue(content?.content, 'purchases') as readonly Purchase[];
}

/** Nothing but an order takes the cart away. */
function* isCartGone() {
  try {
    yield* readCart();
    return false;
  } catch (error) {
    if (isNotFound(error)) return true;
    throw error;
  }
}

/** The purchase that was not there before the payment; the newest come first. */
export function* findNewPurchase() {
  const before = yield* select(({ scanPayment }) => scanPayment.purchasesBefore);
  const newest = yield* fetchLatestPurchases();
  if (!before) return (yield* isCartGone()) ? newest[0] : undefined;
  const firstKnown = newest.findIndex(({ orderId }) => before.includes(orderId));
  const [purchase] = firstKnown < 0 ? newest : newest.slice(0, firstKnown);
  return purchase;
}

/**
 * Before a cart's first payment notes what is there; before each other one looks whether the last has got through. A list
 * that is out of order stops nobody from paying a cart that is still there.
 */
export function* checkPurchases() {
  try {
    if (yield* select(({ scanPayment }) => scanPayment.purchasesBefore)) return yield* findNewPurchase();
    yield* put(notePurchases((yield* fetchLatestPurchases()).map(({ orderId }) => orderId)));
  } catch (error) {
    if (error instanceof SessionEnded || hasNoResponse(error) || (yield* isCartGone())) throw error;
  }
  return undefined;
}
