/*
 * Draws one card for each delivery option that has a display name, combining the options of
 * `deliveryOptionsSelect` with the schedules of another slice. A press marks the option in the
 * store, and the mark comes back as `selected`; confirming it is left to others.
 */
import { useMemo } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/state';

import { select } from '../actions';
import { EXPRESS, FOR_NOW } from '../deliveryNames';
import { getFilteredDeliveryOptions } from '../getFilteredDeliveryOptions';
import { selectDeliverySettings } from '../settings';
import { ZOVDeliveryCard } from './ZOVDeliveryCard';

/** The deliveries to the customer's address. */
export function DeliveryOptionsSection() {
  const dispatch = useAppDispatch();
  const { options, selected } = useAppSelector(({ deliveryOptionsSelect }) => deliveryOptionsSelect);
  const schedules = useAppSelector(({ schedule }) => schedule.options);
  const { customDeliveryOptionsLabel } = useAppSelector(selectDeliverySettings);
  // The join builds new objects on each run, so it is repeated only when one of its three sources
  // changes.
  const offered = useMemo(
    () => getFilteredDeliveryOptions(options, schedules, customDeliveryOptionsLabel),
    [options, schedules, customDeliveryOptionsLabel],
  );

  return offered.map((option) => {
    const { typeId, name, isAvailable, scheduleOption, deliveryType, freight, storeName } = option;
    // Both are needed: an option reported as available but without a schedule entry is still
    // disabled and shows the warning that there is no date.
    const isFree = !!scheduleOption && !!isAvailable;
    return (
      <ZOVDeliveryCard
        key={typeId}
        deliveryType={deliveryType}
        freight={freight}
        storeName={storeName}
        isExpress={name === EXPRESS}
        isForNow={name === FOR_NOW}
        selected={selected?.typeId === typeId}
        disabled={!isFree}
        errorText={isFree ? undefined : 'store:warning:no-schedule-date'}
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
