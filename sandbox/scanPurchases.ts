/*
 * Keeps scan-and-go purchases in memory and turns them into the records sent for lists and
 * details. `add` works out the prices and stores them beside the lines, index by index;
 * `purchaseRecord` and `purchaseDetails` then read those stored prices instead of the offers.
 */
import type { Line } from './baskets.ts';
import type { Customer } from './data/customers.ts';
import { stores } from './data/stores.ts';
import { cents, linePrices, reais } from './prices.ts';

/** Prices at the time of the purchase. */
type LinePrices = ReturnType<typeof linePrices>;

export interface ScanPurchase {
  readonly orderId: number;
  /** The same number, under the name that the shop's orders use. */
  readonly groupId: number;
  readonly customer: Customer;
  readonly storeId: number;
  readonly soldAt: Date;
  readonly lines: readonly Line[];
  readonly prices: readonly LinePrices[];
  /** "CAN" once the payment has failed: such a purchase isn't listed. */
  status: string;
}

/**
 * Adds in cents because fractions drift: 0.1 + 0.2 gives 0.30000000000000004.
 */
const sum = (amounts: readonly number[]) => reais(amounts.reduce((total, amount) => total + cents(amount), 0));

/** Returns a purchase in the format of the list. */
export function purchaseRecord({ orderId, storeId, soldAt, prices }: ScanPurchase) {
  // `storeId` must belong to an entry of `stores`; otherwise reading `store.name` below throws.
  const store = stores.find(({ id }) => id === storeId)!;
  const totalPrice = sum(prices.map((line) => line.totalPrice));
  const totalPricePromotion = sum(prices.map((line) => line.totalPricePromotion));
  return {
    orderId,
    totalPrice,
    totalPricePromotion,
    discountValue: reais(cents(totalPrice) - cents(totalPricePromotion)),
    soldDate: soldAt.toISOString(),
    store: {
      name: store.name,
      address: store.street,
      addressNumber: store.address_number,
      city: store.city,
      state: store.state,
      erpCode: store.number,
    },
  };
}

/**
 * `prices[i]` belongs to `lines[i]`. The prices are spread last, so they win over a field of the
 * same name.
 */
export const purchaseDetails = (purchase: ScanPurchase) => ({
  ...purchaseRecord(purchase),
  products: purchase.lines.map(({ product: { id, sku, name, picture }, quantity }, i) => ({
    id,
    sku,
    name,
    quantity,
    imagePath: `/produtos/${picture}.svg`,
    ...purchase.prices[i],
  })),
});

/** All scan-and-go purchases, latest first. */
export class ScanPurchases {
  readonly all: ScanPurchase[] = [];
  #nextId = 880_001;

  /**
   * Keeps the caller's `lines` array itself, so changing it later would break its pairing with
   * `prices`. A purchase goes to the front even when `soldAt` lies in the past.
   */
  add(customer: Customer, storeId: number, lines: readonly Line[], soldAt = new Date()) {
    const prices = lines.map(({ offer, quantity }) => linePrices(offer, quantity, customer.ruvix));
    const orderId = this.#nextId++;
    const purchase: ScanPurchase = { orderId, groupId: orderId, customer, storeId, soldAt, lines, prices, status: '' };
    this.all.unshift(purchase);
    return purchase;
  }

  /**
   * Compares customers by identity: a copy with the same fields finds nothing.
   */
  of(customer: Customer) {
    return this.all.filter((one) => one.customer === customer && one.status !== 'CAN');
  }
}
