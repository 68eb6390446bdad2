import type { BasketGroup } from '@/core/models/BasketGroup';

import type { BuyableProduct, changeShownQuantity } from '../actions';

type Identity = Pick<BuyableProduct, 'id' | 'sellerId'>;

/** A quantity that a counter shows but the cart doesn't hold yet. */
export interface ShownQuantity {
  readonly product: BuyableProduct;
  readonly quantity: number;
  readonly isSuggestion: boolean | undefined;
  readonly isCart: boolean | undefined;
}

/** By product and seller. */
export type ShownQuantities = Readonly<Record<string, ShownQuantity>>;

interface Counted {
  readonly shownQuantities: ShownQuantities;
  readonly actual: BasketGroup | null;
}

export const quantityKey = ({ id, sellerId }: Identity) => `${id} ${sellerId || ''}`;

/** Returns the quantity that the product's counter shows. */
export const shownQuantity = ({ shownQuantities, actual }: Counted, product: Identity) =>
  shownQuantities[quantityKey(product)]?.quantity ??
  actual?.getProductInBaskets(product.id, product.sellerId)?.quantity ??
  0;

/** Returns the cart's state after a press on a counter. */
export function press<S extends Counted>(
  state: S,
  { product, step, isSuggestion, isCart }: ReturnType<typeof changeShownQuantity>['payload'],
): S {
  const quantity = Math.max(0, shownQuantity(state, product) + step);
  const shown = { product, quantity, isSuggestion, isCart };
  return { ...state, shownQuantities: { ...state.shownQuantities, [quantityKey(product)]: shown } };
}

/** Drops a product's pending quantity, which the cart now holds or has refused. */
export function settle<S extends Counted>(state: S, key: string): S {
  const { [key]: settled, ...shownQuantities } = state.shownQuantities;
  return settled ? { ...state, shownQuantities } : state;
}

/** Drops a seller's pending quantities: they must not refill a basket that was emptied. */
export function settleSeller<S extends Counted>(state: S, sellerId: BuyableProduct['sellerId']): S {
  const others = Object.entries(state.shownQuantities).filter(
    ([, { product }]) => (product.sellerId || '') !== (sellerId || ''),
  );
  return { ...state, shownQuantities: Object.fromEntries(others) };
}
