import type { OrderModel } from '@/core/models/OrderModel';

/** The orders placed in one purchase. */
export interface OrderGroup {
  readonly basketGroupId: OrderModel['basketGroupId'];
  readonly groupedBaskets: readonly OrderModel[];
}

/** Groups orders by purchase, in order of first appearance. */
export const groupOrdersByBasketGroup = (orders: readonly OrderModel[]): readonly OrderGroup[] =>
  Array.from(Map.groupBy(orders, ({ basketGroupId }) => basketGroupId || undefined)).map(
    ([basketGroupId, groupedBaskets]) => ({ basketGroupId, groupedBaskets }),
  );
