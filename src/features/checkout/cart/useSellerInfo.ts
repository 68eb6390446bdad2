import { shallowEqual } from 'react-redux';

import { useAppSelector } from '@/core/state';

import { type SellerBasket, selectBasketsWithProducts } from './selectors';

/** Selects from one seller's basket. Renders again only when a selected field changes. */
export const useSellerInfo = <T>(
  basketId: string | number | null | undefined,
  selector: (basket: SellerBasket | undefined) => T,
) =>
  useAppSelector((state) => selector(selectBasketsWithProducts(state).find(({ id }) => id === basketId)), shallowEqual);
