/*
 * Combines the loaded options with the schedules and the custom labels from the settings, and
 * passes the resulting deliveries on to the cards.
 */
import { useMemo } from 'react';

import { useAppSelector } from '@/core/state';
import { selectScheduleOptions } from '@/features/checkout/schedule/selectors';

import { getFilteredDeliveryOptions } from '../getFilteredDeliveryOptions';
import { selectDeliverySettings } from '../settings';
import { DeliveryCards } from './DeliveryCards';

/** The grocery store's deliveries to the customer's address. */
export function DeliveryOptionsSection() {
  const options = useAppSelector(({ deliveryOptionsSelect }) => deliveryOptionsSelect.options);
  const schedules = useAppSelector(selectScheduleOptions);
  const { customDeliveryOptionsLabel } = useAppSelector(selectDeliverySettings);
  // Computed again only when one of the three inputs changes, so other renders pass the same list
  // on.
  const offered = useMemo(
    () => getFilteredDeliveryOptions(options, schedules, customDeliveryOptionsLabel),
    [options, schedules, customDeliveryOptionsLabel],
  );
  return <DeliveryCards offered={offered} />;
}
