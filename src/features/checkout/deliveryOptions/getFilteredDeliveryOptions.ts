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

/** An option with everything that its card shows. */
export interface OfferedDelivery extends DeliveryOption {
  readonly freight: Freight;
  readonly deliveryType: CardType;
  readonly scheduleOption: ScheduleEntry | undefined;
}

/** Returns the first available day and the price of its first slot. */
function freightOf(schedule: ScheduleEntry | undefined): Freight {
  const [first] = Object.entries(schedule?.freightsScheduled ?? {});
  if (!first) return { day: 'delivery:card:freight:calculate' };
  const [day, [freight]] = first;
  const price = freight?.freightValues[0]?.price;
  return { day: day.slice(0, 5), price: price === undefined ? null : Number.parseFloat(price) };
}

type Names = Readonly<Record<string, CardType | undefined>> | null | undefined;

/** Returns the label of an option: the store variant's own, else the one from the settings, else the default. */
export function formatDeliveryOptions(names: Names, optionName: string, variant?: ZOVEcomTypeEnum | null) {
  const own = variant ? DepartmentCustomDeliveryNames[variant]?.[optionName] : undefined;
  return own ?? names?.[optionName] ?? ZOVDeliveryTitleTypes[optionName];
}

/** Adds labels and prices to the options; leaves out those without a known name. */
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
 * Returns a department store's options among its possible ones. The wine store lists them all: those that don't reach
 * the address can't be selected.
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
