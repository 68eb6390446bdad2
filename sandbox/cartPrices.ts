/*
 * Prices a cart for the chosen payment forms by taking the own card's discount off the finished
 * group record. The discount is worked out for each line, then taken off the line, its basket and
 * the group, so the three levels agree.
 */
import { byShelf, groupRecord } from './basketRecords.ts';
import type { BasketGroup, Baskets, Line } from './baskets.ts';
import type { Brand } from './data/brands.ts';
import { paymentForms } from './data/paymentForms.ts';
import { cents, less, reais, unitPrice } from './prices.ts';
import type { Products } from './products.ts';

interface Shop {
  readonly brand: Brand;
  readonly products: Products;
  readonly baskets: Baskets;
}

/** Discount of the brand's own card on products with a card price, in percent. */
const CARD_DISCOUNT = 20;

const sum = (amounts: readonly number[]) => amounts.reduce((total, amount) => total + amount, 0);
const reduced = (total: number, discount: number) => reais(cents(total) - discount);

/** Returns a cart's prices for these payment forms. A card's discount is part of the lines, like other discounts. */
export function pricedGroup({ brand, products, baskets }: Shop, group: BasketGroup, formIds: readonly unknown[]) {
  const record = groupRecord({ brand, products, baskets }, group);
  const hasOwnCard = paymentForms.some(({ id, nurCard }) => nurCard && formIds.includes(id));
  const isMember = group.customer.ruvix;

  function discountOf(line: Line) {
    if (!hasOwnCard || !line.offer.hasCardPrice || !baskets.isAvailable(group, line)) return 0;
    // The card price replaces other discounts instead of adding to them. At a unit price of 1000
    // cents, 3 pieces cost 2400 by card: a line total of 2700 saves 300, one of 2100 saves
    // nothing.
    const cardPrice = less(unitPrice(line.offer, isMember), CARD_DISCOUNT) * line.quantity;
    return Math.max(0, baskets.totalOf(group, line) - cardPrice);
  }

  // Indexed by basket and line, in the same order as the record's baskets and product lists.
  const discounts = group.baskets.map(({ lines }) => lines.map(discountOf));
  const saved = (of: { readonly subtotalPromotion: number; readonly totalPricePromotion: number }, amount: number) => ({
    subtotalPromotion: reduced(of.subtotalPromotion, amount),
    totalPricePromotion: reduced(of.totalPricePromotion, amount),
  });
  return {
    ...record,
    ...saved(record, sum(discounts.flat())),
    baskets: record.baskets.map((basket, i) => {
      const productList = basket.productList.map((line, at) => {
        const total = cents(line.totalPricePromotion) - discounts[i]![at]!;
        // Rounded for display only: 1000 cents for 3 pieces show 333 each, and the total stays
        // 1000.
        const unitPricePromotion = reais(Math.round(total / line.quantity));
        return { ...line, unitPricePromotion, totalPricePromotion: reais(total) };
      });
      const amounts = saved(basket, sum(discounts[i]!));
      return {
        ...basket,
        ...amounts,
        paymentTotalPromotion: amounts.totalPricePromotion,
        basketId: basket.id,
        productList,
        productShelfList: byShelf(productList),
      };
    }),
  };
}
