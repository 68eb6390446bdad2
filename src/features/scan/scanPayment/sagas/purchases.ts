import { call, put } from 'typed-redux-saga';

import { demand } from '@/core/http/demand';
import { select } from '@/core/state';
import { ScanGoMyOrdersService } from '@/features/scan/scanOrders/ScanGoMyOrdersService';

import { notePurchases } from '../actions';

const service = new ScanGoMyOrdersService();

interface Purchase {
  readonly orderId: string | number;
  readonly soldDate?: string;
}

function* fetchNewest() {
  const { content } = yield* call(() => service.getMyOrders(0));
  return demand(content?.content, 'purchases') as readonly Purchase[];
}

/** The purchase that was not there before the payment; the newest come first. */
export function* findNewPurchase() {
  const before = yield* select(({ scanPayment }) => scanPayment.purchasesBefore);
  if (!before) return undefined;
  const newest = yield* fetchNewest();
  const firstKnown = newest.findIndex(({ orderId }) => before.includes(orderId));
  const [purchase] = firstKnown < 0 ? newest : newest.slice(0, firstKnown);
  return purchase;
}

/** Before a cart's first payment notes what is there; before each other one looks whether the last has got through. */
export function* checkPurchases() {
  if (yield* select(({ scanPayment }) => scanPayment.purchasesBefore)) return yield* findNewPurchase();
  yield* put(notePurchases((yield* fetchNewest()).map(({ orderId }) => orderId)));
  return undefined;
}
