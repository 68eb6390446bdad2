import type { Discount } from './data/personalOffers.ts';
import type { Promotion } from './data/products/row.ts';

/** Prices of one seller for a product, in whole cents. */
export interface Prices {
  price: number;
  promotion?: Promotion;
  /** Unit prices by minimum quantity, lowest quantity first. */
  wholesale: readonly { readonly quantity: number; readonly price: number }[];
  /** Price for members of the wine club. */
  subscriber?: number;
  /** Whether the brand's credit card lowers the price by a fifth. */
  hasCardPrice?: boolean;
  /** Personal offers that the customer has activated. Only the best one counts. */
  readonly activated?: readonly ActivatedOffer[];
}

export interface ActivatedOffer {
  readonly discount: Discount;
  /** Maximum of units with the discount. */
  readonly limit: number;
}

export const cents = (reais: number) => Math.round(reais * 100);
export const reais = (amount: number) => amount / 100;
export const less = (amount: number, percent: number) => Math.round((amount * (100 - percent)) / 100);

/** Returns the promotion; undefined for a personal discount without a membership in the loyalty programme. */
export const promotionOf = ({ promotion }: Prices, isMember: boolean) =>
  promotion?.personal === undefined || isMember ? promotion : undefined;

/** Price of a single unit, in cents. */
export function unitPrice(prices: Prices, isMember: boolean) {
  const promotion = promotionOf(prices, isMember);
  if (promotion && 'off' in promotion) return Math.max(0, prices.price - cents(promotion.off));
  if (promotion && 'percent' in promotion && (promotion.onUnit ?? 1) === 1)
    return less(prices.price, promotion.percent);
  return prices.price;
}

function withPromotion(prices: Prices, quantity: number, isMember: boolean) {
  const { price } = prices;
  const promotion = promotionOf(prices, isMember);
  if (promotion && 'take' in promotion) {
    return price * (quantity - Math.floor(quantity / promotion.take) * (promotion.take - promotion.pay));
  }
  if (promotion && 'percent' in promotion && promotion.onUnit && promotion.onUnit > 1) {
    const reduced = Math.floor(quantity / promotion.onUnit);
    return price * (quantity - reduced) + less(price, promotion.percent) * reduced;
  }
  return unitPrice(prices, isMember) * quantity;
}

/** Price of several units with a personal offer and no other discount. */
export function withOffer(price: number, quantity: number, { discount, limit }: ActivatedOffer) {
  const covered = Math.min(quantity, limit);
  const full = price * quantity;
  if (discount.code === 'DT04') {
    return full - price * Math.floor(covered / discount.take) * (discount.take - discount.pay);
  }
  const off = price - less(price, discount.percent);
  if (!('unit' in discount)) return full - off * covered;
  const sets = Math.floor(covered / discount.unit);
  if (discount.code === 'DT05') return full - off * sets;
  if (discount.code === 'DT11') return full - (sets > 0 ? off * covered : 0);
  return full - off * sets * discount.unit;
}

/** Price of several units with the promotion, the wholesale price or a personal offer, whichever is lowest. */
export function totalPrice(prices: Prices, quantity: number, isMember: boolean) {
  const step = prices.wholesale.findLast((one) => one.quantity <= quantity);
  const own = isMember ? (prices.activated ?? []) : [];
  return Math.min(
    withPromotion(prices, quantity, isMember),
    (step?.price ?? Infinity) * quantity,
    ...own.map((offer) => withOffer(prices.price, quantity, offer)),
  );
}

/** Returns the amounts of a basket's line in reais, without and with discounts. */
export function linePrices(prices: Prices, quantity: number, isMember: boolean) {
  const total = totalPrice(prices, quantity, isMember);
  return {
    unitPrice: reais(prices.price),
    unitPricePromotion: reais(quantity ? Math.round(total / quantity) : unitPrice(prices, isMember)),
    totalPrice: reais(prices.price * quantity),
    totalPricePromotion: reais(total),
  };
}
