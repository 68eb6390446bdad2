import { useEffect, useRef } from 'react';

import { subscribeToBackButton } from './backButton';

/** While the component is mounted, it handles the browser's back button. */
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
