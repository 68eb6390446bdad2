import { call } from 'typed-redux-saga';

import { getCustomerId } from '@/core/http/token';
import { select } from '@/core/state';
import { pendingOperations } from '@/platform/storage/pendingOperations';

import type { UnfinishedOrder } from '../actions';
import { selectPaymentState } from '../selectors';

/** Orders that are being placed or wait for their Pix payment, by cart. After a restart the app continues with them. */
const orders = pendingOperations<UnfinishedOrder>('order', getCustomerId);

export function* saveUnfinishedOrder(id?: string | number, waitsMs?: number | null) {
  const { knownOrders, pixAmount, sentAt } = yield* select(selectPaymentState);
  if (!knownOrders) return;
  // Only orders that wait for their Pix payment are saved with a number.
  const placed = id !== undefined && { id, pixAmount: pixAmount ?? 0, expiresAt: waitsMs ? Date.now() + waitsMs : 0 };
  const order: UnfinishedOrder = { knownOrders, pixAmount, sentAt, ...placed };
  yield* call(orders.save, String(knownOrders.cartId), order);
}

/** Keeps an order that seems to have failed: a slow back-end may still place it, and replace its cart. */
export function* saveFailedOrder() {
  const { knownOrders, pixAmount, sentAt } = yield* select(selectPaymentState);
  if (!knownOrders) return;
  yield* call(orders.save, String(knownOrders.cartId), { knownOrders, pixAmount, sentAt, hasFailed: true });
}

/** Returns the orders without an outcome, the latest first. */
export const restoreUnfinishedOrders = async () => [...(await orders.restore()).values()].toReversed();

/** Removes the current order, whose outcome is known. */
export function* removeUnfinishedOrder() {
  const { knownOrders } = yield* select(selectPaymentState);
  if (knownOrders) yield* call(orders.remove, String(knownOrders.cartId));
}
