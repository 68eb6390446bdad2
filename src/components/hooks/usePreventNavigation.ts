import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/** Ignores further calls until the screen regains focus, so that quick taps open the next screen once. */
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
