/*
 * Closes the three ways back while an order is in progress: the swipe gesture, the hardware button
 * and the top bar's button. The first two follow the rendered state, the third asks the store when
 * it is pressed.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useLayoutEffect } from 'react';
import { BackHandler } from 'react-native';
import { useStore } from 'react-redux';

import { goBack } from '@/core/navigation/navigate';
import { type RootState, useAppSelector } from '@/core/state';
import { selectIsPlacingOrder } from '@/features/checkout/payment/selectors';

/**
 * Blocks the back gesture and button while an order is being placed. Returns a handler for the top bar's back button.
 */
export function useBlockBackWhilePlacing() {
  const store = useStore<RootState>();
  const navigation = useNavigation();
  const isPlacing = useAppSelector(selectIsPlacingOrder);
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: !isPlacing } as never), [navigation, isPlacing]);
  useFocusEffect(
    useCallback(() => {
      // With no order in progress no listener is added, so the hardware button keeps its normal
      // behaviour.
      if (!isPlacing) return undefined;
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => true);
      return () => subscription.remove();
    }, [isPlacing]),
  );
  const leave = useCallback(() => {
    // Reads the current state instead of isPlacing, so a press that comes before the next render
    // is blocked too.
    if (!selectIsPlacingOrder(store.getState())) goBack();
  }, [store]);
  return { isPlacing, leave };
}
