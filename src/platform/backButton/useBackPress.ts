import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { BackHandler } from 'react-native';

import { IsShownContext } from '../screen/IsShownContext';

/** Handles the device's back button while the screen is focused, if `onPress` is given. It must be memoised. */
export function useBackPress(onPress: (() => void) | undefined) {
  const isShown = useContext(IsShownContext);
  useFocusEffect(
    useCallback(() => {
      if (!isShown || !onPress) return undefined;
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        onPress();
        return true;
      });
      return () => subscription.remove();
    }, [isShown, onPress]),
  );
}
