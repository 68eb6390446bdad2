import { useEffect, useRef } from 'react';

import { subscribeToBackButton } from './backButton';

/** Handles the browser's back button while the component is mounted. */
export function useBackButton(onPress?: () => void) {
  const latest = useRef(onPress);
  useEffect(() => {
    latest.current = onPress;
  });
  useEffect(
    () =>
      subscribeToBackButton(() => {
        latest.current?.();
        return true;
      }),
    [],
  );
}
