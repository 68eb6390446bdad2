import { ZOVCreationTypeEnum } from '@/core/enums/ZOVCreationTypeEnum';
import { useAppDispatch } from '@/core/state';
import type { Basket } from '@/models/Basket';

import { navigateToScheduleScreen } from '../actions';

/** Selects the basket's fields about the delivery. */
export const selectSellerDelivery = (basket: Basket | undefined) => ({
  id: basket?.id as string | number | undefined,
  isDynamicDelivery: !!basket?.isDynamicDelivery,
  estimateDays: basket?.sellerFreight?.sellerDeliveryEstimateDays,
  description: basket?.description,
  isNal: basket?.creationType === ZOVCreationTypeEnum.CHECKOUT_NAL,
  addressId: basket?.addressId,
  schedule: basket?.schedule,
});

type SellerDelivery = Pick<ReturnType<typeof selectSellerDelivery>, 'id' | 'isNal' | 'description'>;

/** Returns a function that opens the selection of a slot for the basket. */
export function useOpenSlots({ id, isNal, description }: SellerDelivery) {
  const dispatch = useAppDispatch();
  return () => {
    const deliveryInfo = { isNal, deliveryDescription: description ?? undefined };
    dispatch(navigateToScheduleScreen({ deliveryInfo, basketId: id ?? '' }));
  };
}
