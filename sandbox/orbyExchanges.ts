import { type ExchangeStatus, exchangeRows, stateOf } from './data/orby/exchanges.ts';
import type { Offer, Prize } from './data/orby/prizes.ts';

const DAY_MS = 86_400_000;

/** A prize that a member has exchanged points for. */
export interface Exchanged {
  readonly voucherNumber: string;
  readonly prize: Prize;
  readonly offer: Offer;
  readonly createdAt: string;
  readonly expiresAt: string;
  status: ExchangeStatus;
}

/** Prizes that were exchanged together. */
export interface OrbyOrder {
  /** Number for display, as in "Pedido nº 4711". */
  readonly number: string;
  readonly createdAt: string;
  readonly items: readonly Exchanged[];
}

/** Exchanges of the members, by CPF. */
export class OrbyExchanges {
  private readonly prizes: readonly Prize[];
  private readonly orders = new Map<string, OrbyOrder[]>();
  private lastNumber = 4600;

  constructor(prizes: readonly Prize[]) {
    this.prizes = prizes;
  }

  /** Newest first. */
  ordersOf = (cpf: string): readonly OrbyOrder[] => this.orders.get(cpf) ?? [];
  itemsOf = (cpf: string) => this.ordersOf(cpf).flatMap(({ items }) => items);
  /** Number of prizes that can be collected. */
  countAvailable = (cpf: string) =>
    this.itemsOf(cpf).filter(({ status }) => stateOf(status).voucher === 'AVLBL').length;

  /** Adds an order with these SKUs, ready for collection. Repeat a SKU to exchange it twice. */
  add(cpf: string, skus: readonly string[]): OrbyOrder {
    return this.place(
      cpf,
      skus.map((sku) => ({ ...this.find((offer) => offer.sku === sku, sku), status: 'DELIVERY_IN_PROGRESS' })),
    );
  }

  /** Cancels a prize that can still be collected and returns it; undefined for any other. */
  cancel(cpf: string, voucherNumber: string): Exchanged | undefined {
    const item = this.itemsOf(cpf).find((one) => one.voucherNumber === voucherNumber);
    if (!item || stateOf(item.status).voucher !== 'AVLBL') return undefined;
    item.status = 'CANCELLED_SUBORDER_CLIENT';
    return item;
  }

  /** Adds exchanges of the last months. */
  addPast(cpf: string) {
    for (const [daysAgo, ...items] of exchangeRows.toReversed()) {
      this.place(
        cpf,
        items.map(([status, name]) => ({ ...this.find((_, prize) => prize.name === name, name), status })),
        daysAgo,
      );
    }
  }

  private find(fits: (offer: Offer, prize: Prize) => boolean, wanted: string) {
    for (const prize of this.prizes) {
      const offer = prize.offers.find((one) => fits(one, prize));
      if (offer) return { prize, offer };
    }
    throw new Error(`No prize ${wanted}`);
  }

  private place(cpf: string, chosen: readonly Pick<Exchanged, 'prize' | 'offer' | 'status'>[], daysAgo = 0) {
    const number = String((this.lastNumber += 1));
    const time = Date.now() - daysAgo * DAY_MS;
    const createdAt = new Date(time).toISOString();
    const expiresAt = new Date(time + 30 * DAY_MS).toISOString();
    const items = chosen.map((one, i) => ({ ...one, voucherNumber: `V${number}${i + 1}`, createdAt, expiresAt }));
    const order = { number, createdAt, items };
    this.orders.set(cpf, [order, ...this.ordersOf(cpf)]);
    return order;
  }
}
