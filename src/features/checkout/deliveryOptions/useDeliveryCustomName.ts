import { selectCurrentRunning } from '@/core/shop/selectors';
import { useAppSelector } from '@/core/state';

import { type CardType, DepartmentCustomDeliveryNames, STORE, ZOVDeliveryTitleTypes } from './deliveryNames';
import { type DeliveryOption, isPickUp, PICK_UP_NAME } from './DeliveryOption';
import { selectDeliverySettings } from './settings';

/** What an option is called, as a text key or a text. */
export function useDeliveryCustomName(option: DeliveryOption | null | undefined): string {
  const running = useAppSelector(selectCurrentRunning);
  const { customDeliveryOptionsLabel } = useAppSelector(selectDeliverySettings);
  // Of a placed order only the name is known.
  const isCollected = isPickUp(option) || option?.name === PICK_UP_NAME;
  const key = (isCollected ? STORE : option?.name) ?? '';
  const own = running ? DepartmentCustomDeliveryNames[running]?.[key] : undefined;
  const custom: Partial<CardType> = { ...customDeliveryOptionsLabel?.[key], ...own };
  return custom.title ?? ZOVDeliveryTitleTypes[key]?.title ?? 'delivery:default-value';
}
