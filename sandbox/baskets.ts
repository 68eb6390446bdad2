import { type Coupon, coupons } from './data/coupons.ts';
import type { Customer } from './data/customers.ts';
import { deliveriesTo, PICK_UP } from './data/deliveries.ts';
import type { Department } from './data/departments.ts';
import { type Slot, barrelOf, nextSlots } from './data/slots.ts';
import { freightTo } from './freight.ts';
import { type ActivatedOffer, cents, type Prices, totalPrice } from './prices.ts';
import type { Offer, Product, Products } from './products.ts';

/** The shops, and the stores in which customers scan their goods themselves. */
export type Place = Department | 'scango';

export type CreationType = 'CHECKOUT' | 'DEPARTMENT_CHECKOUT' | 'CHECKOUT_NAL' | 'CHECKOUT_CD_NAL' | 'MARKETPLACE';

export interface Line {
  readonly product: Product;
  readonly offer: Offer;
  quantity: number;
}

/** When a basket comes: a slot, or the way in which a seller sends it. */
export type Schedule = Readonly<Record<string, unknown>> & {
  readonly barrelDay?: string;
  readonly barrelHourIni?: string;
  readonly intelipostMethodId?: number;
};

/** What one seller sends, or the brand itself from one place. */
export interface Basket {
  readonly id: number;
  readonly creationType: CreationType;
  readonly seller: Offer['seller'];
  lines: Line[];
  coupon: Coupon | undefined;
  schedule: Schedule | undefined;
  /** Its customer has asked what sending it costs. */
  isQuoted: boolean;
}

/** Where the goods go, as the app names it. */
export interface Delivery {
  readonly storeId?: number;
  readonly storeDeliveryTypeId?: number;
  readonly zipCode?: string;
  readonly addressId?: number;
}

/** All that a customer is about to buy in one shop. */
export interface BasketGroup {
  readonly id: string;
  readonly customer: Customer;
  readonly department: Place;
  readonly createdDate: string;
  changedDate: string;
  /** Rises with each change. */
  version: number;
  delivery: Delivery;
  /** Where other sellers and the distribution centre send theirs. */
  sellersAddressId: number | undefined;
  baskets: Basket[];
}

/** A refusal, by the key that the app knows it by. */
export class Refusal extends Error {
  readonly code: number;
  constructor(error: string, code = 422) {
    super(error);
    this.code = code;
  }
}

export const isDynamic = ({ creationType }: Basket) =>
  creationType === 'MARKETPLACE' || creationType === 'CHECKOUT_CD_NAL';
export const isPickUp = ({ delivery }: BasketGroup) => delivery.storeDeliveryTypeId === PICK_UP.typeId;
export const unitsOf = (lines: readonly Line[]) => lines.reduce((sum, { quantity }) => sum + quantity, 0);

function creationTypeFor(department: Place, { details }: Product, { seller }: Offer): CreationType {
  if (seller) return 'MARKETPLACE';
  if (department !== 'ecom') return 'DEPARTMENT_CHECKOUT';
  return details.deliveryGroup ? `CHECKOUT_${details.deliveryGroup}` : 'CHECKOUT';
}

/** The baskets of all customers. */
export class Baskets {
  readonly groups = new Map<string, BasketGroup>();
  /** What was bought before, by order: another feature fills it with its orders. */
  readonly ordered = new Map<string, { readonly customer: Customer; readonly lines: readonly Line[] }>();
  /** Another feature knows which personal offers a customer has activated for a product. */
  activatedOffers: (customer: Customer, product: Product) => readonly ActivatedOffer[] = () => [];
  readonly #products: Products;
  readonly #usedCoupons = new Set<string>();
  #nextGroup = 80_001;
  #nextBasket = 900_001;

  constructor(products: Products) {
    this.#products = products;
  }

  /** What the customer has open in a shop. */
  openOf(customer: Customer, department: string) {
    return [...this.groups.values()].find((one) => one.customer === customer && one.department === department);
  }

  /** By the id of the group or of one of its baskets; only what is the customer's own. */
  find(id: string | undefined, customer: Customer) {
    const group = [...this.groups.values()].find(
      (one) => one.id === id || one.baskets.some((basket) => String(basket.id) === id),
    );
    if (!group) throw new Refusal('basket.not.found', 404);
    if (group.customer !== customer) throw new Refusal('basket.forbidden', 403);
    return group;
  }

  /** Those who scan in a store have a cart there, and none in the next one. */
  openIn(storeId: number, customer: Customer) {
    const known = [...this.groups.values()].find(
      (one) => one.customer === customer && one.department === 'scango' && one.delivery.storeId === storeId,
    );
    return known ?? this.open(customer, 'scango', { storeId });
  }

  open(customer: Customer, department: Place, delivery: Delivery) {
    const now = new Date().toISOString();
    const group: BasketGroup = {
      id: String(this.#nextGroup++),
      customer,
      department,
      createdDate: now,
      changedDate: now,
      version: 1,
      delivery,
      sellersAddressId: delivery.addressId,
      baskets: [],
    };
    this.groups.set(group.id, group);
    this.#add(group, department === 'ecom' ? 'CHECKOUT' : 'DEPARTMENT_CHECKOUT', undefined);
    return group;
  }

  #add(group: BasketGroup, creationType: CreationType, seller: Offer['seller']) {
    const basket: Basket = {
      id: this.#nextBasket++,
      creationType,
      seller,
      lines: [],
      coupon: undefined,
      schedule: undefined,
      isQuoted: false,
    };
    group.baskets.push(basket);
    return basket;
  }

  basketFor(group: BasketGroup, creationType: CreationType, seller: Offer['seller']) {
    const found = group.baskets.find((one) => one.creationType === creationType && one.seller === seller);
    return found ?? this.#add(group, creationType, seller);
  }

  /** A slot counts for one delivery only, a way of sending for one address. */
  deliver(group: BasketGroup, sent: Delivery) {
    const isForSellersOnly = sent.storeDeliveryTypeId === undefined;
    if (!isForSellersOnly) {
      const delivery = { ...group.delivery, ...sent };
      const { storeId, storeDeliveryTypeId, zipCode } = group.delivery;
      const isSame =
        storeId === delivery.storeId &&
        storeDeliveryTypeId === delivery.storeDeliveryTypeId &&
        (isPickUp(group) || zipCode === delivery.zipCode);
      group.delivery = delivery;
      if (!isSame) for (const basket of group.baskets) if (!isDynamic(basket)) basket.schedule = undefined;
    }
    if (isForSellersOnly || !isPickUp(group)) {
      if (group.sellersAddressId !== sent.addressId) {
        for (const basket of group.baskets.filter(isDynamic)) {
          basket.schedule = undefined;
          basket.isQuoted = false;
        }
      }
      group.sellersAddressId = sent.addressId;
    }
  }

  /** The way in which the groceries come, as long as it is still on offer. */
  deliveryType({ department, delivery }: BasketGroup) {
    return deliveriesTo(delivery.zipCode ?? '', department).find(
      ({ type }) => type.typeid === delivery.storeDeliveryTypeId,
    )?.type;
  }

  #slots(group: BasketGroup): readonly Slot[] {
    return isPickUp(group) ? nextSlots() : (this.deliveryType(group)?.slots() ?? []);
  }

  isSlotOpen(group: BasketGroup, { barrelDay, barrelHourIni = '' }: Schedule) {
    return this.#slots(group)
      .map(barrelOf)
      .some((slot) => slot.barrelDay === barrelDay && slot.initialHour.startsWith(barrelHourIni));
  }

  /** How a basket can be sent to the customer's address; nothing where nobody delivers. */
  waysToSend(group: BasketGroup, { lines }: Basket) {
    const address = group.customer.account.addresses.find(({ id }) => id === group.sellersAddressId);
    return freightTo(address?.cep ?? '', unitsOf(lines)).map(({ cost, days }, i) => ({
      methodId: i + 1,
      cost,
      estimateBusinessDays: days,
    }));
  }

  isAvailable({ delivery }: BasketGroup, { product, offer }: Line) {
    return offer.stock > 0 && (!!offer.seller || this.#products.isSoldIn(product, delivery.storeId));
  }

  /** What counts for this customer. */
  pricesOf(customer: Customer, { product, offer }: Line): Prices {
    return offer.seller ? offer : { ...offer, activated: this.activatedOffers(customer, product) };
  }

  /** In cents. */
  totalOf({ customer }: BasketGroup, line: Line) {
    return totalPrice(this.pricesOf(customer, line), line.quantity, customer.ruvix);
  }

  /** In cents. */
  worthOf(group: BasketGroup, { lines }: Basket) {
    return lines
      .filter((line) => this.isAvailable(group, line))
      .reduce((sum, line) => sum + this.totalOf(group, line), 0);
  }

  /** Gives a line so many units, or as many as there are. */
  put(group: BasketGroup, productId: unknown, sellerId: unknown, quantityOf: (before: number) => number) {
    const product = this.#products.byId(productId);
    const offer = product && this.#products.offer(product, sellerId);
    if (!product || !offer) throw new Refusal('product.not.found');
    const basket = this.basketFor(group, creationTypeFor(group.department, product, offer), offer.seller);
    const known = basket.lines.find((line) => line.product === product);
    const before = known?.quantity ?? 0;
    let quantity = Math.max(0, quantityOf(before));
    const line = known ?? { product, offer, quantity: 0 };
    if (quantity > before) {
      if (!this.isAvailable(group, line)) throw new Refusal('product.out.of.stock');
      const { mostItems = Infinity } = this.deliveryType(group) ?? {};
      if (!isDynamic(basket) && unitsOf(basket.lines) - before + quantity > mostItems) {
        throw new Refusal('quantity.on.store.exceeded');
      }
      quantity = Math.max(before, Math.min(quantity, offer.stock, product.details.limit ?? Infinity));
    }
    line.quantity = quantity;
    if (!known) basket.lines.push(line);
    basket.lines = basket.lines.filter((one) => one.quantity > 0);
  }

  /** Adds what an order held, as far as it is there; tells whether anything was. */
  repeat(group: BasketGroup, orderId: string, customer: Customer) {
    const order = this.ordered.get(orderId);
    if (order?.customer !== customer) throw new Refusal('order.not.found');
    const added = order.lines.filter(({ product, offer, quantity }) => {
      try {
        this.put(group, product.id, offer.seller?.id, (before) => before + quantity);
        return true;
      } catch (error) {
        if (error instanceof Refusal) return false;
        throw error;
      }
    });
    if (added.length === 0) throw new Refusal('product.out.of.stock');
  }

  /** Takes back what is no longer there; tells the baskets that this changed. */
  settle(group: BasketGroup) {
    return group.baskets.filter(({ lines }) => {
      const short = lines.filter(({ offer, quantity }) => offer.stock > 0 && quantity > offer.stock);
      for (const line of short) line.quantity = line.offer.stock;
      return short.length > 0;
    });
  }

  #isWorth(group: BasketGroup, basket: Basket, { from = 0 }: Coupon) {
    return this.worthOf(group, basket) >= cents(from);
  }

  /** The coupon that counts: one with a minimum rests while the basket is worth less. */
  couponOf(group: BasketGroup, basket: Basket) {
    return basket.coupon && this.#isWorth(group, basket, basket.coupon) ? basket.coupon : undefined;
  }

  applyCoupon(group: BasketGroup, basket: Basket, code: string) {
    const coupon = coupons.find((one) => one.code === code.toUpperCase());
    if (!coupon || basket.seller) throw new Refusal('coupon.not.found');
    if (this.couponOf(group, basket) || this.#usedCoupons.has(`${group.customer.id} ${coupon.code}`)) {
      throw new Refusal('coupon.already.in.use');
    }
    if (!this.#isWorth(group, basket, coupon)) throw new Refusal('coupon.not.found');
    basket.coupon = coupon;
  }

  /** The order is placed: the goods leave the shelves, and the customer starts with an empty group. */
  order(group: BasketGroup, orderId: string) {
    for (const basket of group.baskets) {
      basket.coupon = this.couponOf(group, basket);
      if (basket.coupon) this.#usedCoupons.add(`${group.customer.id} ${basket.coupon.code}`);
    }
    const lines = group.baskets.flatMap((basket) => basket.lines);
    for (const { offer, quantity } of lines) offer.stock = Math.max(0, offer.stock - quantity);
    this.ordered.set(orderId, { customer: group.customer, lines });
    this.groups.delete(group.id);
    return this.open(group.customer, group.department, group.delivery);
  }

  /** The order came to nothing: its goods return to the shelves, and its coupons count again. */
  takeBack({ baskets, customer }: BasketGroup) {
    for (const { coupon, lines } of baskets) {
      for (const { offer, quantity } of lines) offer.stock += quantity;
      if (coupon) this.#usedCoupons.delete(`${customer.id} ${coupon.code}`);
    }
  }
}
