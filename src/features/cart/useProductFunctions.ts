import { useMemo, useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/state';
import { debounce } from '@/utils/debounce';

import { addProduct, type CartProduct, removeProduct } from './actions';
import { selectIsRedirectingToPayment, selectQuantityInCart } from './selectors';

const PAUSE_MS = 500;

/** How many of a product the cart holds. */
export const useProductQuantity = (id: CartProduct['id'], sellerId?: CartProduct['sellerId']) =>
  useAppSelector((state) => selectQuantityInCart(state, id, sellerId));

/** A product's counter: it answers each press at once and tells the cart when the presses have stopped. */
export function useProductFunctions(product: CartProduct, isSuggestion?: boolean, isCart?: boolean) {
  const dispatch = useAppDispatch();
  const isRedirecting = useAppSelector(selectIsRedirectingToPayment);
  const inCart = useProductQuantity(product.id, product.sellerId);
  // A list draws one row for many products in turn.
  const key = `${product.id} ${product.sellerId}`;
  // What the customer pressed counts until the cart changes.
  const [pressed, setPressed] = useState({ key, inCart, quantity: inCart });
  const productQuantity = pressed.key === key && pressed.inCart === inCart ? pressed.quantity : inCart;
  const setQuantity = (quantity: number) => setPressed({ key, inCart, quantity });
  const handleError = () => setQuantity(inCart);

  const [add, remove] = useMemo(
    () => [debounce(dispatch, PAUSE_MS), debounce(dispatch, PAUSE_MS)],
    // oxlint-disable-next-line react/exhaustive-deps -- another product's presses don't replace what still waits
    [dispatch, key],
  );

  return {
    productQuantity,
    handleIncreaseProductQuantity(step?: number) {
      if (isRedirecting) return;
      const quantity = productQuantity + (step && step > 0 ? step : 1);
      setQuantity(quantity);
      const quantityToAdd = Math.abs(quantity - inCart);
      add(addProduct({ product, quantityToAdd, handleError, isSuggestion, isCart }));
    },
    handleDecreaseProductQuantity() {
      if (isRedirecting) return;
      const newQuantity = Math.max(0, productQuantity - 1);
      setQuantity(newQuantity);
      remove(removeProduct({ product, newQuantity, handleError }));
    },
  };
}
