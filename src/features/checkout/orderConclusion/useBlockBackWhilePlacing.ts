import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useLayoutEffect } from 'react';
import { BackHandler } from 'react-native';
import { useStore } from 'react-redux';

import { goBack } from '@/core/navigation/navigate';
import { type RootState, useAppSelector } from '@/core/state';
import { selectIsPlacingOrder } from '@/features/checkout/payment/selectors';

/** Keeps the customer on the screen as long as an order is being placed. Gives the way back for the top bar. */
export function useBlockBackWhilePlacing() {
  const store = useStore<RootState>();
  const navigation = useNavigation();
  const isPlacing = useAppSelector(selectIsPlacingOrder);
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: !isPlacing } as never), [navigation, isPlacing]);
  useFocusEffect(
    useCallback(() => {
      if (!isPlacing) return undefined;
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => true);
      return () => subscription.remove();
    }, [isPlacing]),
  );
  const leave = useCallback(() => {
    if (!selectIsPlacingOrder(store.getState())) goBack();
  }, [store]);
  return { isPlacing, leave };
}
