import { useAppSelector } from '@/core/state';
import { isPickUp } from '@/utils/delivery';

declare module '@/core/state' {
  interface RootState {
    deliveryOptions?: { readonly deliveryOption?: { readonly type?: string | null } | null };
  }
}

/** Whether the customer collects the order at the store. */
export const useIsDriveThruDelivery = () =>
  useAppSelector(({ deliveryOptions }) => isPickUp(deliveryOptions?.deliveryOption));
