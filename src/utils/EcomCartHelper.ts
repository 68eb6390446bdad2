/*
 * Derives a cart's count, total and changes from the data it is given; it keeps no state and
 * changes no basket.
 */
import { Money } from './Money';

interface Line {
  readonly id: unknown;
  readonly quantity: number;
}
interface Basket {
  readonly productList?: readonly Pick<Line, 'quantity'>[] | null;
  readonly totalPricePromotion?: number | null;
}
interface Group<L extends Line> {
  getBasketProducts(): readonly L[];
}

export const EcomCartHelper = {
  isEmpty: (basket?: Basket | null) => !basket || basket.productList?.length === 0,
  getTotalItens: (basket?: Basket | null) =>
    (basket?.productList ?? []).reduce((sum, { quantity }) => sum + quantity, 0),
  // A missing total becomes 0 and reads "R$ 0,00"; passed on as null it would give an empty text.
  getTotalPrice: (basket?: Basket | null) => Money.reais(basket?.totalPricePromotion ?? 0),
  /** Returns the products that were added or whose quantity changed. */
  getBasketsDifference<L extends Line>(before: Group<L>, after: Group<L>) {
    const known = before.getBasketProducts();
    // A product that `before` lacks has the quantity undefined, which differs from any number, so
    // it counts as added. Removed products don't appear, since the result is drawn from `after`.
    return after
      .getBasketProducts()
      .filter((line) => known.find(({ id }) => id === line.id)?.quantity !== line.quantity);
  },
};
