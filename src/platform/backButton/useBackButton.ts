import { useEffect, useRef } from 'react';

import { followBackButton } from './backButton';

/** While the component is mounted, it handles the browser's back button. */
export function useBackButton(onPress?: () => void) {
  const latest = useRef(onPress);
  useEffect(() => {
    latest.current = onPress;
  });
  useEffect(
    () =>
      followBackButton(() => {
        latest.current?.();
        return true;
      }),
    [],
  );
}
