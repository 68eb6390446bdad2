/*
 * Narrows the loaded deliveries to those of one department and hands them to the cards. Options,
 * slots and custom labels come from the app's state, and the second filter works on the result of
 * the first.
 */
import { useMemo } from 'react';

import type { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { useAppSelector } from '@/core/state';
import { selectScheduleOptions } from '@/features/checkout/schedule/selectors';

import { ZOVPossibleDeliveryOptionsByDepartment } from '../deliveryNames';
import { getFilteredDeliveryOptions, optionsOfDepartment } from '../getFilteredDeliveryOptions';
import { selectDeliverySettings } from '../settings';
import { DeliveryCards } from './DeliveryCards';

/**
 * Stands in for a department that has no entry in the table of possible options.
 */
const none: readonly string[] = [];

/** A department store's deliveries to the customer's address. */
export function ScheduleOptionsByDepartment({ ecomType }: { readonly ecomType: ZOVEcomTypeEnum }) {
  const options = useAppSelector(({ deliveryOptionsSelect }) => deliveryOptionsSelect.options);
  const schedules = useAppSelector(selectScheduleOptions);
  const { customDeliveryOptionsLabel } = useAppSelector(selectDeliverySettings);
  // Filters again only when one of the four inputs changes; other renders pass the same `offered`
  // on.
  const offered = useMemo(() => {
    const possibleOptions = ZOVPossibleDeliveryOptionsByDepartment[ecomType] ?? none;
    const own = optionsOfDepartment(options, possibleOptions, ecomType);
    return getFilteredDeliveryOptions(own, schedules, customDeliveryOptionsLabel, ecomType);
  }, [options, schedules, customDeliveryOptionsLabel, ecomType]);
  return <DeliveryCards offered={offered} />;
}
