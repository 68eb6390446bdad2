import { BasketGroup } from '@/core/models/BasketGroup';

import type { CartContent } from './actions';

type Fields = Readonly<Record<string, unknown>>;
interface Overlay {
  readonly baskets?: readonly Fields[] | null;
}

/** Merges a payment response into the cart: fields of the cart, and of single baskets by `basketId`. */
export function mergeCart(cart: BasketGroup | null, { basketGroupProcessOfferOut, ...content }: CartContent) {
  const overlay: Overlay = basketGroupProcessOfferOut ?? content;
  // Partial baskets have no id and no products: they must not replace the cart's own.
  const isWhole = overlay.baskets?.every(({ id }) => id !== undefined);
  const baskets = (isWhole ? overlay.baskets : (cart?.baskets as readonly object[] | undefined)) ?? [];
  const changes = new Map((content.baskets ?? []).map((change) => [change.basketId, change]));
  const merged = baskets.map((basket) => Object.assign({}, basket, changes.get((basket as { id: number }).id)));
  return new BasketGroup(Object.assign({}, cart, overlay, { baskets: merged }));
}
