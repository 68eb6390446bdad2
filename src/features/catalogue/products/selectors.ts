import { whichDelivery } from '@/core/models/delivery';
import type { RootState } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';
import { selectDeliveryOption } from '@/features/checkout/deliveryOptions/selectors';
import { selectCurrentStore } from '@/features/stores/storeFinder/selectors';

/** Store whose prices and stock apply: the pickup store, or the one that delivers. */
export const selectSalesStoreId = (state: RootState) =>
  whichDelivery(selectCurrentStore(state), selectDeliveryOption(state))?.storeId;

/** Query for the customer's prices. Without `isRuvix` the back-end returns those of the loyalty programme. */
export const selectPriceQuery = (state: RootState) => ({
  storeId: selectSalesStoreId(state),
  isRuvix: !!selectUser(state)?.ruvix,
});
export type PriceQuery = ReturnType<typeof selectPriceQuery>;
