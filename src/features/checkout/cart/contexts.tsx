import { type ComponentType, createContext, memo, useContext } from 'react';

import type { Basket } from '@/core/models/Basket';

import { useSellerInfo } from './useSellerInfo';

/** State of the cart sheet around a component. */
export const CartBackdropContext = createContext({ isOpen: false, isSnapping: false });

/** Id of the basket whose card is rendered. */
export const SellerCardContext = createContext<string | number | null>(null);

/** Connects a part of a seller's card to its basket. It renders again only when the selected fields change. */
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
