import { useAppSelector } from '@/core/state';
import { isPickUp } from '@/models/StoreDeliveryModel';

import { selectDeliveryOption } from './selectors';

/** The customer collects the order at a store. */
export const useIsDriveThruDelivery = () => useAppSelector((state) => isPickUp(selectDeliveryOption(state)));
