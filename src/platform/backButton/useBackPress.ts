import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { BackHandler } from 'react-native';

import { BackButtonContext } from './BackButtonContext';

/** Handles the device's back button while the screen is focused, if `onPress` is given. It must be memoised. */
export function useBackPress(onPress: (() => void) | undefined) {
  const hasButton = useContext(BackButtonContext);
  useFocusEffect(
    useCallback(() => {
      if (!hasButton || !onPress) return undefined;
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        onPress();
        return true;
      });
      return () => subscription.remove();
    }, [hasButton, onPress]),
  );
}
