import { isPickUp } from '@/core/models/StoreDeliveryModel';
import { useAppSelector } from '@/core/state';

import { selectDeliveryOption } from './selectors';

/** Whether the customer picks up the order in a store. */
export const useIsDriveThruDelivery = () => useAppSelector((state) => isPickUp(selectDeliveryOption(state)));
