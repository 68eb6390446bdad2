import { useCallback, useEffect, useRef, useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/state';
import { useThrottlePlusMinusActions } from '@/features/checkout/cart/counter/useThrottlePlusMinusActions';
import type { ScanAndGoProduct } from '@/models/ScanAndGoProduct';

import { addProductUnit, removeProductUnit, unitsOf } from '../actions';

/** Longer than a burst of presses, whose sum may be nothing. */
const SETTLED_MS = 700;

/**
 * The counter of a cart's line. A burst of presses makes one change, and the quantity follows the cart: until then
 * `isWaiting` tells that the press counts.
 */
export function useLineCounter(line: ScanAndGoProduct) {
  const dispatch = useAppDispatch();
  const isChanging = useAppSelector(({ scanCart }) => scanCart.isLoading);
  const [pressedAt, setPressedAt] = useState<{ readonly quantity: number }>();

  // A burst outlasts the renders in between, and ends with the line as it is then.
  const latest = useRef(line);
  useEffect(() => {
    latest.current = line;
  });
  const add = useCallback(
    (quantity: number) => void dispatch(addProductUnit(unitsOf(latest.current, quantity))),
    [dispatch],
  );
  const remove = useCallback(
    (quantity: number) => void dispatch(removeProductUnit(unitsOf(latest.current, quantity))),
    [dispatch],
  );
  const { plus, minus } = useThrottlePlusMinusActions(add, remove);

  useEffect(() => {
    if (!pressedAt || isChanging) return;
    const timer = setTimeout(() => setPressedAt(undefined), SETTLED_MS);
    return () => clearTimeout(timer);
  }, [pressedAt, isChanging]);

  const counting = (press: () => void) => () => {
    setPressedAt({ quantity: line.quantity });
    press();
  };
  return { isWaiting: pressedAt?.quantity === line.quantity, plus: counting(plus), minus: counting(minus) };
}
