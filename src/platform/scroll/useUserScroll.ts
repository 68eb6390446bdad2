import { useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, Platform, type ScrollViewProps } from 'react-native';

import { useScrollEnd } from './useScrollEnd';

/** Maximum duration of a browser's programmatic scroll. */
const OWN_SCROLL_MS = 1000;

/**
 * Tracks whether the customer scrolls. Browsers don't report this: there every scroll counts that the app didn't
 * announce.
 */
export function useUserScroll(
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>, isByHand: boolean) => void,
  onRest?: () => void,
) {
  const [isHeld, setIsHeld] = useState(false);
  const programmaticScrollAt = useRef(-OWN_SCROLL_MS);
  const rest = useScrollEnd(() => {
    setIsHeld(false);
    onRest?.();
  });
  const props: ScrollViewProps = {
    ...rest,
    onScroll(event) {
      rest.onScroll?.(event);
      const isUserScroll =
        isHeld || (Platform.OS === 'web' && Date.now() - programmaticScrollAt.current > OWN_SCROLL_MS);
      if (isUserScroll && !isHeld) setIsHeld(true);
      onScroll(event, isUserScroll);
    },
    onScrollBeginDrag(event) {
      rest.onScrollBeginDrag?.(event);
      setIsHeld(true);
    },
  };
  return { isHeld, props, announceProgrammaticScroll: () => void (programmaticScrollAt.current = Date.now()) };
}
