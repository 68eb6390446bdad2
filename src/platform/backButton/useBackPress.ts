import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { BackHandler } from 'react-native';

import { BackButtonContext } from './BackButtonContext';

/**
 * Handles the device's back button while the screen has the focus; without a function, the button keeps its usual effect.
 * Keep the function stable.
 */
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
