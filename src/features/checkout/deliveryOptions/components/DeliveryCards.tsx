/*
 * Turns the offered deliveries into radio cards and writes the pressed one into the state, from
 * where the selection comes back to mark its card.
 */
import { useAppDispatch, useAppSelector } from '@/core/state';

import { select } from '../actions';
import { EXPRESS, FOR_NOW } from '../deliveryNames';
import type { OfferedDelivery } from '../getFilteredDeliveryOptions';
import { ZOVDeliveryCard } from './ZOVDeliveryCard';

/** Cards for the deliveries to the customer's address. */
export function DeliveryCards({ offered }: { readonly offered: readonly OfferedDelivery[] }) {
  const dispatch = useAppDispatch();
  const selected = useAppSelector(({ deliveryOptionsSelect }) => deliveryOptionsSelect.selected);
  return offered.map((option) => {
    const { typeId, name, isAvailable, scheduleOption, deliveryType, freight, storeName } = option;
    // Both are needed: an available delivery without a schedule can't be chosen.
    const isFree = !!scheduleOption && !!isAvailable;
    // Without this check a delivery without typeId would look selected while nothing is, since
    // undefined equals undefined. Such a card is also disabled without the warning about missing
    // dates, which is meant for deliveries that do have a typeId.
    const isServed = typeId !== undefined;
    return (
      <ZOVDeliveryCard
        key={typeId ?? name}
        deliveryType={deliveryType}
        freight={freight}
        storeName={storeName}
        isExpress={name === EXPRESS}
        isForNow={name === FOR_NOW}
        selected={isServed && selected?.typeId === typeId}
        disabled={!isFree}
        errorText={isFree || !isServed ? undefined : 'store:warning:no-schedule-date'}
        {...(scheduleOption && {
          initialHourFreight: option.ini,
          endHourFreight: option.end,
          text: option.text,
        })}
        onPress={() => dispatch(select(option))}
        testID={`delivery:${name}`}
      />
    );
  });
}
