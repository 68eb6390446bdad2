import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { isScrolledToEnd } from '@/components/lists/isScrolledToEnd';

/** Returns list props that call `onEnd` each time the customer reaches the end of the page. */
export function useOnPageEnd(onEnd: () => void) {
  const height = useRef(0);
  const place = useRef(0);
  return {
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      // A page that shrinks, for example after a failure, scrolls back to its end by itself, which must not send
      // another request.
      const hasScrolledDown = nativeEvent.contentOffset.y > place.current;
      place.current = nativeEvent.contentOffset.y;
      if (hasScrolledDown && isScrolledToEnd(nativeEvent)) onEnd();
    },
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      height.current = nativeEvent.layout.height;
    },
    /** A page that fits on the screen can't be scrolled, so its end counts as reached. */
    onContentSizeChange(_width: number, contentHeight: number) {
      if (height.current > 0 && contentHeight <= height.current) onEnd();
    },
  };
}
