import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/** Lets one call through until the screen is left and comes back, so that quick taps open the next screen once. */
export function usePreventNavigation(navigate: () => void) {
  const isArmed = useRef(true);

  useFocusEffect(
    useCallback(() => {
      isArmed.current = true;
    }, []),
  );

  return useCallback(() => {
    if (!isArmed.current) return;
    navigate();
    isArmed.current = false;
  }, [navigate]);
}
