import { useCallback, useEffect, useRef, useState } from 'react';

import type { ScanAndGoProduct } from '@/core/models/ScanAndGoProduct';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useThrottlePlusMinusActions } from '@/features/checkout/cart/counter/useThrottlePlusMinusActions';

import { addProductUnit, removeProductUnit, unitsOf } from '../actions';
import { selectIsCartChanging } from '../selectors';

/** Longer than the time in which presses are summed up, since a sum of 0 makes no request. */
const SETTLED_MS = 700;

/**
 * Returns the counter of a cart's line. A burst of presses makes one request, and the shown quantity follows the cart;
 * `isWaiting` is true until the cart has changed.
 */
export function useLineCounter(line: ScanAndGoProduct) {
  const dispatch = useAppDispatch();
  const isChanging = useAppSelector(selectIsCartChanging);
  const [pressedAt, setPressedAt] = useState<{ readonly quantity: number }>();

  // The throttled callbacks outlast several renders, and must end with the current line.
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
