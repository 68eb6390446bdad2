/*
 * Looks up a delivery name by key, from the most specific source to the most general: the open
 * department, the app settings, the built-in titles and finally a default text key.
 */
import { isPickUp } from '@/core/models/StoreDeliveryModel';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { useAppSelector } from '@/core/state';

import { type CardType, DepartmentCustomDeliveryNames, STORE, ZOVDeliveryTitleTypes } from './deliveryNames';
import type { DeliveryOption } from './DeliveryOption';
import { selectDeliverySettings } from './settings';

/** Returns the name of a delivery option, as a text key or text. */
export function useDeliveryCustomName(option: DeliveryOption | null | undefined): string {
  const running = useAppSelector(selectCurrentRunning);
  const { customDeliveryOptionsLabel } = useAppSelector(selectDeliverySettings);
  const key = (isPickUp(option) ? STORE : option?.name) ?? '';
  const own = running ? DepartmentCustomDeliveryNames[running]?.[key] : undefined;
  // The later spread wins: if the settings title a key "A" and the department titles it "B", the
  // result is "B".
  const custom: Partial<CardType> = { ...customDeliveryOptionsLabel?.[key], ...own };
  return custom.title ?? ZOVDeliveryTitleTypes[key]?.title ?? 'delivery:default-value';
}
