import { BasketGroup } from '@/models/BasketGroup';

import type { CartContent } from './actions';

type Fields = Readonly<Record<string, unknown>>;
interface Overlay {
  readonly baskets?: readonly Fields[] | null;
}

/** The cart with what the payment says of it: fields of the whole, and of single baskets by their `basketId`. */
export function mergeCart(cart: BasketGroup | null, { basketGroupProcessOfferOut, ...content }: CartContent) {
  const overlay: Overlay = basketGroupProcessOfferOut ?? content;
  // Changes of baskets have no products: they don't stand in for the baskets themselves.
  const isWhole = overlay.baskets?.every(({ id }) => id !== undefined);
  const baskets = (isWhole ? overlay.baskets : (cart?.baskets as readonly object[] | undefined)) ?? [];
  const changes = new Map((content.baskets ?? []).map((change) => [change.basketId, change]));
  const merged = baskets.map((basket) => Object.assign({}, basket, changes.get((basket as { id: number }).id)));
  return new BasketGroup(Object.assign({}, cart, overlay, { baskets: merged }));
}
