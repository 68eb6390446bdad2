import { useCallback, useState } from 'react';

interface CartProduct {
  readonly id: number;
  readonly sellerId?: number | string | null | undefined;
}

/** The quantity of a product that its counter shows, and what its buttons do. */
export function useProductFunctions({ id, sellerId }: CartProduct, _isSuggestion = false) {
  const key = `${id} ${sellerId}`;
  // A list draws one row for many products in turn.
  const [shown, setShown] = useState({ key, quantity: 0 });
  const productQuantity = shown.key === key ? shown.quantity : 0;

  const add = useCallback(
    (step: number) =>
      setShown((last) => ({ key, quantity: Math.max(0, (last.key === key ? last.quantity : 0) + step) })),
    [key],
  );
  const handleIncreaseProductQuantity = useCallback((step?: number) => add(step && step > 0 ? step : 1), [add]);
  const handleDecreaseProductQuantity = useCallback(() => add(-1), [add]);
  return { productQuantity, handleIncreaseProductQuantity, handleDecreaseProductQuantity };
}
