import type { OrderModel } from '@/models/OrderModel';

/** What was bought at one time. */
export interface OrderGroup {
  readonly basketGroupId: OrderModel['basketGroupId'];
  readonly groupedBaskets: readonly OrderModel[];
}

/** One group for each purchase, in the order in which they first come. */
export const groupOrdersByBasketGroup = (orders: readonly OrderModel[]): readonly OrderGroup[] =>
  Array.from(Map.groupBy(orders, ({ basketGroupId }) => basketGroupId || undefined)).map(
    ([basketGroupId, groupedBaskets]) => ({ basketGroupId, groupedBaskets }),
  );
