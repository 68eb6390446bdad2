/*
 * Simulates Pix payments, from the code that the customer pastes to the final status of the
 * orders. `expect` records a payment and starts its expiry timer, and `report` is the one place
 * that changes its status, updates its orders and notifies the app. Checkout routes read the code
 * and status, while the `/__pix` routes list payments and set statuses by hand. All of them share
 * the `payments` array, which must stay ordered from latest to earliest.
 */
import type { BasketGroup } from '../../baskets.ts';
import { names } from '../../data/brands.ts';
import type { Customer } from '../../data/customers.ts';
import { type Call, content, type Feature, ok, signedIn } from '../../routes.ts';

const statuses = ['PAID', 'QRCODE_GENERATED', 'CANCELED', 'ERROR'] as const;
type PixStatus = (typeof statuses)[number];

/** An order or purchase waiting for its payment. */
interface PixOrder {
  readonly groupId: number;
  status: string;
}

interface PixPayment {
  /** The ordered baskets. */
  readonly ordered: BasketGroup;
  readonly orders: readonly PixOrder[];
  readonly code: string;
  readonly expiresAt: Date;
  status: PixStatus;
}

declare module '../../routes.ts' {
  interface World {
    pix: {
      /** Time to pay the next orders. */
      expiresInMs: number;
      /** Latest first. */
      readonly payments: PixPayment[];
      /** Makes an order wait for its payment. */
      readonly expect: (group: BasketGroup, orders: readonly PixOrder[], value: number) => void;
      /** Sets the status of the latest payment, or of a group's. `isSilent` doesn't notify the app. */
      readonly report: (status: PixStatus, options?: { group?: string; isSilent?: boolean }) => boolean;
    };
  }
}

const MINUTE_MS = 60_000;
/**
 * Puts the id and a two-digit length before the value: `field('54', '12.50')` gives `540512.50`.
 * Values must stay under 100 characters for the length to fit.
 */
const field = (id: string, value: string) => `${id}${String(value.length).padStart(2, '0')}${value}`;

/** Returns the code that customers paste into their bank's app. */
const copyAndPaste = (merchant: string, order: number, value: number) =>
  [
    field('00', '01'),
    field(
      '26',
      field('00', 'br.gov.bcb.pix') + field('01', `pix@${merchant.toLowerCase().replace(/\W/g, '')}.example`),
    ),
    field('52', '5411'),
    field('53', '986'),
    field('54', value.toFixed(2)),
    field('58', 'BR'),
    field('59', merchant.toUpperCase()),
    field('60', 'SAO PAULO'),
    field('62', field('05', `PEDIDO${order}`)),
    field('63', order.toString(16).slice(-4).toUpperCase()),
  ].join('');

/** Payments by Pix, made in the customer's bank after the order was placed. */
export const pix: Feature = (world) => {
  const payments: PixPayment[] = [];
  // Without a group this is the latest payment. With one it is that group's latest, since new
  // payments go to the front.
  const find = (group?: string) => (group ? payments.find(({ ordered }) => ordered.id === group) : payments[0]);

  world.pix = {
    expiresInMs: 10 * MINUTE_MS,
    payments,
    expect(ordered, orders, value) {
      // Read at the time of the call, so a changed duration applies to later payments and not to
      // timers already running.
      const { expiresInMs } = world.pix;
      const payment: PixPayment = {
        ordered,
        orders,
        code: copyAndPaste(names[world.brand].store, orders[0]!.groupId, value),
        expiresAt: new Date(Date.now() + expiresInMs),
        status: 'QRCODE_GENERATED',
      };
      payments.unshift(payment);
      // Changes the caller's own order objects, so whoever holds them sees the new status.
      for (const order of orders) order.status = 'AAP';
      // The timer isn't cleared on payment, so the status is checked when it fires: a paid order
      // must not be canceled.
      const expire = () => payment.status === 'QRCODE_GENERATED' && world.pix.report('CANCELED', { group: ordered.id });
      // `unref` lets the process exit while payments still wait.
      setTimeout(expire, expiresInMs).unref();
    },
    report(status, { group, isSilent } = {}) {
      const payment = find(group);
      if (!payment) return false;
      const { id, customer } = payment.ordered;
      // Must run before the status is assigned. The comparison makes the baskets be taken back
      // once, even if the cancellation is reported again.
      if (status === 'CANCELED' && payment.status !== status) world.baskets.takeBack(payment.ordered);
      payment.status = status;
      // Other statuses leave the orders as they are.
      for (const order of payment.orders) {
        if (status === 'PAID') order.status = 'NEAS';
        if (status === 'CANCELED') order.status = 'CAN';
      }
      const topic = `/topic/pix-${world.brand}-${customer.id}-${id}`;
      if (!isSilent) world.live.publish(topic, { status });
      return true;
    },
  };

  const code = signedIn(({ customer, params }: Call & { customer: Customer }) => {
    const payment = find(params.group);
    // Compares object identity, and also covers a missing payment, so another customer's group
    // gets the same 404 as an unknown one.
    if (payment?.ordered.customer !== customer) return { status: 404, body: { code: 404, error: 'pix.not.found' } };
    return content({ qrCode: payment.code, expirationDate: payment.expiresAt.toISOString(), status: payment.status });
  });
  const path = '/api/ecommerce/:brand/v2/checkout/qrcode/:group';
  return {
    [`GET ${path}`]: code,
    [`POST ${path}`]: code,

    'GET /__pix': () =>
      ok(
        payments.map(({ ordered, code: qrCode, status, expiresAt }) => ({
          group: ordered.id,
          qrCode,
          status,
          expiresAt,
        })),
      ),
    'POST /__pix': ({ body }) => {
      // Handled before the status, so the duration can be sent alone or together with a status.
      if (body?.expiresInMs) world.pix.expiresInMs = Number(body.expiresInMs);
      if (!body?.status) return ok();
      if (!statuses.includes(body.status))
        return { status: 400, body: { message: `status is one of ${statuses.join()}` } };
      // The body doubles as the options, which is how `group` and `isSilent` reach `report`.
      return world.pix.report(body.status, body) ? ok() : { status: 404, body: { message: 'no Pix order waits' } };
    },
  };
};
