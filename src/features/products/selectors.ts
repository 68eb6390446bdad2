import type { RootState } from '@/core/state';
import { selectDeliveryOption } from '@/features/deliveryOptions/selectors';
import { whichDelivery } from '@/utils/delivery';

/** The store whose prices and stock count: where the order is collected, or the one that delivers. */
export const selectSalesStoreId = (state: RootState) =>
  whichDelivery(state.store.currentStore, selectDeliveryOption(state))?.storeId;
