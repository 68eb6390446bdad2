/*
 * Plain reads from two slices: the basket's delivery from `deliveryOptions`, the offered options
 * from `deliveryOptionsSelect`.
 */
import type { RootState } from '@/core/state';

/** Delivery of the basket. */
export const selectDeliveryOption = (state: RootState) => state.deliveryOptions.deliveryOption;
export const selectOfferedOptions = (state: RootState) => state.deliveryOptionsSelect.options;
export const selectAreOptionsLoading = (state: RootState) => state.deliveryOptionsSelect.isLoading;
