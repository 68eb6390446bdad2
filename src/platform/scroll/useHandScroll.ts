import { useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, Platform, type ScrollViewProps } from 'react-native';

import { useScrollRest } from './useScrollRest';

/** The longest duration of a browser's programmatic scroll. */
const OWN_SCROLL_MS = 1000;

/** Whether the customer scrolls a list. A browser doesn't tell: there each scroll counts that the app hasn't started. */
export function useHandScroll(
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>, isByHand: boolean) => void,
  onRest?: () => void,
) {
  const [isHeld, setIsHeld] = useState(false);
  const ownSince = useRef(-OWN_SCROLL_MS);
  const rest = useScrollRest(() => {
    setIsHeld(false);
    onRest?.();
  });
  const props: ScrollViewProps = {
    ...rest,
    onScroll(event) {
      rest.onScroll?.(event);
      const isByHand = isHeld || (Platform.OS === 'web' && Date.now() - ownSince.current > OWN_SCROLL_MS);
      if (isByHand && !isHeld) setIsHeld(true);
      onScroll(event, isByHand);
    },
    onScrollBeginDrag(event) {
      rest.onScrollBeginDrag?.(event);
      setIsHeld(true);
    },
  };
  return { isHeld, props, announceOwnScroll: () => void (ownSince.current = Date.now()) };
}
