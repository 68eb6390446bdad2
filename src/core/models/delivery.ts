import { ZOVOrderDeliveryTypeEnum } from '@/core/enums/ZOVOrderDeliveryTypeEnum';

import { isPickUp } from './StoreDeliveryModel';

interface Served {
  readonly address?: { readonly deliveryAddress?: { readonly erp_code?: string | null } | null };
  readonly deliveryOptions?: { readonly deliveryOption?: { readonly erpCode?: string | null } | null };
}

/** Returns from the app's state the code of the store that serves the customer's address. */
export const getErpCode = ({ address, deliveryOptions }: Served) =>
  address?.deliveryAddress?.erp_code || deliveryOptions?.deliveryOption?.erpCode || undefined;

export const isOrderDeliveryTypeDriveThru = (deliveryType?: string | null) =>
  deliveryType === ZOVOrderDeliveryTypeEnum.DRIVE_THRU;

interface Option {
  readonly name?: string | null;
  readonly type?: string | null;
  readonly typeId?: unknown;
}

const hasSameName = (chosen: Option) => (option: Option) => option.name?.trim() === chosen.name?.trim();

export const findFirstDefaultDeliveryOption = <O extends Option>(chosen: Option, options: readonly O[]) =>
  options.find(({ typeId }) => typeId != null && typeId === chosen.typeId) ?? options.find(hasSameName(chosen));

interface SchedulePeriod<H> {
  readonly freightValues?: readonly H[];
}
interface ScheduledOption<H> extends Option {
  readonly freightsScheduled?: Readonly<Record<string, readonly SchedulePeriod<H>[]>> | null;
}

/** Returns a delivery option's days and hours; the first day and hour are selected. */
export function normalizeScheduleOptions<H, O extends ScheduledOption<H>>(
  chosen: Option,
  options: readonly O[],
  isByType = false,
) {
  const option = options.find(isByType ? ({ type }) => type === chosen.type : hasSameName(chosen));
  if (!option) return { options };
  const schedule = option.freightsScheduled ?? {};
  const days = Object.keys(schedule);
  const [day] = days;
  if (day === undefined) return { options, option, schedule, days };
  const hours = schedule[day]?.[0]?.freightValues ?? [];
  return { options, option, schedule, days, day, hours, hour: hours[0] };
}

/** Returns the store that fulfils the order: the current one for pick-up, else that of the delivery option. */
export const whichDelivery = <S, D extends { readonly type?: string | null } | null | undefined>(
  current: S,
  incoming: D,
): S | D => (isPickUp(incoming) ? current : incoming);
