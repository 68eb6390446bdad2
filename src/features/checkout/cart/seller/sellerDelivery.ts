import { shallowEqual } from 'react-redux';

import { ZOVCreationTypeEnum } from '@/core/enums/ZOVCreationTypeEnum';
import type { Basket } from '@/core/models/Basket';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { navigateToScheduleScreen } from '../actions';
import { selectSlot } from '../shop';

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

/** Returns the basket's slot; while another one is being saved, that one. */
export const useBasketSlot = ({ id, schedule }: Pick<ReturnType<typeof selectSellerDelivery>, 'id' | 'schedule'>) =>
  useAppSelector((state) => (state.cart.savingSlotOf === id ? selectSlot(state) : schedule), shallowEqual);

type SellerDelivery = Pick<ReturnType<typeof selectSellerDelivery>, 'id' | 'isNal' | 'description'>;

/** Returns a function that opens the selection of a slot for the basket. */
export function useOpenSlots({ id, isNal, description }: SellerDelivery) {
  const dispatch = useAppDispatch();
  return () => {
    const deliveryInfo = { isNal, deliveryDescription: description ?? undefined };
    dispatch(navigateToScheduleScreen({ deliveryInfo, basketId: id ?? '' }));
  };
}
