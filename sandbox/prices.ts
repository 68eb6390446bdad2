import type { Discount } from './data/personalOffers.ts';
import type { Promotion } from './data/products/row.ts';

/** What one seller asks for a product. Amounts are whole cents. */
export interface Prices {
  price: number;
  promotion?: Promotion;
  /** The price of each unit from a number of units on, the smallest number first. */
  wholesale: readonly { readonly quantity: number; readonly price: number }[];
  /** For members of the wine club. */
  subscriber?: number;
  /** A fifth less with the brand's credit card. */
  hasCardPrice?: boolean;
  /** Personal offers that the customer has activated. The best one counts. */
  readonly activated?: readonly ActivatedOffer[];
}

export interface ActivatedOffer {
  readonly discount: Discount;
  /** How many units it covers. */
  readonly limit: number;
}

export const cents = (reais: number) => Math.round(reais * 100);
export const reais = (amount: number) => amount / 100;
export const less = (amount: number, percent: number) => Math.round((amount * (100 - percent)) / 100);

/** A personal discount counts for members of the loyalty programme only. */
export const promotionOf = ({ promotion }: Prices, isMember: boolean) =>
  promotion?.personal === undefined || isMember ? promotion : undefined;

/** What a single unit costs today. */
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

/** What so many units cost with a personal offer alone. */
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

/** What so many units cost: with the promotion, at the wholesale price or with a personal offer, whatever is lowest. */
export function totalPrice(prices: Prices, quantity: number, isMember: boolean) {
  const step = prices.wholesale.findLast((one) => one.quantity <= quantity);
  const own = isMember ? (prices.activated ?? []) : [];
  return Math.min(
    withPromotion(prices, quantity, isMember),
    (step?.price ?? Infinity) * quantity,
    ...own.map((offer) => withOffer(prices.price, quantity, offer)),
  );
}

/** A line of a basket in reais: the amounts without and with what the customer saves. */
export function linePrices(prices: Prices, quantity: number, isMember: boolean) {
  const total = totalPrice(prices, quantity, isMember);
  return {
    unitPrice: reais(prices.price),
    unitPricePromotion: reais(quantity ? Math.round(total / quantity) : unitPrice(prices, isMember)),
    totalPrice: reais(prices.price * quantity),
    totalPricePromotion: reais(total),
  };
}
