/*
 * Joins each delivery option with its card type, its schedule and the freight derived from that,
 * keeping the order of the options.
 */
import type { ScheduleEntry } from '@/features/schedule/DeliveryScheduleReducer';

import type { Freight } from './components/ZOVDeliveryCard';
import { type CardType, ZOVDeliveryTitleTypes } from './deliveryNames';
import type { DeliveryOption } from './DeliveryOption';

/** An option with all that its card shows. */
export interface OfferedDelivery extends DeliveryOption {
  readonly freight: Freight;
  readonly deliveryType: CardType;
  readonly scheduleOption: ScheduleEntry | undefined;
}

/** The first day, and what the first slot costs. */
function freightOf(schedule: ScheduleEntry | undefined): Freight {
  // The first entry counts as the first day, so the order of the keys matters.
  const [first] = Object.entries(schedule?.freightsScheduled ?? {});
  if (!first) return { day: 'delivery:card:freight:calculate' };
  const [day, [freight]] = first;
  const price = freight?.freightValues[0]?.price;
  // A key '05/11/2024' with the price '9.90' gives '05/11' and 9.9. A day without a price gives
  // null.
  return { day: day.slice(0, 5), price: price === undefined ? null : Number.parseFloat(price) };
}

/** Options that nobody has a name for are left out. */
export function getFilteredDeliveryOptions(
  options: readonly DeliveryOption[],
  schedules: readonly ScheduleEntry[],
  customNames: Readonly<Record<string, CardType | undefined>> | null | undefined,
): readonly OfferedDelivery[] {
  return options.flatMap((option) => {
    // A custom name takes precedence over the built-in one.
    const deliveryType = customNames?.[option.name] ?? ZOVDeliveryTitleTypes[option.name];
    if (!deliveryType) return [];
    const scheduleOption = schedules.find(({ typeId }) => typeId === option.typeId);
    // 'Store 12 - Centre' becomes 'Centre'; a name without '- ' becomes null.
    const storeName = option.storeName?.split('- ')[1]?.trim() ?? null;
    return [{ ...option, freight: freightOf(scheduleOption), deliveryType, scheduleOption, storeName }];
  });
}
