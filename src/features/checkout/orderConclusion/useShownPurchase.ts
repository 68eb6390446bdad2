import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/state';
import { resetConcludedOrderResumeData } from '@/features/checkout/payment/actions';
import { selectConcludedOrder } from '@/features/checkout/payment/selectors';

/**
 * The purchase that a screen tells about. It is forgotten when the screen is left, so that the next one can't be taken
 * for it; whoever comes back still reads what was there.
 */
export function useShownPurchase() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { data, isLoading } = useAppSelector(selectConcludedOrder);
  const [purchase, setPurchase] = useState(data);
  if (isFocused && data && data !== purchase) setPurchase(data);
  useFocusEffect(useCallback(() => () => void dispatch(resetConcludedOrderResumeData()), [dispatch]));
  return { purchase, isLoading: isFocused && isLoading };
}
