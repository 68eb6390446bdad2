import { useCallback, useMemo } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/state';

import { type BuyableProduct, changeShownQuantity } from '../actions';
import { selectQuantity, selectShownQuantity } from '../selectors';

/** Returns the quantity of a product in the cart. */
export const useProductQuantity = (id: BuyableProduct['id'], sellerId?: BuyableProduct['sellerId']) =>
  useAppSelector((state) => selectQuantity(state, { id, sellerId }));

/**
 * Quantity and handlers for a product's counter. The counter shows each press at once; only the last quantity is sent.
 */
export function useProductFunctions(product: BuyableProduct, isSuggestion?: boolean, isCart?: boolean) {
  const dispatch = useAppDispatch();
  const productQuantity = useAppSelector((state) => selectShownQuantity(state, product));
  const change = useCallback(
    (step: number) => dispatch(changeShownQuantity({ product, step, isSuggestion, isCart })),
    [dispatch, product, isSuggestion, isCart],
  );
  const presses = useMemo(
    () => ({
      /** Adds 1, or a positive `step`. */
      handleIncreaseProductQuantity: (step?: number) => void change(step && step > 0 ? step : 1),
      handleDecreaseProductQuantity: () => void change(-1),
    }),
    [change],
  );
  return { productQuantity, ...presses };
}
