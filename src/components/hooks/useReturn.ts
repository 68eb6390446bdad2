import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef } from 'react';

/** Calls back each time the customer returns to the screen. */
export function useReturn(onReturn: () => void) {
  const isOpening = useRef(true);
  const handleReturn = useEffectEvent(onReturn);
  useFocusEffect(
    useCallback(() => {
      if (isOpening.current) isOpening.current = false;
      else handleReturn();
    }, []),
  );
}
