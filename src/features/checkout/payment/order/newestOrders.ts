import { call, type SagaGenerator } from 'typed-redux-saga';

import { hasNoResponse, isNotFound } from '@/core/http/refusal';
import { SessionEnded } from '@/core/http/SessionEnded';

type Id = string | number;

/** The list in which a cart appears once it is ordered. */
export interface OrderList<O> {
  readonly fetchNewest: () => Promise<readonly O[]>;
  readonly idOf: (order: O) => Id | null | undefined;
  readonly loadCart: () => SagaGenerator<unknown>;
  /** Whether the cart may still be ordered by a running request, so that its existence proves nothing. */
  readonly isOrdering?: () => SagaGenerator<boolean>;
}

/** Whether the cart has become an order: nothing else removes it. */
export function* isCartOrdered({ loadCart }: Pick<OrderList<unknown>, 'loadCart'>) {
  try {
    yield* loadCart();
    return false;
  } catch (error) {
    if (isNotFound(error)) return true;
    throw error;
  }
}

/** Returns the newest orders. Undefined if the list fails but the cart still exists, and so isn't ordered. */
export function* fetchNewestOrders<O>(list: OrderList<O>) {
  try {
    return yield* call(list.fetchNewest);
  } catch (error) {
    if (error instanceof SessionEnded || hasNoResponse(error)) throw error;
    if ((list.isOrdering && (yield* list.isOrdering())) || (yield* isCartOrdered(list))) throw error;
    return undefined;
  }
}

/** Returns the order that the cart has become since the known ones were listed; undefined if it wasn't ordered. */
export function* findNewOrder<O>(list: OrderList<O>, knownIds: readonly Id[] | null | undefined) {
  const newest = yield* fetchNewestOrders(list);
  if (!newest || (!knownIds && !(yield* isCartOrdered(list)))) return undefined;
  const firstKnown = newest.findIndex((order) => knownIds?.includes(list.idOf(order) ?? ''));
  // Ignores orders below the known ones: they are old and have only moved up the list.
  return firstKnown < 0 ? newest[0] : newest.slice(0, firstKnown)[0];
}
