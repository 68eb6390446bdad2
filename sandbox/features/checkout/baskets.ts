/*
 * Handles the carts from creation to the checks before checkout. Handlers wrapped in `changing`
 * get the group of baskets and alter it; those in `answering` find or open the group themselves
 * and build their own answer. `Baskets` holds the groups and is shared with other features through
 * the world. Rules are enforced by throwing a `Refusal`.
 */
import { basketAnswers } from '../../basketAnswers.ts';
import { deliver, type Delivery, isDynamic, isSlotOpen, type Schedule, waysToSend } from '../../basketDelivery.ts';
import { type BasketGroup, Baskets, Refusal } from '../../baskets.ts';
import { APP_COUPON } from '../../data/coupons.ts';
import type { Department } from '../../data/departments.ts';
import { sellers } from '../../data/sellers.ts';
import { type Call, type Feature, ok } from '../../routes.ts';

declare module '../../routes.ts' {
  interface World {
    /** The open baskets. `baskets.order(group, orderId)` places an order. */
    baskets: Baskets;
  }
}

/**
 * Typed as plain strings so that `includes` accepts any text from the path, while `satisfies`
 * still checks the names.
 */
const departments: readonly string[] = ['ecom', 'adega', 'samehour', 'cozivo'] satisfies Department[];
const deliveryFrom = ({ body }: Call): Delivery => {
  const { storeId, storeDeliveryTypeId, zipCode, addressId } = body ?? {};
  const sent = { storeId, storeDeliveryTypeId, zipCode, addressId };
  // Fields that weren't sent are left out rather than passed on as undefined. An empty result also
  // tells the create route that no delivery was given.
  return Object.fromEntries(Object.entries(sent).filter(([, value]) => value !== undefined));
};

/** The customers' open carts: for each shop a group, with one basket for each seller and place of dispatch. */
export const baskets: Feature = (world) => {
  const all = new Baskets(world.products);
  world.baskets = all;
  world.settings.cupom_desconto_app = APP_COUPON;
  const { tell, publish, answering, changing } = basketAnswers(world);

  /** Returns the basket in the path; for the group's id the brand's own. */
  const namedBasket = (group: BasketGroup, { params }: Call) =>
    group.baskets.find(({ id }) => String(id) === params.group) ?? group.baskets[0]!;

  const path = '/api/ecommerce/:brand/v2/baskets';
  return {
    [`POST ${path}/:department/create`]: answering((call) => {
      const { customer, params, body } = call;
      const department = params.department as Department;
      if (!departments.includes(department)) throw new Refusal('department.not.found');
      const sent = deliveryFrom(call);
      const open = all.openOf(customer, department);
      // With neither delivery nor seller the call only asks for the open group, and answers an
      // empty object instead of opening one.
      if (Object.keys(sent).length === 0 && !body?.sellerId) return ok(open ? tell(open) : {});
      if (!open) return ok(tell(all.open(customer, department, sent)));
      if (body?.sellerId) {
        const seller = sellers[body.sellerId as keyof typeof sellers];
        if (!seller) throw new Refusal('seller.not.found');
        all.basketFor(open, 'MARKETPLACE', seller);
      } else {
        deliver(open, sent);
      }
      // This handler changes the group under `answering`, so it publishes the change itself.
      publish(open);
      return ok(tell(open));
    }),
    [`POST ${path}/:department/:group`]: changing((group, call) => deliver(group, deliveryFrom(call))),
    [`GET ${path}/list/:department/:customer`]: answering(({ params, customer }) => {
      if (params.customer !== customer.id) throw new Refusal('basket.forbidden', 403);
      const open = all.openOf(customer, params.department!);
      return ok(open ? [{ id: open.baskets[0]!.id }] : []);
    }),
    [`GET ${path}/:group`]: answering(({ params, customer }) => ok(tell(all.find(params.group, customer)))),

    [`POST ${path}/:group/products`]: changing((group, { body }) => {
      const quantity = Number(body?.quantity);
      // Written as a negation so that NaN is refused too, which is what a missing quantity
      // becomes.
      if (!(quantity > 0)) throw new Refusal('quantity.invalid');
      // Adds to the amount in the basket: 2 before and 3 sent make 5. The PATCH route replaces the
      // amount instead.
      all.put(group, body.id, body.sellerId, (before) => before + quantity);
    }),
    [`PATCH ${path}/:group/products/:product`]: changing((group, { params, body }) => {
      const quantity = Number(body?.quantity);
      // Zero is allowed here, unlike when adding.
      if (!(quantity >= 0)) throw new Refusal('quantity.invalid');
      all.put(group, params.product, body.sellerId, () => quantity);
    }),
    // The id of a basket empties that basket. The id of a group empties all its baskets, or with `sellerId` only that
    // seller's.
    [`DELETE ${path}/:group/products`]: changing((group, { params, query }) => {
      const sellerId = query.get('sellerId');
      for (const basket of group.baskets) {
        // An empty `sellerId` stands for the shop's own baskets, which have no seller; a missing
        // one matches all baskets.
        const isOfGroup = params.group === group.id && (sellerId === null || (basket.seller?.id ?? '') === sellerId);
        if (isOfGroup || String(basket.id) === params.group) basket.lines = [];
      }
    }),

    [`POST ${path}/:group/coupon/:code`]: changing((group, call) =>
      all.applyCoupon(group, namedBasket(group, call), call.params.code!),
    ),
    [`DELETE ${path}/:group/coupon/:code`]: changing((group, call) => {
      const basket = namedBasket(group, call);
      // Only the sent code is put in upper case, so the comparison relies on the basket holding
      // its code in upper case.
      if (basket.coupon?.code !== call.params.code!.toUpperCase()) throw new Refusal('coupon.not.found');
      basket.coupon = undefined;
    }),

    [`POST ${path}/:group/merge/order/:order`]: changing((group, { params, customer }) =>
      all.repeat(group, params.order!, customer),
    ),
    [`POST ${path}/:group/saveScheduleDelivery`]: changing((group, call) => {
      const basket = namedBasket(group, call);
      const sent = (call.body ?? {}) as Schedule;
      const { intelipostMethodId } = sent;
      // Without a shipping method the body is a delivery slot, which must still be open.
      if (intelipostMethodId === undefined) {
        if (!isSlotOpen(group, sent)) throw new Refusal('schedule.closed');
        basket.schedule = sent;
        return;
      }
      // The method must be among those offered for this basket now. The estimate is taken from
      // that offer, not from the request.
      const way = waysToSend(group, basket).find(({ methodId }) => methodId === intelipostMethodId);
      if (!way) throw new Refusal('quote.no.delivery.options');
      basket.schedule = { intelipostMethodId, intelipostDeliveryEstimateBusinessDays: way.estimateBusinessDays };
    }),

    [`GET ${path}/:group/validate/checkout`]: answering(({ params, customer }) => {
      const group = all.find(params.group, customer);
      const changed = all.settle(group);
      if (changed.length > 0) {
        // `settle` can alter the group, so a change is published; an unchanged cart is only
        // reported.
        publish(group);
      }
      return ok(tell(group, changed));
    }),
    [`GET ${path}/:group/quotations`]: answering(({ params, customer }) => {
      const group = all.find(params.group, customer);
      // Only filled baskets of the dynamic kind need a quotation; without any the answer is 204.
      const sent = group.baskets.filter((basket) => isDynamic(basket) && basket.lines.length > 0);
      if (sent.length === 0) return { status: 204 };
      // Publishes only when a basket becomes quoted, so repeated requests just return the group.
      if (sent.some(({ isQuoted }) => !isQuoted)) {
        for (const basket of sent) basket.isQuoted = true;
        publish(group);
      }
      return ok(tell(group));
    }),
  };
};
