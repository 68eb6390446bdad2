import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/** Ignores further calls until the screen regains focus, so that quick taps open the next screen once. */
export function usePreventNavigation(navigate: () => void) {
  const isBlocking = useRef(true);

  useFocusEffect(
    useCallback(() => {
      isBlocking.current = true;
    }, []),
  );

  return useCallback(() => {
    if (!isBlocking.current) return;
    navigate();
    isBlocking.current = false;
  }, [navigate]);
}
