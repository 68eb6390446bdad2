import { groupRecord } from './basketRecords.ts';
import type { BasketGroup, Baskets } from './baskets.ts';
import type { Brand } from './data/brands.ts';
import { paymentForms } from './data/paymentForms.ts';
import { cents, less, reais, unitPrice } from './prices.ts';
import type { Products } from './products.ts';

interface Shop {
  readonly brand: Brand;
  readonly products: Products;
  readonly baskets: Baskets;
}

/** What the brand's own card takes off the products that say so, in percent. */
const CARD_DISCOUNT = 20;

const sum = (amounts: readonly number[]) => amounts.reduce((total, amount) => total + amount, 0);

/** What a cart costs, paid with these forms of payment. */
export function pricedGroup({ brand, products, baskets }: Shop, group: BasketGroup, formIds: readonly unknown[]) {
  const record = groupRecord({ brand, products, baskets }, group);
  const hasOwnCard = paymentForms.some(({ id, nurCard }) => nurCard && formIds.includes(id));
  const isMember = group.customer.ruvix;
  const discounts = group.baskets.map(({ lines }) =>
    sum(
      lines
        .filter((line) => hasOwnCard && line.offer.hasCardPrice && baskets.isAvailable(group, line))
        .map((line) => {
          const cardPrice = less(unitPrice(line.offer, isMember), CARD_DISCOUNT) * line.quantity;
          return Math.max(0, baskets.totalOf(group, line) - cardPrice);
        }),
    ),
  );
  const reduced = (total: number, discount: number) => reais(cents(total) - discount);
  return {
    ...record,
    totalPricePromotion: reduced(record.totalPricePromotion, sum(discounts)),
    baskets: record.baskets.map((basket, i) => ({
      ...basket,
      basketId: basket.id,
      totalPricePromotion: reduced(basket.totalPricePromotion, discounts[i]!),
    })),
  };
}
