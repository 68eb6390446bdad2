import { type Delivery, deliveryType, isDynamic, type Schedule, unitsOf } from './basketDelivery.ts';
import { type Coupon, coupons } from './data/coupons.ts';
import type { Customer } from './data/customers.ts';
import type { Department } from './data/departments.ts';
import { type ActivatedOffer, cents, type Prices, totalPrice } from './prices.ts';
import type { Offer, Product, Products } from './products.ts';

/** A shop, or a store's scan and go. */
export type Place = Department | 'scango';

export type CreationType = 'CHECKOUT' | 'DEPARTMENT_CHECKOUT' | 'CHECKOUT_NAL' | 'CHECKOUT_CD_NAL' | 'MARKETPLACE';

export interface Line {
  readonly product: Product;
  readonly offer: Offer;
  quantity: number;
}

/** Goods that arrive together: one seller's, or the brand's own from one place. */
export interface Basket {
  readonly id: number;
  readonly creationType: CreationType;
  readonly seller: Offer['seller'];
  lines: Line[];
  coupon: Coupon | undefined;
  schedule: Schedule | undefined;
  /** Whether the customer has requested its freight. */
  isQuoted: boolean;
}

/** All baskets of a customer in one shop. */
export interface BasketGroup {
  readonly id: string;
  readonly customer: Customer;
  readonly department: Place;
  readonly createdDate: string;
  changedDate: string;
  /** Raised by each change. */
  version: number;
  delivery: Delivery;
  /** Address for the goods of other sellers and the distribution centre. */
  sellersAddressId: number | undefined;
  baskets: Basket[];
}

/** A refused request, with the key that the app knows. */
export class Refusal extends Error {
  readonly code: number;
  constructor(error: string, code = 422) {
    super(error);
    this.code = code;
  }
}

function creationTypeFor(department: Place, { details }: Product, { seller }: Offer): CreationType {
  if (seller) return 'MARKETPLACE';
  if (department !== 'ecom') return 'DEPARTMENT_CHECKOUT';
  return details.deliveryGroup ? `CHECKOUT_${details.deliveryGroup}` : 'CHECKOUT';
}

/** The baskets of all customers. */
export class Baskets {
  readonly groups = new Map<string, BasketGroup>();
  /** Lines of earlier purchases by order number, filled by the orders. */
  readonly ordered = new Map<string, { readonly customer: Customer; readonly lines: readonly Line[] }>();
  /** Personal offers that the customer has activated for a product, set by the personal offers. */
  activatedOffers: (customer: Customer, product: Product) => readonly ActivatedOffer[] = () => [];
  readonly #products: Products;
  readonly #usedCoupons = new Set<string>();
  #nextGroup = 80_001;
  #nextBasket = 900_001;

  constructor(products: Products) {
    this.#products = products;
  }

  /** Returns the customer's group in a shop; undefined without one. */
  openOf(customer: Customer, department: string) {
    return [...this.groups.values()].find((one) => one.customer === customer && one.department === department);
  }

  /** Finds a group of the customer by its own id or that of one of its baskets. */
  find(id: string | undefined, customer: Customer) {
    const group = [...this.groups.values()].find(
      (one) => one.id === id || one.baskets.some((basket) => String(basket.id) === id),
    );
    if (!group) throw new Refusal('basket.not.found', 404);
    if (group.customer !== customer) throw new Refusal('basket.forbidden', 403);
    return group;
  }

  /** Returns the customer's scan-and-go cart in a store, and creates it if needed. Each store has its own. */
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

  isAvailable({ delivery }: BasketGroup, { product, offer }: Line) {
    return offer.stock > 0 && (!!offer.seller || this.#products.isSoldIn(product, delivery.storeId));
  }

  /** Prices for this customer, with the activated personal offers. */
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

  /** Sets a line's quantity, limited by the stock. */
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
      const { mostItems = Infinity } = deliveryType(group) ?? {};
      if (!isDynamic(basket) && unitsOf(basket.lines) - before + quantity > mostItems) {
        throw new Refusal('quantity.on.store.exceeded');
      }
      quantity = Math.max(before, Math.min(quantity, offer.stock, product.details.limit ?? Infinity));
    }
    line.quantity = quantity;
    if (!known) basket.lines.push(line);
    basket.lines = basket.lines.filter((one) => one.quantity > 0);
  }

  /** Adds the lines of an order that are still in stock. Returns whether there were any. */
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

  /** Lowers quantities to the stock that is left. Returns the baskets that this changed. */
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

  /** Returns the basket's coupon; undefined while the basket is below the coupon's minimum. */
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

  /** Places the order: the stock shrinks, and the customer gets an empty group. */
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

  /** Undoes a failed order: the stock grows again, and its coupons can be used again. */
  takeBack({ baskets, customer }: BasketGroup) {
    for (const { coupon, lines } of baskets) {
      for (const { offer, quantity } of lines) offer.stock += quantity;
      if (coupon) this.#usedCoupons.delete(`${customer.id} ${coupon.code}`);
    }
  }
}
