/*
 * Lists purchases as plain rows whose dates are relative to today, so the data does not age. The
 * shared baskets give the quantities and `one` wraps a single shipment into a purchase. Rows that
 * need a payment method or department spread that result and add the field, while the two
 * purchases with two shipments are written out in full. Rows with a department follow the others
 * and start again from their own latest purchase.
 */
import type { Department } from './departments.ts';
import type { SellerId } from './sellers.ts';

/** One delivery of a purchase. */
interface ShipmentRow {
  /** Quantities by product id. */
  readonly goods: Readonly<Record<number, number>>;
  /**
   * Any string compiles here, so a mistyped code goes unnoticed until something reads it.
   */
  readonly status: string;
  /**
   * A value outside the four fixed words is a seller's id; many rows leave the field out.
   */
  readonly by?: 'traditional' | 'express' | 'collected' | 'centre' | SellerId;
  readonly needReschedule?: true;
  readonly automaticRescheduled?: true;
  /**
   * Kept apart from `status`: the denied request still has 'ETR', while the successful one has
   * 'CAN'.
   */
  readonly cancellation?: string;
}

/** A purchase of Ana. */
interface PurchaseRow {
  /**
   * Delivery falls `comesAfterDays - daysAgo` days from today: 5 and 7 give two days ahead, 33 and
   * 2 give 31 days ago.
   */
  readonly daysAgo: number;
  /** Days between purchase and delivery. */
  readonly comesAfterDays: number;
  /**
   * The type rejects 'ecom', so such a purchase can only leave the field out.
   */
  readonly department?: Exclude<Department, 'ecom'>;
  /** Payment methods; a single Visa when undefined. */
  readonly paidBy?: readonly ('visa' | 'pix' | 'voucher')[];
  /**
   * Shipments of one purchase share its `comesAfterDays`.
   */
  readonly shipments: readonly ShipmentRow[];
}

/**
 * Several rows refer to this same object, so changing it changes each of those purchases.
 */
const breakfast = { 1001: 2, 3001: 1, 5001: 2, 5021: 1 };
const weekly = { 1001: 3, 1032: 2, 1061: 1, 2001: 2, 3021: 1, 3041: 1, 5001: 4, 5002: 2, 7021: 3 };
/**
 * Twelve of 7041 reach its take 12, pay 10 promotion, and twelve of 7042 its wholesale quantity.
 */
const barbecue = { 2001: 3, 5041: 2, 7041: 12, 7042: 12 };
const one = (daysAgo: number, comesAfterDays: number, shipment: ShipmentRow): PurchaseRow => ({
  daysAgo,
  comesAfterDays,
  shipments: [shipment],
});

/** Twenty-five deliveries of the grocery store in every status, and some of the smaller shops; latest first. */
export const orderRows: readonly PurchaseRow[] = [
  {
    daysAgo: 0,
    comesAfterDays: 0,
    shipments: [
      { goods: weekly, status: 'SPE' },
      { goods: { 13041: 1 }, status: 'INT', by: 'casa-cozinha' },
    ],
  },
  one(0, 2, { goods: breakfast, status: 'NEAS', needReschedule: true }),
  one(0, 1, { goods: barbecue, status: 'ACR', by: 'express' }),
  { ...one(1, 2, { goods: weekly, status: 'NEAS' }), paidBy: ['visa', 'voucher'] },
  one(1, 1, { goods: breakfast, status: 'SPP', by: 'express' }),
  one(1, 3, { goods: barbecue, status: 'INT', needReschedule: true }),
  one(2, 4, { goods: weekly, status: 'AES', automaticRescheduled: true }),
  one(2, 2, { goods: breakfast, status: 'ETR', by: 'collected' }),
  one(2, 9, { goods: { 13044: 1 }, status: 'CAP', by: 'centre' }),
  one(3, 3, { goods: breakfast, status: 'RIE' }),
  { ...one(3, 5, { goods: barbecue, status: 'AAP' }), paidBy: ['pix'] },
  one(3, 5, { goods: weekly, status: 'PRC', by: 'express' }),
  one(4, 6, { goods: breakfast, status: 'PGNOK' }),
  one(4, 6, { goods: barbecue, status: 'PNA' }),
  one(5, 7, { goods: breakfast, status: 'REC', by: 'express' }),
  one(5, 7, { goods: weekly, status: 'AMC' }),
  one(5, 6, { goods: barbecue, status: 'ETR' }),
  one(6, 8, { goods: breakfast, status: 'NEAS', cancellation: 'CANCELLATION_REQUESTED' }),
  one(7, 8, { goods: weekly, status: 'ETR', cancellation: 'CANCELLATION_DENIED' }),
  one(12, 14, { goods: barbecue, status: 'CAN', cancellation: 'SUCESSO_CANCELAMENTO' }),
  one(20, 22, { goods: breakfast, status: 'CANM' }),
  {
    daysAgo: 33,
    comesAfterDays: 2,
    paidBy: ['visa', 'voucher'],
    shipments: [
      { goods: weekly, status: 'ENT' },
      { goods: { 13044: 1 }, status: 'ENT', by: 'centre' },
    ],
  },
  one(61, 1, { goods: breakfast, status: 'ENT', by: 'collected' }),

  { ...one(4, 1, { goods: { 8001: 2 }, status: 'SPE' }), department: 'adega' },
  { ...one(40, 2, { goods: { 8001: 1 }, status: 'ENT' }), department: 'adega' },
  { ...one(0, 0, { goods: { 7041: 12 }, status: 'SPP', by: 'express' }), department: 'samehour' },
  { ...one(9, 0, { goods: { 7042: 6 }, status: 'ENT', by: 'express' }), department: 'samehour' },
  { ...one(1, 3, { goods: { 14001: 1 }, status: 'AES', by: 'express' }), department: 'cozivo' },
];
