import { call } from 'typed-redux-saga';

import { select } from '@/core/state';
import { StorageService } from '@/core/storage/StorageService';

import type { UnfinishedOrder } from '../actions';
import { selectPaymentState } from '../selectors';

/**
 * Storage key of the order that is being placed or waits for its Pix payment. After a restart the app continues with
 * it.
 */
export const UNFINISHED_ORDER = 'CHECKOUT_UNFINISHED_ORDER';

/** Ignores a full storage, which must not prevent a payment. */
export function* saveUnfinishedOrder(id?: string | number, waitsMs?: number | null) {
  const { knownOrders, pixAmount, sentAt } = yield* select(selectPaymentState);
  if (!knownOrders) return;
  const placed = id !== undefined && { id, expiresAt: waitsMs ? Date.now() + waitsMs : 0 };
  const order: UnfinishedOrder = { knownOrders, pixAmount, sentAt, ...placed };
  yield* call(() => StorageService.setObject(UNFINISHED_ORDER, order).catch(() => {}));
}

export const restoreUnfinishedOrder = () =>
  StorageService.getObject<UnfinishedOrder>(UNFINISHED_ORDER).catch(() => undefined);

export const removeUnfinishedOrder = () => StorageService.remove(UNFINISHED_ORDER).catch(() => {});
