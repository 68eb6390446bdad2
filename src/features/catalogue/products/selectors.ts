import type { RootState } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';
import { selectDeliveryOption } from '@/features/checkout/deliveryOptions/selectors';
import { selectCurrentStore } from '@/features/stores/storeFinder/selectors';
import { whichDelivery } from '@/utils/delivery';

/** The store whose prices and stock count: where the order is collected, or the one that delivers. */
export const selectSalesStoreId = (state: RootState) =>
  whichDelivery(selectCurrentStore(state), selectDeliveryOption(state))?.storeId;

/** Whose prices a list shows. Without the flag the back-end answers those of the loyalty programme. */
export const selectPriceQuery = (state: RootState) => ({
  storeId: selectSalesStoreId(state),
  isRuvix: !!selectUser(state)?.ruvix,
});
export type PriceQuery = ReturnType<typeof selectPriceQuery>;
