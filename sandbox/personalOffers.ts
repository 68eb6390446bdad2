import type { Customer } from './data/customers.ts';
import { type Deal, type Discount, daysLeft, deals, welcome } from './data/personalOffers.ts';
import { stores } from './data/stores.ts';
import { less, reais, unitPrice, withOffer } from './prices.ts';
import type { Offer, Product } from './products.ts';
import type { World } from './routes.ts';

const terms = ({ discount, limit = Infinity }: Deal) => ({ discount, limit });

const isForOne = ({ isPersonal, isOnline, covers }: PersonalOffer) => isPersonal && isOnline && !covers;

const DAY_MS = 86_400_000;

/** An offer as this back-end stores it. */
export interface PersonalOffer extends Deal {
  readonly id: string;
  readonly product: Product;
  /** All products with the discount. */
  readonly products: readonly Product[];
  /** The offer ends with that day; negative once it has ended. */
  readonly daysLeft: number;
  /** Whether the discount also counts in the shop. */
  readonly isOnline: boolean;
}

const pad = (value: number, length = 2) => String(value).padStart(length, '0');

/** Formats a date in local time, as the offers' back-end does. */
function localMoment(date: Date) {
  const day = [date.getFullYear(), pad(date.getMonth() + 1), pad(date.getDate())].join('-');
  const time = [date.getHours(), date.getMinutes(), date.getSeconds()].map((part) => pad(part)).join(':');
  return `${day}T${time}.${pad(date.getMilliseconds(), 3)}`;
}

function endOf(days: number) {
  const end = new Date(Date.now() + days * DAY_MS);
  end.setHours(23, 59, 59, 0);
  return localMoment(end);
}

/** Unit price in cents. The wholesale price is taken as it is, since its rounded percentage would be inexact. */
function priceWith({ kind, discount }: Deal, { price, wholesale }: Offer) {
  if (kind === 'WHOLESALE') return wholesale[0]!.price;
  if (discount.code === 'DT04') return Math.round((price * discount.pay) / discount.take);
  if (discount.code === 'DT05')
    return Math.round((price * (discount.unit - 1) + less(price, discount.percent)) / discount.unit);
  return less(price, discount.percent);
}

function dynamicType(discount: Discount) {
  const { code } = discount;
  if (discount.code === 'DT04') {
    return { code, quantityPurchase: discount.pay, quantityWon: discount.take - discount.pay };
  }
  return { code, quantityPurchase: 'unit' in discount ? discount.unit : 1, quantityWon: 0 };
}

const titles = {
  shelf: (shelf: string) => `${shelf}: todos os produtos`,
  shop: () => 'Boas-vindas: desconto em toda a loja',
};

/** Changes the percentage in each round of the deals. */
const varied = (discount: Discount, i: number): Discount =>
  'percent' in discount
    ? { ...discount, percent: discount.percent + [0, -5, 5, 10][Math.floor(i / deals.length) % 4]! }
    : discount;

/** Returns the shop's own promotion as an offer of the stores; undefined without one that offers can express. */
function shopDiscount({ offers: [own] }: Product, { kind, isPersonal, isForCard }: Deal): Discount | undefined {
  const { price, promotion, wholesale } = own!;
  if (kind === 'WHOLESALE') return { code: 'DT02', percent: Math.round(100 - (100 * wholesale[0]!.price) / price) };
  if (isPersonal || isForCard || !promotion || promotion.personal !== undefined || 'off' in promotion) return undefined;
  if ('take' in promotion) return { code: 'DT04', take: promotion.take, pay: promotion.pay };
  const { percent, onUnit: unit = 1 } = promotion;
  return unit > 1 ? { code: 'DT05', percent, unit } : { code: 'DT02', percent };
}

/** Personal offers of all customers, and their activations. */
export class PersonalOffers {
  /** Number of offers. */
  count = 200;
  readonly #world: World;
  /** Time of activation by CPF and offer id. */
  readonly #activated = new Map<string, Map<string, string>>();

  constructor(world: World) {
    this.#world = world;
  }

  get all(): PersonalOffer[] {
    const goods = this.#world.products.all.filter(({ offers }) => !offers[0]?.seller);
    const inBulk = goods.filter(({ offers }) => offers[0]!.wholesale.length > 0);
    const offers = Array.from({ length: this.count }, (_, i): PersonalOffer => {
      // Spreads the offers over all categories. No product gets a second offer before every one has its first.
      const place = this.count <= goods.length ? Math.floor((i * goods.length) / this.count) : i % goods.length;
      const deal = i === 0 ? welcome : deals[(i + Math.floor(i / goods.length)) % deals.length]!;
      const product = deal.kind === 'WHOLESALE' ? inBulk[i % inBulk.length]! : goods[place]!;
      // Other offers count in stores only, and so does the wholesale price for a single unit.
      const own = shopDiscount(product, deal);
      return {
        ...deal,
        discount: own ?? varied(deal.discount, i),
        isOnline:
          this.#world.products.isSoldBy('ecom', product.id) &&
          ((!!own && deal.kind !== 'WHOLESALE') ||
            (!!deal.isPersonal && !deal.isForCard && !product.details.largeStoresOnly)),
        id: String(700_100 + i * 7),
        product,
        products: deal.covers === 'shop' ? goods : [product],
        daysLeft: daysLeft[i % daysLeft.length]!,
      };
    });
    // A product with an offer of its own isn't part of its shelf's offer: the customer gets exactly the promised
    // discount.
    const single = new Set(offers.filter(isForOne).map(({ product }) => product));
    return offers.map((offer) => {
      if (offer.covers !== 'shelf') return offer;
      const others = offer.product.shelf.products.filter((one) => one === offer.product || !single.has(one));
      return { ...offer, products: others };
    });
  }

  /** Returns a store's offers. Smaller stores have fewer, and personal ones are for members of the programme only. */
  inStore(storeNumber: unknown, isMember = true) {
    const store = stores.find(({ number }) => number === Number(storeNumber));
    if (!store) return [];
    return this.all.filter(
      ({ kind, product, isPersonal }, i) =>
        (isMember || !isPersonal) &&
        (kind !== 'WHOLESALE' || this.#world.brand === 'ke') &&
        (i + store.number) % 12 !== 0 &&
        this.#world.products.isSoldIn(product, store.id),
    );
  }

  /** Returns the offers of a journey, "ONLINE" or "PHYSICAL". */
  ofJourney(storeNumber: unknown, journey: string | null, isMember = true) {
    return this.inStore(storeNumber, isMember).filter(({ isOnline }) => isOnline || journey !== 'ONLINE');
  }

  /** Returns the customer's activated offers for a product. */
  activatedFor(customer: Customer, product: Product) {
    if (!this.#activated.has(customer.cpf)) return [];
    return this.all.filter((offer) => offer.products.includes(product) && this.activatedAt(customer, offer)).map(terms);
  }

  /** Returns unit prices with the best offer that the customer can activate, where it lowers the price. */
  promisedPrices(storeNumber: unknown, isMember: boolean) {
    const promised = new Map<Product, number>();
    if (!isMember) return promised;
    for (const offer of this.inStore(storeNumber).filter((one) => isForOne(one) && one.daysLeft >= 0)) {
      const { product } = offer;
      const own = product.offers[0]!;
      const price = reais(withOffer(own.price, 1, terms(offer)));
      if (price < (promised.get(product) ?? reais(unitPrice(own, isMember)))) promised.set(product, price);
    }
    return promised;
  }

  byId(id: unknown) {
    return this.all.find((offer) => offer.id === id);
  }

  /** Returns the time at which the customer activated the offer; undefined if it isn't activated. */
  activatedAt({ cpf }: Customer, { id }: PersonalOffer) {
    return this.#activated.get(cpf)?.get(id);
  }

  activate(customer: Customer, offer: PersonalOffer) {
    const own = this.#activated.get(customer.cpf) ?? new Map<string, string>();
    this.#activated.set(customer.cpf, own);
    if (!own.has(offer.id)) own.set(offer.id, localMoment(new Date()));
    return own.get(offer.id)!;
  }

  /** Returns the offers that "activate all" would activate. */
  toActivate(customer: Customer, storeNumber: unknown) {
    return this.inStore(storeNumber, customer.ruvix).filter(
      (offer) => offer.isPersonal && offer.daysLeft >= 0 && !this.activatedAt(customer, offer),
    );
  }

  /** Returns an offer in the format of the app's requests. */
  record(offer: PersonalOffer, customer: Customer) {
    const { product, discount, limit = 0, covers, isForCard, isLeaflet, isPersonal } = offer;
    const { id, sku, name, volume, picture, shelf, details, offers } = product;
    const { price, stock } = offers[0]!;
    const reduced = priceWith(offer, offers[0]!);
    const activatedAt = this.activatedAt(customer, offer);
    return {
      id: offer.id,
      categoryId: shelf.category.id,
      origin: isPersonal ? 'MD' : 'ECOM',
      kind: offer.kind ?? 'DEFAULT',
      clientType: isLeaflet ? 'LOYALTY' : 'COMMON',
      description: covers ? titles[covers](shelf.name) : `${name} ${volume}`,
      image: `{origin}/api/image/produtos/${covers === 'shop' ? 'sacola' : picture}.svg`,
      endDate: endOf(offer.daysLeft),
      endDateDays: Math.max(0, offer.daysLeft),
      buyLimit: limit,
      buyLimitUsed: activatedAt && limit > 2 ? 1 : 0,
      activatedAt,
      nur: isForCard ?? false,
      multipleProducts: !!covers,
      mainProduct: { plu: sku, name, unit: !covers && /kg$/i.test(volume) ? 'quilo' : 'unidade', kind: offer.kind },
      dynamicType: dynamicType(discount),
      price: {
        initialValue: reais(price),
        value: reais(isLeaflet || isForCard ? price : reduced),
        loyaltyValue: isLeaflet ? reais(reduced) : 0,
        nurValue: isForCard ? reais(reduced) : 0,
        discount: discount.code === 'DT03' ? reais(price - reduced) : 'percent' in discount ? discount.percent : 0,
      },
      ecom: { id, stock: stock > 0 },
      externalId: { campaignId: 4000 + (Number(offer.id) % 900), version: 1 },
      prohibitedToMinors: details.alcoholic ?? false,
      onlineSellingAllowed: offer.isOnline,
      tags: offer.tag ? [offer.tag] : [],
    };
  }
}
