import { type ComponentType, createContext, memo, useContext } from 'react';

import type { Basket } from '@/models/Basket';

import { useSellerInfo } from './useSellerInfo';

/** How the cart sheet stands that a component is drawn in. */
export const CartBackdropContext = createContext({ isOpen: false, isSnapping: false });

/** The id of the basket whose card is drawn. */
export const SellerCardContext = createContext<string | number | null>(null);

/** A piece of a seller's card. It is drawn anew only when the fields that it takes of its basket change. */
export function withSellerContext<Fields extends object, Own extends object = object>(
  Piece: ComponentType<Fields & Own>,
  select: (basket: Basket | undefined) => Fields,
) {
  const Drawn = memo(Piece) as unknown as ComponentType<Fields & Own>;
  return function SellerPiece(own: Own) {
    const fields = useSellerInfo(useContext(SellerCardContext), select);
    return <Drawn {...fields} {...own} />;
  };
}
