import type { Baskets, CreationType, Line } from './baskets.ts';
import type { Address, Customer } from './data/customers.ts';
import { PICK_UP, schedulesOf } from './data/deliveries.ts';
import type { Department } from './data/departments.ts';
import { freightsOf, nextSlots } from './data/slots.ts';
import { linePrices } from './prices.ts';
import type { Offer } from './products.ts';

/** What the app knows a collected order by. */
export const COLLECTED = 'ZUZODI ZUVIZU';

type LinePrices = ReturnType<typeof linePrices>;

export interface OrderSlot {
  /** "DD/MM/YYYY". */
  readonly day: string;
  /** "HH:MM". */
  readonly ini: string;
  readonly end: string;
}

/** How one delivery of a purchase comes: in a slot, or within some business days. */
export interface Shipment {
  readonly lines: readonly Line[];
  readonly seller?: Offer['seller'];
  /** Such as "ENTREGA TRADICIONAL"; sellers have none. */
  readonly deliveryName?: string;
  readonly slot?: OrderSlot;
  readonly businessDays?: number;
  /** In reais. */
  readonly freight: number;
  /** What a coupon took off the lines, in reais. */
  readonly discount?: number;
  /** With what this delivery was paid, where the purchase has several. */
  readonly payments?: readonly Payment[];
  /** What each line cost; today's prices when absent. */
  readonly prices?: readonly LinePrices[];
  /** The basket that it was, as long as it is known. */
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
  /** Those without a value pay in equal parts. */
  readonly payments: readonly Payment[];
  readonly shipments: readonly Shipment[];
}

/** What came of the wish to cancel. */
interface Cancellation {
  readonly status: string;
  readonly createDate: string;
}

/** One delivery of a purchase. */
export interface Order extends Omit<Purchase, 'shipments' | 'payments'>, Shipment {
  readonly payments: readonly Payment[];
  /** What requests about it name. */
  readonly id: number;
  /** What customers know it by. */
  readonly baseId: number;
  /** The purchase's number. */
  readonly groupId: number;
  readonly position: number;
  /** What was paid; prices may change since. */
  readonly prices: readonly LinePrices[];
  status: string;
  slot?: OrderSlot;
  needReschedule: boolean;
  automaticRescheduled: boolean;
  cancellation: Cancellation | undefined;
}

/** What follows each status as long as nothing goes wrong. */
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

/** What customers have bought, the latest first. */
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
    // Either number names what is bought again.
    for (const order of placed) {
      for (const id of [order.id, order.baseId]) this.#baskets.ordered.set(String(id), order);
    }
    return placed;
  }

  of(customer: Customer, department?: string) {
    return this.all.filter((one) => one.customer === customer && (!department || one.department === department));
  }

  /** By any of its numbers; the purchase's means its first delivery. */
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

  /** The slots that an order may still get. */
  slotsFor({ department, address, deliveryName, seller }: Order) {
    if (seller) return [];
    if (deliveryName === COLLECTED) {
      return [{ ...PICK_UP, regionName: '', freightsScheduled: freightsOf(nextSlots(), PICK_UP.name, PICK_UP.typeId) }];
    }
    return schedulesOf(department, address.cep, 0).filter(({ name }) => name === deliveryName);
  }

  /** Tells whether the slot was free. */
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

  /** One step on: what was asked to be cancelled is, everything else comes nearer. */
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
