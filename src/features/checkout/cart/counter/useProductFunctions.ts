import { useCallback, useMemo } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/state';

import { type BuyableProduct, changeShownQuantity } from '../actions';
import { selectQuantity, selectShownQuantity } from '../selectors';

/** How many of a product the cart holds. */
export const useProductQuantity = (id: BuyableProduct['id'], sellerId?: BuyableProduct['sellerId']) =>
  useAppSelector((state) => selectQuantity(state, { id, sellerId }));

/** A product's counter. It shows each press at once; only the last quantity is sent to the cart. */
export function useProductFunctions(product: BuyableProduct, isSuggestion?: boolean, isCart?: boolean) {
  const dispatch = useAppDispatch();
  const productQuantity = useAppSelector((state) => selectShownQuantity(state, product));
  const change = useCallback(
    (step: number) => dispatch(changeShownQuantity({ product, step, isSuggestion, isCart })),
    [dispatch, product, isSuggestion, isCart],
  );
  const presses = useMemo(
    () => ({
      /** By one, unless a positive step is given. */
      handleIncreaseProductQuantity: (step?: number) => void change(step && step > 0 ? step : 1),
      handleDecreaseProductQuantity: () => void change(-1),
    }),
    [change],
  );
  return { productQuantity, ...presses };
}
