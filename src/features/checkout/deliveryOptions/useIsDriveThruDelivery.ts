import type { OrderModel } from '@/core/models/OrderModel';
import { isPickUp } from '@/core/models/StoreDeliveryModel';
import { useAppSelector } from '@/core/state';

import { selectDeliveryOption } from './selectors';

/** Whether the customer picks up a placed order in a store; without one, whether that holds for the cart. */
export const useIsDriveThruDelivery = (order?: OrderModel) =>
  useAppSelector((state) => isPickUp(order ? { name: order.deliveryType } : selectDeliveryOption(state)));
