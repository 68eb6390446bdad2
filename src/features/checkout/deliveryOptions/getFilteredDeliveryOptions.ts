import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import type { ScheduleEntry } from '@/features/checkout/schedule/DeliveryScheduleReducer';

import type { Freight } from './components/ZOVDeliveryCard';
import {
  type CardType,
  DepartmentCustomDeliveryNames,
  EXPRESS_TWO_HOURS,
  ZOVDeliveryTitleTypes,
} from './deliveryNames';
import type { DeliveryOption } from './DeliveryOption';

/** An option with all that its card shows. */
export interface OfferedDelivery extends DeliveryOption {
  readonly freight: Freight;
  readonly deliveryType: CardType;
  readonly scheduleOption: ScheduleEntry | undefined;
}

/** The first day, and what the first slot costs. */
function freightOf(schedule: ScheduleEntry | undefined): Freight {
  const [first] = Object.entries(schedule?.freightsScheduled ?? {});
  if (!first) return { day: 'delivery:card:freight:calculate' };
  const [day, [freight]] = first;
  const price = freight?.freightValues[0]?.price;
  return { day: day.slice(0, 5), price: price === undefined ? null : Number.parseFloat(price) };
}

type Names = Readonly<Record<string, CardType | undefined>> | null | undefined;

/** How an option is shown in a store variant: as the variant calls it, or else the settings, or else the app. */
export function formatDeliveryOptions(names: Names, optionName: string, variant?: ZOVEcomTypeEnum | null) {
  const own = variant ? DepartmentCustomDeliveryNames[variant]?.[optionName] : undefined;
  return own ?? names?.[optionName] ?? ZOVDeliveryTitleTypes[optionName];
}

/** Options without a known name are left out. */
export function getFilteredDeliveryOptions(
  options: readonly DeliveryOption[],
  schedules: readonly ScheduleEntry[],
  customNames: Names,
  variant?: ZOVEcomTypeEnum | null,
): readonly OfferedDelivery[] {
  return options.flatMap((option) => {
    const deliveryType = formatDeliveryOptions(customNames, option.name, variant);
    if (!deliveryType) return [];
    const scheduleOption = schedules.find(({ typeId }) => typeId !== undefined && typeId === option.typeId);
    const storeName = option.storeName?.split('- ')[1]?.trim() ?? null;
    return [{ ...option, freight: freightOf(scheduleOption), deliveryType, scheduleOption, storeName }];
  });
}

/**
 * The deliveries of a department store, of those that it can have. The wine store names them all: what doesn't reach
 * the address can't be chosen.
 */
export function optionsOfDepartment(
  options: readonly DeliveryOption[],
  possibleOptions: readonly string[],
  variant: ZOVEcomTypeEnum | null,
): readonly DeliveryOption[] {
  if (variant !== ZOVEcomTypeEnum.ADEGA) return options.filter(({ name }) => possibleOptions.includes(name));
  return possibleOptions.flatMap((name) => {
    const option = options.find((one) => one.name.trim() === name);
    if (option) return { ...option, name };
    return name === EXPRESS_TWO_HOURS ? [] : { name };
  });
}
