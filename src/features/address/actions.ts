import type { PickUpStore } from '@/features/store/PickUpStore';

export const UPDATE_DELIVERY_ADDRESS_STORE = 'ADDRESS.UPDATE_DELIVERY_ADDRESS_STORE';

/** The goods go to this store, where the customer collects them. */
export const updateDeliveryAddressStore = (store: PickUpStore) =>
  ({ type: UPDATE_DELIVERY_ADDRESS_STORE, payload: store }) as const;
