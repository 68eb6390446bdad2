import { shallowEqual } from 'react-redux';

import { useAppSelector } from '@/core/state';

import { type SellerBasket, selectBasketsWithProducts } from './selectors';

/** What the selector makes of one seller's basket in the cart. Draws anew only when a field of that changes. */
export const useSellerInfo = <T>(
  basketId: string | number | null | undefined,
  selector: (basket: SellerBasket | undefined) => T,
) =>
  useAppSelector((state) => selector(selectBasketsWithProducts(state).find(({ id }) => id === basketId)), shallowEqual);
