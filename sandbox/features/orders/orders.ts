/*
 * Fills the shop with one customer's earlier orders at start and then answers requests to list,
 * search, reschedule and cancel orders. One `Orders` object holds everything; it is also published
 * as `world.orders`, so orders placed elsewhere appear in these answers. The accounts, products
 * and baskets of the world have to exist before this feature starts, because the sample orders are
 * placed straight away. Two routes under /__orders list all orders and set their state directly,
 * without a signed-in customer.
 */
import type { Customer } from '../../data/customers.ts';
import type { Department } from '../../data/departments.ts';
import { orderRows } from '../../data/orders.ts';
import { orderDetails, orderRecord } from '../../orderRecords.ts';
import { COLLECTED, Orders, type Payment, type Shipment } from '../../orders.ts';
import { type Answer, type Call, content, type Feature, ok, signedIn, type World } from '../../routes.ts';
import { purchaseDetails } from '../../scanPurchases.ts';

declare module '../../routes.ts' {
  interface World {
    /** All orders. `orders.place(purchase)` adds one, `orders.advance(order)` moves it to its next status. */
    orders: Orders;
  }
}

const PAGE_SIZE = 10;
const ANA = '52998224725';
/**
 * The keys are the names that a row lists in `paidBy`; a name without an entry here would put
 * undefined among an order's payments.
 */
const payments: Readonly<Record<string, Payment>> = {
  visa: { name: 'Visa', holderName: 'ANA B MOREIRA', number: '4111111111114821' },
  voucher: { name: 'Vale Alimentação', holderName: 'ANA B MOREIRA', number: '5067990000007702' },
  pix: { name: 'PIX' },
};

/**
 * Keyed by a shipment's `by`. A value that isn't a key here is taken for a seller, whose goods
 * travel on the terms of `sent`. An entry with `businessDays` gets no delivery slot.
 */
const ways: Readonly<Record<string, Pick<Shipment, 'deliveryName' | 'businessDays' | 'freight'>>> = {
  traditional: { deliveryName: 'ENTREGA TRADICIONAL', freight: 7.9 },
  wine: { deliveryName: 'TRADICIONAL ADEGA', freight: 0 },
  express: { deliveryName: 'ENTREGA EXPRESS', freight: 14.9 },
  collected: { deliveryName: COLLECTED, freight: 0 },
  centre: { deliveryName: 'ENTREGA REGULAR', businessDays: 7, freight: 19.9 },
};
const sent = { businessDays: 5, freight: 12.5 };

/**
 * `setDate` carries over into other months: on the 3rd, -5 days lands near the end of the month
 * before. The time of day stays the present one.
 */
function daysFromNow(days: number) {
  const day = new Date();
  day.setDate(day.getDate() + days);
  return day;
}

/** Places Ana's earlier orders. */
function placeOrders({ orders, products }: World, customer: Customer) {
  for (const [i, row] of orderRows.toReversed().entries()) {
    const { daysAgo, comesAfterDays, department = 'ecom' satisfies Department, paidBy = ['visa'], shipments } = row;
    // Spreads the slots over five starting hours: 8, 10, 12, 14, 16 and then 8 again. For i = 6
    // this gives 8 + 2 × 1 = 10, so the slot runs from '10:00' to '12:00'.
    const hour = 8 + 2 * (i % 5);
    const [ini, end] = [hour, hour + 2].map((one) => `${String(one).padStart(2, '0')}:00`) as [string, string];
    // Counts from today: an order placed 10 days ago that comes after 3 days has its slot 3 - 10 =
    // -7, a week ago.
    const slot = { day: daysFromNow(comesAfterDays - daysAgo).toLocaleDateString('pt-BR'), ini, end };
    // Orders alternate between the customer's first two addresses, so the account needs both.
    const placed = orders.place({
      customer,
      department,
      soldAt: daysFromNow(-daysAgo),
      address: customer.account.addresses[i % 2]!,
      payments: paidBy.map((name) => payments[name]!),
      shipments: shipments.map(({ goods, by = department === 'adega' ? 'wine' : 'traditional' }) => {
        const way = ways[by] ?? sent;
        // The seller is passed to `offer` only if `by` is no key of `ways`; otherwise the
        // product's offer is looked up without one.
        const lines = Object.entries(goods).map(([id, quantity]) => {
          const product = products.byId(id)!;
          return { product, offer: products.offer(product, ways[by] ? undefined : by)!, quantity };
        });
        // The first line's seller stands for the whole shipment, so a shipment needs at least one
        // product and its goods should share a seller. 'centre' has 7 business days and gets no
        // slot, while 'express' gets one.
        return { ...way, lines, seller: lines[0]!.offer.seller, ...(way.businessDays ? {} : { slot }) };
      }),
    });
    // Relies on `place` returning the orders in the sequence of the row's shipments, since each
    // state is matched by position.
    for (const [at, order] of placed.entries()) {
      const { status, needReschedule = false, automaticRescheduled = false, cancellation } = shipments[at]!;
      Object.assign(order, { status, needReschedule, automaticRescheduled });
      if (cancellation) order.cancellation = { status: cancellation, createDate: daysFromNow(-1).toISOString() };
    }
  }
}

const unknown: Answer = { status: 404, body: { message: 'order.notFound' } };
const refused = (message: string): Answer => ({ status: 422, body: { message } });

/** Requests to list, change and repeat orders. */
export const orders: Feature = (world) => {
  const all = new Orders(world.baskets);
  // Has to be set before `placeOrders`, which takes the orders from the world.
  world.orders = all;
  placeOrders(world, world.accounts.byCpf(ANA)!);
  const shop = { brand: world.brand, products: world.products, orders: all };

  // Passes the customer along with the id, unlike the lookup of POST /__orders, which goes by the
  // id alone.
  const ofBody = ({ body }: Call, customer: Customer) => all.find(body?.basketId, customer);
  const path = '/api/ecommerce/:brand';
  return {
    [`GET ${path}/order/lastOrders/:department/:page`]: signedIn(({ customer, params }) => {
      const found = all.of(customer, params.department);
      const number = Number(params.page);
      // Pages count from 0: with 23 orders, page 2 takes the slice from 20 to 30, which holds 3,
      // and `totalPages` is 2.3 rounded up to 3.
      const page = found.slice(number * PAGE_SIZE, (number + 1) * PAGE_SIZE).map((one) => orderRecord(shop, one));
      return content({
        content: page,
        number,
        size: PAGE_SIZE,
        totalPages: Math.ceil(found.length / PAGE_SIZE),
        totalElements: found.length,
        numberOfElements: page.length,
      });
    }),
    // Orders of the shop and purchases scanned in a store share this address.
    [`GET ${path}/order/details/:order`]: signedIn(({ customer, params, headers }) => {
      // The Accept header decides which kind is meant, so a number is never looked up in both
      // places.
      if (headers.accept?.includes('scango')) {
        const purchase = world.scanPurchases.of(customer).find(({ orderId }) => orderId === Number(params.order));
        return purchase ? content(purchaseDetails(purchase)) : unknown;
      }
      const order = all.find(params.order, customer);
      return order ? content(orderDetails(shop, order)) : unknown;
    }),
    [`GET ${path}/v3/order/search/:number`]: signedIn(({ customer, params }) => {
      // The number may be that of a single order or of its group, so several orders can come back.
      const found = all.of(customer).filter(({ baseId, groupId }) => [baseId, groupId].includes(Number(params.number)));
      return content(found.map((one) => orderRecord(shop, one)));
    }),
    [`GET ${path}/v2/order/lastOrder/:department`]: signedIn(({ customer, params }) => {
      // Takes the first entry of the list as the latest. A customer without orders gets null
      // content, not a 404.
      const [latest] = all.of(customer, params.department);
      return content(latest ? { id: latest.id } : null);
    }),

    [`POST ${path}/v2/checkout/rescheduleOrder`]: signedIn((call) => {
      const order = ofBody(call, call.customer);
      if (!order) return unknown;
      const { dayChosen, freightValueId } = call.body;
      return all.reschedule(order, dayChosen, freightValueId) ? ok() : refused('schedule.closed');
    }),
    [`POST ${path}/v2/checkout/cancelOrder`]: signedIn((call) => {
      const order = ofBody(call, call.customer);
      if (!order) return unknown;
      return all.cancel(order) ? ok() : refused('order.dispatched');
    }),
    // A refusal has status 200.
    [`POST ${path}/order/:order/requestCancellation`]: signedIn(({ customer, params, body }) => {
      const order = all.find(params.order, customer);
      if (!order) return unknown;
      // The outcome is in the body's `code`. Without a reason the order isn't asked at all and
      // stays as it is.
      return ok({ code: body?.reason && all.askForCancellation(order) ? 200 : 422 });
    }),

    'GET /__orders': () => ok(all.all.map((one) => orderRecord(shop, one))),
    'POST /__orders': ({ body }) => {
      const order = all.find(body?.id);
      if (!order) return { status: 400, body: { message: 'name an order by its id' } };
      const { status = order.status, needReschedule = order.needReschedule, cancellation } = body;
      // A body with just the id moves the order to its next status. With any further field the
      // given values are set and omitted ones keep their present value, so sending only a
      // cancellation leaves the status alone.
      if (Object.keys(body).length === 1) all.advance(order);
      else Object.assign(order, { status, needReschedule });
      if (cancellation) order.cancellation = { status: cancellation, createDate: new Date().toISOString() };
      return ok(orderRecord(shop, order));
    },
  };
};
