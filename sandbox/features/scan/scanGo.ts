/*
 * Runs scan and go in the stores: the app asks what a store offers, opens a basket there, and adds
 * products by barcode and bags by count. The baskets live in `world.baskets`; this code checks the
 * store or product and then leaves the change to `openIn` or `put`. Refusals inside `answering`
 * and `changing` are thrown as `Refusal`, while the `signedIn` routes return their status
 * themselves. The coffee counter is separate: its menu comes from the in-store shelves and its
 * orders go to `world.coffeeOrders`, not to a basket.
 */
import { basketAnswers } from '../../basketAnswers.ts';
import { Refusal } from '../../baskets.ts';
import { BAG_ID } from '../../data/products/inStore.ts';
import { addressOfStore, CLOSED_STORE, scanStores } from '../../data/scanStores.ts';
import { nextSlots } from '../../data/slots.ts';
import { stores } from '../../data/stores.ts';
import { reais } from '../../prices.ts';
import type { Product } from '../../products.ts';
import { type Feature, ok, signedIn } from '../../routes.ts';

declare module '../../routes.ts' {
  interface World {
    /** Orders of all coffee counters, newest last. */
    coffeeOrders: { readonly orderId: number; readonly cpf: string; readonly order: unknown }[];
  }
}

/** The cashier's system accepts no more lines. */
const MOST_LINES = 30;
const FIRST_COFFEE_ORDER = 41;

/**
 * For a store that exists but has no entry in `scanStores`: the request succeeds with both modes
 * off, unlike the 404 for an unknown store.
 */
const nothingOffered = { modes: { scanGo: false, virtualMenu: false }, parameters: {} };

/** Whether the product is weighed at the till: fruit and vegetables sold by the kilogram. */
const isWeighed = ({ volume, shelf }: Product) => volume === '1kg' && shelf.category.name === 'Hortifrúti';

/** The stores with scan and go, and the customers' carts there. */
export const scanGo: Feature = (world) => {
  const { products, baskets } = world;
  const { tell, answering, changing } = basketAnswers(world);
  world.coffeeOrders = [];
  const path = '/api/ecommerce/:brand';

  return {
    [`GET ${path}/sx/parameter/store/storeId/:store/extension/:extension`]: signedIn(({ params }) => {
      const id = Number(params.store);
      if (!stores.some((store) => store.id === id)) {
        return { status: 404, body: { message: 'Não encontramos esta loja.' } };
      }
      // Has to come before the lookup below, which would answer with modes instead of the message
      // that the store is closed.
      if (id === CLOSED_STORE) {
        return { status: 422, body: { message: 'O Dade & Ra desta loja volta amanhã. Por favor, use os caixas.' } };
      }
      return ok(scanStores[id] ?? nothingOffered);
    }),

    [`POST ${path}/v2/baskets/create`]: answering(({ body, customer }) => {
      const store = stores.find(({ id }) => id === Number(body?.storeId));
      // Stricter than the parameter route: a store without scan and go is refused here like an
      // unknown one, since no basket can be opened in it.
      if (!store || !scanStores[store.id]) throw new Refusal('store.not.found', 404);
      const [slot] = nextSlots();
      // The basket's own fields are spread first, so the store's fields win where names coincide.
      // `barrelDay` is the date part of the first slot in UTC, and is undefined if there are no
      // slots.
      return ok({
        ...tell(baskets.openIn(store.id, customer)),
        store_name: store.name,
        street: store.street,
        address_number: store.address_number,
        city: store.city,
        state_description: store.state,
        addressId: addressOfStore(store.id),
        barrelRegion: store.id,
        barrelDay: slot?.day.toISOString().slice(0, 10),
        barrelFreightValueId: 1,
      });
    }),

    [`POST ${path}/v2/baskets/:group/products/ean/preview`]: changing((group, { body }) => {
      const product = products.byEan(body?.eanCode);
      const [basket] = group.baskets;
      if (!product) throw new Refusal('product.not.found', 404);
      // A product sold by weight has no fixed price per piece, so it is refused before it reaches
      // the basket.
      if (isWeighed(product)) throw new Refusal('corpApi.variable.weight.price.unavailable', 400);
      // Compares objects, not ids, so the basket's lines must hold the same product objects that
      // `byEan` returns.
      const isIn = basket?.lines.some((line) => line.product === product);
      // The limit counts lines, not units: with 30 lines a new product is refused, but another
      // unit of one already in the basket is accepted.
      if (!isIn && basket && basket.lines.length >= MOST_LINES) throw new Refusal('quantity.on.store.exceeded', 400);
      // Despite the path's name, this changes the basket. The quantity is added to what is there:
      // 2 in the basket and 1 scanned make 3.
      baskets.put(group, product.id, undefined, (before) => before + Number(body.quantity));
      return ok({ id: product.id, sku: product.sku, name: product.name });
    }),

    [`POST ${path}/v2/baskets/:group/products/plasticBag`]: changing((group, { body }) => {
      const quantity = Number(body?.quantity);
      // Written as a negation so that NaN, from a missing or unreadable quantity, is refused along
      // with negative numbers. Zero passes.
      if (!(quantity >= 0)) throw new Refusal('quantity.invalid');
      // Replaces the number of bags, whereas scanning a product adds to it.
      baskets.put(group, BAG_ID, undefined, () => quantity);
    }),

    [`GET ${path}/virtualmenu/product/active/:store`]: signedIn(({ params }) => {
      const hasMenu = scanStores[Number(params.store)]?.modes.virtualMenu;
      // Drops the whole shelf that holds the carrier bag, since it is not part of the menu. A
      // store without the menu gets an empty list, not an error.
      const shelves = hasMenu
        ? products.inStore.filter((shelf) => shelf.products.every(({ id }) => id !== BAG_ID))
        : [];
      return ok(
        shelves.flatMap((shelf) =>
          shelf.products.map(({ id, ean, sku, name, volume, picture, offers }) => ({
            id: String(id),
            storeId: Number(params.store),
            ean,
            sku: String(sku),
            description: `${name} ${volume}`,
            unitPrice: reais(offers[0]!.price),
            category: shelf.name,
            thumbPath: `/produtos/${picture}.svg`,
            available: true,
          })),
        ),
      );
    }),

    [`POST ${path}/virtualmenu/order/create`]: signedIn(({ body, customer }) => {
      const { listProducts } = body ?? {};
      if (!Array.isArray(listProducts) || listProducts.length === 0) {
        return { status: 422, body: { message: 'order.empty' } };
      }
      // Numbers run on across the stores: the first order is 41, the next 42. They stay unique as
      // long as orders are not removed from the list.
      const orderId = FIRST_COFFEE_ORDER + world.coffeeOrders.length;
      world.coffeeOrders.push({ orderId, cpf: customer.cpf, order: body });
      return ok({ orderId });
    }),
  };
};
