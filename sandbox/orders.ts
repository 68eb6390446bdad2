import type { Baskets, CreationType, Line } from './baskets.ts';
import type { Address, Customer } from './data/customers.ts';
import { PICK_UP, schedulesOf } from './data/deliveries.ts';
import type { Department } from './data/departments.ts';
import { freightsOf, nextSlots } from './data/slots.ts';
import { linePrices } from './prices.ts';
import type { Offer } from './products.ts';

/** Delivery name by which the app recognises a pick-up. */
export const COLLECTED = 'ZUZODI ZUVIZU';

type LinePrices = ReturnType<typeof linePrices>;

export interface OrderSlot {
  /** "DD/MM/YYYY". */
  readonly day: string;
  /** "HH:MM". */
  readonly ini: string;
  readonly end: string;
}

/** One delivery of a purchase, in a slot or within some business days. */
export interface Shipment {
  readonly lines: readonly Line[];
  readonly seller?: Offer['seller'];
  /** Such as "ENTREGA TRADICIONAL"; undefined for other sellers. */
  readonly deliveryName?: string;
  readonly slot?: OrderSlot;
  readonly businessDays?: number;
  /** In reais. */
  readonly freight: number;
  /** Discount of a coupon, in reais. */
  readonly discount?: number;
  /** Payments of this delivery, when the purchase has several. */
  readonly payments?: readonly Payment[];
  /** Prices of the lines; today's when undefined. */
  readonly prices?: readonly LinePrices[];
  /** Basket that the order was placed from, if known. */
  readonly basketId?: number;
  readonly creationType?: CreationType;
}

export interface Payment {
  readonly name: string;
  readonly holderName?: string;
  readonly number?: string;
  /** In reais. */
  readonly value?: number;
}

export interface Purchase {
  readonly customer: Customer;
  readonly department: Department;
  readonly soldAt: Date;
  readonly address: Address;
  /** Payments without a value share the total equally. */
  readonly payments: readonly Payment[];
  readonly shipments: readonly Shipment[];
}

/** Result of a requested cancellation. */
interface Cancellation {
  readonly status: string;
  readonly createDate: string;
}

/** One delivery of a purchase. */
export interface Order extends Omit<Purchase, 'shipments' | 'payments'>, Shipment {
  readonly payments: readonly Payment[];
  /** Id in requests. */
  readonly id: number;
  /** Number shown to customers. */
  readonly baseId: number;
  /** Number of the purchase. */
  readonly groupId: number;
  readonly position: number;
  /** Prices at the time of the purchase. */
  readonly prices: readonly LinePrices[];
  status: string;
  slot?: OrderSlot;
  needReschedule: boolean;
  automaticRescheduled: boolean;
  cancellation: Cancellation | undefined;
}

/** Next status of an order without problems. */
const nextStatus: Readonly<Record<string, string>> = {
  ACR: 'NEAS',
  AMC: 'NEAS',
  AAP: 'NEAS',
  NEAS: 'INT',
  PRC: 'INT',
  PGNOK: 'NEAS',
  PNA: 'NEAS',
  REC: 'NEAS',
  INT: 'AES',
  CAP: 'AES',
  AES: 'ETR',
  ETR: 'SPE',
  SPE: 'SPP',
  SPP: 'ENT',
  RIE: 'SPE',
};
const beforeDispatch = ['ACR', 'AMC', 'AAP', 'NEAS', 'PRC', 'INT', 'CAP', 'AES'];

const cancellation = (status: string): Cancellation => ({ status, createDate: new Date().toISOString() });

/** All orders, latest first. */
export class Orders {
  readonly all: Order[] = [];
  readonly #baskets: Baskets;
  #nextId = 5_300_001;
  #nextNumber = 7_654_321;

  constructor(baskets: Baskets) {
    this.#baskets = baskets;
  }

  place({ shipments, ...purchase }: Purchase) {
    const groupId = this.#nextNumber++;
    const placed = shipments.map((shipment, i): Order => ({
      ...purchase,
      ...shipment,
      id: this.#nextId++,
      baseId: this.#nextNumber++,
      groupId,
      position: i + 1,
      prices:
        shipment.prices ??
        shipment.lines.map((line) =>
          linePrices(this.#baskets.pricesOf(purchase.customer, line), line.quantity, purchase.customer.ruvix),
        ),
      status: 'ACR',
      needReschedule: false,
      automaticRescheduled: false,
      cancellation: undefined,
    }));
    this.all.unshift(...placed);
    // Buying again uses either number.
    for (const order of placed) {
      for (const id of [order.id, order.baseId]) this.#baskets.ordered.set(String(id), order);
    }
    return placed;
  }

  of(customer: Customer, department?: string) {
    return this.all.filter((one) => one.customer === customer && (!department || one.department === department));
  }

  /** Finds an order by any of its numbers. The purchase's number returns its first delivery. */
  find(number: unknown, customer?: Customer) {
    const own = customer ? this.of(customer) : this.all;
    return (
      own.find(({ id, baseId }) => [id, baseId].includes(Number(number))) ??
      own.find(({ groupId }) => groupId === Number(number))
    );
  }

  canCancel({ status, cancellation: asked }: Order) {
    return !asked && beforeDispatch.includes(status);
  }

  /** Returns the slots that an order can be moved to. */
  slotsFor({ department, address, deliveryName, seller }: Order) {
    if (seller) return [];
    if (deliveryName === COLLECTED) {
      return [{ ...PICK_UP, regionName: '', freightsScheduled: freightsOf(nextSlots(), PICK_UP.name, PICK_UP.typeId) }];
    }
    return schedulesOf(department, address.cep, 0).filter(({ name }) => name === deliveryName);
  }

  /** Moves an order to another slot. Returns whether the slot was free. */
  reschedule(order: Order, day: string, freightValueId: string) {
    const free = this.slotsFor(order).flatMap(({ freightsScheduled }) => freightsScheduled[day] ?? []);
    const slot = free.flatMap(({ freightValues }) => freightValues).find(({ id }) => id === freightValueId);
    if (!slot || !beforeDispatch.includes(order.status)) return false;
    order.slot = { day, ini: slot.ini, end: slot.end };
    order.needReschedule = false;
    order.automaticRescheduled = false;
    return true;
  }

  askForCancellation(order: Order) {
    if (!this.canCancel(order)) return false;
    order.cancellation = cancellation('CANCELLATION_REQUESTED');
    return true;
  }

  cancel(order: Order) {
    if (!beforeDispatch.includes(order.status)) return false;
    order.status = 'CAN';
    order.cancellation = cancellation('SUCESSO_CANCELAMENTO');
    return true;
  }

  /** Takes an order to its next status. A requested cancellation is carried out instead. */
  advance(order: Order) {
    if (order.cancellation?.status === 'CANCELLATION_REQUESTED') {
      this.cancel(order);
      return;
    }
    const isWaiting = order.deliveryName === COLLECTED && order.status === 'ETR';
    order.status = isWaiting ? 'ENT' : (nextStatus[order.status] ?? order.status);
    order.needReschedule = false;
  }
}
