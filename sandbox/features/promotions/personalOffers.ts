/*
 * Lists, searches, sums up and activates the personal offers of a customer. The offers and their
 * activations are held by one PersonalOffers instance, which is shared with the world and
 * consulted by the baskets. Handlers ask it for the offers of a store or journey, narrow them down
 * by the query, and let it build the records to send. Setup also fills in the settings and toggles
 * for this part of the app. A last route, without sign-in, changes the number of offers and a
 * toggle at run time.
 */
import { type PersonalOffer, PersonalOffers } from '../../personalOffers.ts';
import { productRecord } from '../../productRecords.ts';
import { type Feature, ok, signedIn } from '../../routes.ts';
import { search } from '../../search.ts';

declare module '../../routes.ts' {
  interface World {
    personalOffers: PersonalOffers;
  }
}

const BASE = '/api/guided-purchase/:brand';
/**
 * These fixed refusals are shared by the handlers below. They keep apart an offer that cannot be
 * found or used, one that has run out and a request that lacks its channel header.
 */
const unknownOffer = { status: 404, body: { message: 'promotion.notFound' } };
const expired = { status: 410, body: { message: 'promotion.expired' } };
const noChannel = { status: 400, body: { message: 'channel.missing' } };
/**
 * An empty header counts as missing. The name is in lower case, as Node.js delivers header names.
 */
const hasChannel = (headers: Readonly<Record<string, unknown>>) => !!headers['zov-guidedbuying-channel'];

/**
 * "3,,5" gives ['3', '5'], and a missing parameter gives an empty list, because filter(Boolean)
 * drops empty parts.
 */
const listOf = (query: URLSearchParams, name: string) => (query.get(name) || '').split(',').filter(Boolean);

/**
 * Pages count from zero, and a missing page is page 0. With 45 entries and the default size of 20,
 * page 1 holds entries 20 to 39 and is not the last, since 40 < 45. Page 2 holds the remaining
 * five and is the last, since 60 >= 45.
 */
function page<T>(list: readonly T[], query: URLSearchParams) {
  const [number, size] = [Number(query.get('page')), Number(query.get('size')) || 20];
  const content = list.slice(number * size, (number + 1) * size);
  return ok({ content, pageable: { pageNumber: number }, last: (number + 1) * size >= list.length });
}

/** Returns the discount on a single unit. */
const percentOf = ({ discount }: PersonalOffer) =>
  'percent' in discount && !('unit' in discount) ? discount.percent : 0;

/** Personal offers and their activation. */
export const personalOffers: Feature = (world) => {
  const held = new PersonalOffers(world);
  world.personalOffers = held;
  // Baskets ask through this hook on each call, so an activation counts there without being
  // copied.
  world.baskets.activatedOffers = (customer, product) => held.activatedFor(customer, product);
  // A function rather than a value, so that each request reads the current departments.
  const categories = () => world.products.departments.ecom;
  world.settings.guidedPurchase = {
    cache: { categoryPromotions: 600_000, promotionsSummary: 600_000, categoriesSummary: 600_000 },
    totalizer: { bannerActive: false, bannerUrl: '' },
    summary: { bannerActive: false, bannerUrl: '' },
  };
  world.featureToggles.DISABLE_MY_FAVORITES = false;
  world.settings.features.massiveActivation = { isActive: true, isBeta: false };

  return {
    [`GET ${BASE}/customer/category`]: signedIn(() =>
      ok(
        categories().map(({ id, name }, i) => ({
          categoryId: id,
          name,
          // No customer has bought anything in the last two categories.
          purchased: i < categories().length - 2,
          onlineSellingAllowed: true,
        })),
      ),
    ),

    [`GET ${BASE}/promotion`]: signedIn(({ customer, query }) => {
      // Category ids stay strings here, which is why the filter below converts the id of the
      // offer's category before comparing. An empty list of ids lets each category pass, and an
      // offer without a kind can be excluded as 'DEFAULT'.
      const [ids, notKind] = [listOf(query, 'categories'), listOf(query, 'notKind')];
      const kind = query.get('kind');
      const found = held
        .ofJourney(query.get('store'), query.get('journey'), customer.ruvix)
        .filter(
          (offer) =>
            (!kind || offer.kind === kind) &&
            !notKind.includes(offer.kind ?? 'DEFAULT') &&
            (ids.length === 0 || ids.includes(String(offer.product.shelf.category.id))),
        );
      return ok({ promotions: found.map((offer) => held.record(offer, customer)) });
    }),

    [`GET ${BASE}/promotion/search`]: signedIn(({ customer, query }) => {
      // A set of product objects makes the check per offer cheap. It compares by identity, so both
      // sides must hold the same objects from the world's products.
      const found = new Set(search(world.products.all, query.get('keyword') ?? '').products);
      const inStore = held.inStore(query.get('store'), customer.ruvix);
      // One matching product is enough for an offer that covers several.
      const hits = inStore.filter(({ products }) => products.some((one) => found.has(one)));
      return ok({ promotions: hits.map((offer) => held.record(offer, customer)) });
    }),

    [`GET ${BASE}/promotion/summary/:store`]: signedIn(({ customer, params }) => {
      const inStore = held.inStore(params.store, customer.ruvix);
      const highlights = categories().map(({ id, name, picture }) => {
        const own = inStore.filter(({ product }) => product.shelf.category.id === id);
        // The leading 0 matters for a category without offers, where Math.max() of nothing would
        // be -Infinity. Discounts tied to a unit count as 0 as well, and categories left at 0 are
        // filtered out below.
        const promoValue = Math.max(0, ...own.map(percentOf));
        return {
          categoryId: id,
          categoryName: name,
          imageUrl: `{origin}/api/image/produtos/${picture}.svg`,
          promoValue,
        };
      });
      return ok(
        highlights
          .filter(({ promoValue }) => promoValue)
          .toSorted((a, b) => b.promoValue - a.promoValue)
          .slice(0, 4),
      );
    }),

    [`GET ${BASE}/promotion/totalizer/my-discount/:store`]: signedIn(({ customer, params, query }) => {
      // Each count is a subset of the one before: offers of the journey, the personal ones among
      // them, and those of them that this customer has activated.
      const inStore = held.ofJourney(params.store, query.get('journey'), customer.ruvix);
      const personal = inStore.filter(({ isPersonal }) => isPersonal);
      const activated = personal.filter((offer) => held.activatedAt(customer, offer));
      return ok({ total: inStore.length, md: personal.length, mdActivated: activated.length });
    }),

    [`GET ${BASE}/promotion/:id/products`]: signedIn(({ params, query }) => {
      const offer = held.byId(params.id);
      if (!offer) return unknownOffer;
      const text = query.get('query')?.trim();
      // Without a text nothing matches. Otherwise the text has to equal the whole SKU or EAN, and
      // SKUs are turned into strings for that.
      const byCode = offer.products.filter(({ sku, ean }) => text && [String(sku), ean].includes(text));
      // An exact code wins over the text search, which runs only if no code matched. Without a
      // text this result is ignored, and the next line takes all products of the offer.
      const found = !text || byCode.length > 0 ? byCode : search(offer.products, text).products;
      const list = (text ? found : offer.products).map(({ id, sku, name, volume, picture, ean, offers: [own] }) => ({
        plu: sku,
        name: `${name} ${volume}`,
        image: `{origin}/api/image/produtos/${picture}.svg`,
        eans: [ean],
        ecom: { id, stock: own!.stock > 0, price: own!.price / 100, originalPrice: 0 },
      }));
      return page(list, query);
    }),

    [`POST ${BASE}/promotion/:id/activate`]: signedIn(({ customer, params, headers }) => {
      const offer = held.byId(params.id);
      // Checked before the offer, so a request without the header gets 400 even if the id is
      // unknown.
      if (!hasChannel(headers)) return noChannel;
      // Offers that are not personal and customers without `ruvix` get the same answer as an
      // unknown id.
      if (!offer?.isPersonal || !customer.ruvix) return unknownOffer;
      // An offer with 0 days left can still be activated; from -1 on it has expired.
      return offer.daysLeft < 0 ? expired : ok({ activatedAt: held.activate(customer, offer) });
    }),
    [`POST ${BASE}/promotion/activate`]: signedIn(({ customer, query, headers }) => {
      if (!hasChannel(headers)) return noChannel;
      // Uses the same selection as the route for available activations, so the number shown there
      // is the number activated here.
      for (const offer of held.toActivate(customer, query.get('store'))) held.activate(customer, offer);
      return ok();
    }),
    [`GET ${BASE}/promotion/activate/available`]: signedIn(({ customer, query }) =>
      ok(held.toActivate(customer, query.get('store')).length),
    ),

    // Sorted so that products that the customer buys come first.
    [`GET ${BASE}/product/recommendation`]: signedIn(({ customer, query }) => {
      const category = categories().find(({ id }) => id === Number(query.get('category')));
      // Offers with `covers` are left out, so the promotion attached to a product below is never
      // one of those.
      const online = held.ofJourney(query.get('store'), 'ONLINE', customer.ruvix).filter(({ covers }) => !covers);
      const buyer = { storeId: query.get('ecommerceId'), isMember: customer.ruvix };
      const promised = held.promisedPrices(query.get('store'), customer.ruvix);
      const usual = world.bought.get(customer.id) ?? [];
      // An unknown category gives an empty list. The mapping then never runs, which is what makes
      // `category!` valid inside it.
      const recommended = (category?.shelves ?? []).flatMap(({ products }) =>
        products.map((product) => {
          // Takes the first online offer whose main product is this very object. The promised
          // price is looked up separately, so a product may have one without the other.
          const offer = online.find((one) => one.product === product);
          const unitPrice = promised.get(product);
          return {
            ...productRecord(world.products, product, buyer),
            description: `${product.name} ${product.volume}`,
            kind: usual.includes(product.id) ? 'BUYS' : 'LIKES',
            categoryId: category!.id,
            ...(unitPrice && { productPromotion: { unitPrice } }),
            promotion: offer && held.record(offer, customer),
          };
        }),
      );
      const inStock = recommended.filter(({ stock }) => stock);
      // 'BUYS' sorts before 'LIKES'. The sort is stable, so products of the same kind keep the
      // order of the shelves. Sorting before paging puts the bought products on the first pages.
      return page(
        inStock.toSorted((a, b) => a.kind.localeCompare(b.kind)),
        query,
      );
    }),

    // Sets the number of offers, and switches between recommended products and personal offers.
    'POST /__personalOffers': ({ body }) => {
      // A toggle missing from the body keeps its present value, and a missing body changes
      // nothing.
      const { count, DISABLE_MY_FAVORITES = world.featureToggles.DISABLE_MY_FAVORITES } = body ?? {};
      // A count of 0 or one that is not a number leaves the old count in place.
      held.count = Number(count) || held.count;
      Object.assign(world.featureToggles, { DISABLE_MY_FAVORITES });
      return ok({ count: held.count, DISABLE_MY_FAVORITES });
    },
  };
};
