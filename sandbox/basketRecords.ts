/*
 * Turns a basket group into the plain record that responses carry. groupRecord numbers the baskets
 * and has basketRecord build each one, which in turn asks amountsOf for the money, reasonOf for
 * the obstacle to payment and lineRecord for the lines. Amounts are added in cents and become
 * reais only when a record is filled in, and the group's totals are the sums of its baskets'
 * totals. Availability, prices and coupons come from the shared Baskets object, so a record shows
 * the stock and offers of the moment it is built.
 */
import { deliveryType, isDynamic, isPickUp, isSlotOpen, unitsOf, waysToSend } from './basketDelivery.ts';
import type { Basket, BasketGroup, Baskets, CreationType, Line } from './baskets.ts';
import { type Brand, names } from './data/brands.ts';
import type { Customer } from './data/customers.ts';
import { cents, linePrices, reais } from './prices.ts';
import { productRecord } from './productRecords.ts';
import type { Products } from './products.ts';

interface Shop {
  readonly brand: Brand;
  readonly products: Products;
  readonly baskets: Baskets;
}

/**
 * A customer without a birth date counts as an adult. Otherwise the birth date may be no later
 * than today's date 18 years ago: on 10 May 2024 the last accepted date is 10 May 2006.
 */
const isAdult = ({ birthDate }: Customer, now = new Date()) =>
  !birthDate || new Date(birthDate) <= new Date(now.getFullYear() - 18, now.getMonth(), now.getDate());

function lineRecord({ products, baskets }: Shop, group: BasketGroup, line: Line) {
  const { product, offer, quantity } = line;
  const { customer, delivery } = group;
  const isMember = customer.ruvix;
  // Needs stock and, for goods without a seller, that the group's store sells the product. A line
  // that has sold out is therefore also reported as not valid on the store.
  const isAvailable = baskets.isAvailable(group, line);
  const record = productRecord(products, product, { storeId: delivery.storeId, isMember }, offer);
  const { type, id, sku, name, alcoholic, shelfList, thumbPath } = record;
  const { productPromotions, progressivePriceList, priceProgressiveMap, discountType } = record;
  // The buy limit is compared for equality, so a product without a limit is never marked as
  // limited by it. The stock is compared with >=, because it can fall below a quantity that is
  // already in the basket: 7 pieces with a stock of 5 are still limited by stock.
  return {
    type,
    id,
    sku,
    name,
    quantity,
    ...linePrices(baskets.pricesOf(customer, line), quantity, isMember),
    alcoholic,
    shelfList,
    thumbPath,
    productPromotions,
    progressivePriceList,
    priceProgressiveMap,
    ...(discountType && { discountType }),
    valid: true,
    validOnStore: isAvailable,
    hasStock: offer.stock > 0,
    buyLimit: product.details.limit ?? null,
    stockLimit: offer.stock,
    limitedByBuyLimit: quantity === product.details.limit,
    limitedByStockLimit: quantity >= offer.stock,
    // In scan and go customers learn of a promotion only from the lines of their cart.
    ...(group.department === 'scango' && {
      productPromotion: productPromotions.find(({ promotionSealColor }) => promotionSealColor === 'OFFER') ?? null,
    }),
  };
}

/** Freight in cents; 0 until a way of sending is chosen. */
function freightOf({ baskets }: Shop, group: BasketGroup, basket: Basket) {
  // The ways are worked out anew for the current address and number of units, so the freight
  // follows each change of either. A method id is the way's place in that list counted from 1: id
  // 2 picks the second. Without a matching way the result is undefined, not 0, which leaves the
  // basket's freight price open.
  if (isDynamic(basket)) {
    const chosen = basket.schedule?.intelipostMethodId;
    const way = waysToSend(group, basket).find(({ methodId }) => methodId === chosen);
    return way && cents(way.cost);
  }
  // The store's freight is for the whole purchase: it is part of the first basket that the store delivers.
  const first = group.baskets.find(
    (one) => !isDynamic(one) && one.lines.some((line) => baskets.isAvailable(group, line)),
  );
  // A pick-up costs nothing, and later store baskets get 0 so that the freight isn't charged
  // twice. A basket whose lines are all unavailable is passed over, or the freight would be lost
  // with it. A delivery type that is no longer offered gives 0.
  return isPickUp(group) || basket !== first ? 0 : cents(Number(deliveryType(group)?.price ?? 0));
}

/** Returns why a basket can't be paid; null when it can. */
function reasonOf({ baskets }: Shop, group: BasketGroup, basket: Basket, hasChanged: boolean) {
  // The first reason that applies wins, so the order of the checks decides what the customer is
  // told.
  const { lines, schedule } = basket;
  const { mostItems = Infinity } = deliveryType(group) ?? {};
  if (hasChanged) return 'PRODUCTS_CHANGED';
  if (lines.some((line) => !baskets.isAvailable(group, line))) return 'INVALID_PRODUCTS';
  if (!isAdult(group.customer) && lines.some(({ product }) => product.details.alcoholic)) {
    return 'INVALID_ALCOHOLIC_PRODUCTS';
  }
  // The limit is that of the store's delivery type, so goods sent by sellers or from
  // CHECKOUT_CD_NAL are exempt. Without a known limit it is Infinity.
  if (!isDynamic(basket) && unitsOf(lines) > mostItems) return 'LIMITED_BY_FREIGHT_LIMIT';
  // The smaller shops send the slot together with the payment.
  if (group.department !== 'ecom' || lines.length === 0) return null;
  // A store's slot can close after it was chosen, so it is checked again for each record. Ways of
  // sending have no slots and need only a schedule.
  if (!schedule) return 'EMPTY_SCHEDULE';
  return isDynamic(basket) || isSlotOpen(group, schedule) ? null : 'CLOSED_SCHEDULE';
}

/** Amounts of a basket in cents. */
function amountsOf(shop: Shop, group: BasketGroup, basket: Basket) {
  // Unavailable lines stay in the basket's product list but add nothing to its amounts.
  const bought = basket.lines.filter((line) => shop.baskets.isAvailable(group, line));
  const subtotal = bought.reduce((sum, { offer, quantity }) => sum + offer.price * quantity, 0);
  const subtotalPromotion = shop.baskets.worthOf(group, basket);
  const { percent = 0, off = 0 } = shop.baskets.couponOf(group, basket) ?? {};
  // The coupon can't exceed the goods' value, so it never lowers the freight or makes a total
  // negative. A coupon of 10 percent on 1995 cents gives 199.5, rounded to 200.
  const coupon = Math.min(subtotalPromotion, cents(off) + Math.round((subtotalPromotion * percent) / 100));
  const freight = bought.length > 0 ? freightOf(shop, group, basket) : 0;
  return { subtotal, subtotalPromotion, coupon, freight };
}

/**
 * The other two creation types are those that isDynamic accepts. Baskets of these types carry the
 * store's id and address; the others carry the sellers' address and no store id.
 */
const ownTypes: readonly CreationType[] = ['CHECKOUT', 'DEPARTMENT_CHECKOUT', 'CHECKOUT_NAL'];

function basketRecord(shop: Shop, group: BasketGroup, basket: Basket, position: number, hasChanged: boolean) {
  const { customer, delivery } = group;
  const { id, creationType, seller, lines, schedule } = basket;
  const coupon = shop.baskets.couponOf(group, basket);
  const amounts = amountsOf(shop, group, basket);
  // Freight may be undefined here. The totals then count it as 0, while the freight fields stay
  // undefined.
  const { subtotal, subtotalPromotion, freight } = amounts;
  const isFromStore = ownTypes.includes(creationType);
  const ways = isDynamic(basket) ? waysToSend(group, basket) : [];
  const invalidCheckoutReason = reasonOf(shop, group, basket, hasChanged);
  const productList = lines.map((line) => lineRecord(shop, group, line));
  return {
    id,
    basketGroupId: group.id,
    brand: shop.brand,
    creationType,
    description: `Entrega ${position} - ${seller?.name ?? names[shop.brand].store}`,
    orderInGroup: position,
    version: group.version,
    lastmodifiedDate: group.changedDate,
    storeTypeUrl: group.department,
    customerId: Number(customer.id),
    sellerId: seller?.id,
    sellerName: seller?.name,
    storeId: isFromStore ? delivery.storeId : null,
    addressId: isFromStore ? delivery.addressId : group.sellersAddressId,
    deliveryTypeId: Number(delivery.storeDeliveryTypeId),
    zipCode: delivery.zipCode,
    specialDelivery: isFromStore && isPickUp(group),
    subtotal: reais(subtotal),
    subtotalPromotion: reais(subtotalPromotion),
    freightPrice: freight === undefined ? undefined : reais(freight),
    freightPricePromotion: freight === undefined ? undefined : reais(freight),
    discount: reais(amounts.coupon),
    totalPrice: reais(subtotal + (freight ?? 0)),
    totalPricePromotion: reais(subtotalPromotion - amounts.coupon + (freight ?? 0)),
    paymentTotalPromotion: reais(subtotalPromotion - amounts.coupon + (freight ?? 0)),
    coupons: coupon ? [{ cuponName: coupon.code, cuponValue: reais(amounts.coupon) }] : [],
    schedule: schedule ?? null,
    sellerFreight:
      seller && ways.length > 0 ? { sellerDeliveryEstimateDays: ways[0]!.estimateBusinessDays } : undefined,
    quotationOptions: basket.isQuoted ? { options: ways } : null,
    validForCheckout: !invalidCheckoutReason,
    invalidCheckoutReason,
    invalidAlcoholicProducts: invalidCheckoutReason === 'INVALID_ALCOHOLIC_PRODUCTS',
    limitQuantity: isFromStore ? (deliveryType(group)?.mostItems ?? null) : null,
    productList,
    productShelfList: byShelf(productList),
  };
}

/** Groups lines by their shelf. */
export const byShelf = (lines: readonly ReturnType<typeof lineRecord>[]) =>
  Object.entries(Object.groupBy(lines, ({ shelfList }) => shelfList[0]!.name)).map(([name, products = []]) => ({
    name,
    products,
  }));

/**
 * Adds in cents so that fractions of reais don't build up errors. Undefined freight counts as 0.
 */
const sum = (values: readonly (number | undefined)[]) =>
  reais(values.reduce<number>((total, value) => total + cents(value ?? 0), 0));

/** Returns a group as responses and the live channel contain it. */
export function groupRecord(shop: Shop, group: BasketGroup, changed: readonly Basket[] = []) {
  // Baskets without goods aren't counted as deliveries.
  const positionOf = (at: number) => 1 + group.baskets.slice(0, at).filter(({ lines }) => lines.length > 0).length;
  // With an empty basket before two filled ones the positions are 1, 1 and 2. Changed baskets are
  // matched by identity, so the caller must pass the group's own objects, as settle returns them.
  const baskets = group.baskets.map((basket, i) =>
    basketRecord(shop, group, basket, positionOf(i), changed.includes(basket)),
  );
  // An empty basket has no obstacle of its own, so a group is payable only if at least one basket
  // has lines too.
  return {
    id: group.id,
    basketGroupId: group.id,
    brand: shop.brand,
    customerId: Number(group.customer.id),
    storeId: group.delivery.storeId,
    storeTypeUrl: group.department,
    version: group.version,
    status: 'OPEN',
    createdDate: group.createdDate,
    subtotal: sum(baskets.map(({ subtotal }) => subtotal)),
    subtotalPromotion: sum(baskets.map(({ subtotalPromotion }) => subtotalPromotion)),
    freightPrice: sum(baskets.map(({ freightPrice }) => freightPrice)),
    freightPricePromotion: sum(baskets.map(({ freightPricePromotion }) => freightPricePromotion)),
    totalPrice: sum(baskets.map(({ totalPrice }) => totalPrice)),
    totalPricePromotion: sum(baskets.map(({ totalPricePromotion }) => totalPricePromotion)),
    validForCheckout:
      baskets.some(({ productList }) => productList.length > 0) &&
      baskets.every(({ validForCheckout }) => validForCheckout),
    showcase: {
      showcase: [{ priceRegionCode: String(group.delivery.storeId ?? '').padStart(4, '0'), mainRegion: true }],
    },
    baskets,
  };
}
