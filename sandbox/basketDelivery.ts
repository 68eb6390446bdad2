import type { Basket, BasketGroup, Line } from './baskets.ts';
import { deliveriesTo, PICK_UP } from './data/deliveries.ts';
import { type Slot, barrelOf, nextSlots } from './data/slots.ts';
import { freightTo } from './freight.ts';

/** When a basket is delivered: a slot of the store, or a seller's way of sending. */
export type Schedule = Readonly<Record<string, unknown>> & {
  readonly barrelDay?: string;
  readonly barrelHourIni?: string;
  readonly intelipostMethodId?: number;
};

/** Where the store delivers the goods, in the app's field names. */
export interface Delivery {
  readonly storeId?: number;
  readonly storeDeliveryTypeId?: number;
  readonly zipCode?: string;
  readonly addressId?: number;
}

export const isDynamic = ({ creationType }: Basket) =>
  creationType === 'MARKETPLACE' || creationType === 'CHECKOUT_CD_NAL';
export const isPickUp = ({ delivery }: BasketGroup) => delivery.storeDeliveryTypeId === PICK_UP.typeId;
export const unitsOf = (lines: readonly Line[]) => lines.reduce((sum, { quantity }) => sum + quantity, 0);

/**
 * Sets where and how the goods are sent. A slot belongs to one delivery type and a way of sending to one address, so
 * a change drops them.
 */
export function deliver(group: BasketGroup, sent: Delivery) {
  const isForSellersOnly = sent.storeDeliveryTypeId === undefined;
  if (!isForSellersOnly) {
    const delivery = { ...group.delivery, ...sent };
    const { storeId, storeDeliveryTypeId, zipCode } = group.delivery;
    const isSame =
      storeId === delivery.storeId &&
      storeDeliveryTypeId === delivery.storeDeliveryTypeId &&
      (isPickUp(group) || zipCode === delivery.zipCode);
    group.delivery = delivery;
    if (!isSame) for (const basket of group.baskets) if (!isDynamic(basket)) basket.schedule = undefined;
  }
  if (isForSellersOnly || !isPickUp(group)) {
    if (group.sellersAddressId !== sent.addressId) {
      for (const basket of group.baskets.filter(isDynamic)) {
        basket.schedule = undefined;
        basket.isQuoted = false;
      }
    }
    group.sellersAddressId = sent.addressId;
  }
}

/** Returns the chosen delivery type; undefined when it is no longer offered. */
export function deliveryType({ department, delivery }: BasketGroup) {
  return deliveriesTo(delivery.zipCode ?? '', department).find(
    ({ type }) => type.typeid === delivery.storeDeliveryTypeId,
  )?.type;
}

function slots(group: BasketGroup): readonly Slot[] {
  return isPickUp(group) ? nextSlots() : (deliveryType(group)?.slots() ?? []);
}

export function isSlotOpen(group: BasketGroup, { barrelDay, barrelHourIni = '' }: Schedule) {
  return slots(group)
    .map(barrelOf)
    .some((slot) => slot.barrelDay === barrelDay && slot.initialHour.startsWith(barrelHourIni));
}

/** Returns the ways to send a basket to the customer's address; empty where nobody delivers. */
export function waysToSend(group: BasketGroup, { lines }: Basket) {
  const address = group.customer.account.addresses.find(({ id }) => id === group.sellersAddressId);
  return freightTo(address?.cep ?? '', unitsOf(lines)).map(({ cost, days }, i) => ({
    methodId: i + 1,
    cost,
    estimateBusinessDays: days,
  }));
}
