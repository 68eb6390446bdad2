import type { RootState } from '@/core/state';
import { whichDelivery } from '@/utils/delivery';

/** The store whose prices and stock count: where the order is collected, or the one that delivers. */
export const selectSalesStoreId = ({ store, deliveryOptions }: RootState) =>
  whichDelivery(store.currentStore, deliveryOptions?.deliveryOption)?.storeId;
