import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/state';
import { resetConcludedOrderResumeData } from '@/features/checkout/payment/actions';
import { selectConcludedOrder } from '@/features/checkout/payment/selectors';

/**
 * Returns the purchase that a screen shows. Leaving the screen clears it in the store, so that the next purchase isn't
 * confused with it; the screen itself keeps it.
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
