import { type OrderStatus, ZOVOrderStatusEnum } from '@/core/enums/ZOVOrderStatusEnum';
import { getText } from '@/core/getText';
import type { OrderAddress, OrderModel } from '@/core/models/OrderModel';
import { plannedDay } from '@/utils/dates';
import { keepHoursTogether } from '@/utils/texts';

const statuses: Readonly<Record<string, OrderStatus | undefined>> = ZOVOrderStatusEnum;

/** Undefined for an unknown status. */
export const statusOf = (code: string | null | undefined) => (code ? statuses[code] : undefined);

/** An order under review that needs rescheduling shows as "waiting for the customer". */
export const shownStatusCode = ({ statusCode, needReschedule }: Pick<OrderModel, 'statusCode' | 'needReschedule'>) =>
  statusCode === 'NEAS' && needReschedule ? 'NRSC' : statusCode;

interface Estimate {
  readonly businessDays?: number | null | undefined;
  readonly day?: string | null | undefined;
  readonly ini?: string | null | undefined;
  readonly end?: string | null | undefined;
}

/** When an order arrives; empty without a date. */
export function deliveryEstimate({ businessDays, day, ini, end }: Estimate) {
  const key = 'order-tracking:general-data:estimate-date-delivery';
  if (businessDays) return getText(`${key}:estimate-value`, { estimateDays: businessDays });
  if (!day) return '';
  return keepHoursTogether(
    getText(`${key}:value`, { day: plannedDay(day), beginningHour: ini ?? '', finishingHour: end ?? '' }),
  );
}

const streetKinds =
  /^Rua (?=(?:rua|r\.|avenida|av\.?|alameda|al\.|travessa|praça|largo|estrada|rodovia|via|viela|vila|quadra) )/i;

/** Returns the address on one line, which starts with "Rua" unless the street brings its own type. */
export function addressLine({ street, number, neighborhood, city, state, cep }: OrderAddress) {
  const parts = { street, number, neighborhood, city, state, cep };
  const params = Object.fromEntries(Object.entries(parts).map(([name, value]) => [name, value ?? '']));
  return getText('order-tracking:address-info:address', params).replace(streetKinds, '');
}
