import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { isScrolledToEnd } from '@/components/lists/isScrolledToEnd';

/** Tells, by a list's own props, each time that the customer has come to the end of a page. */
export function useOnPageEnd(onEnd: () => void) {
  const height = useRef(0);
  const place = useRef(0);
  return {
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      // A page that shrinks, as after a failure, scrolls itself back to its end: that must not ask again.
      const hasScrolledDown = nativeEvent.contentOffset.y > place.current;
      place.current = nativeEvent.contentOffset.y;
      if (hasScrolledDown && isScrolledToEnd(nativeEvent)) onEnd();
    },
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      height.current = nativeEvent.layout.height;
    },
    /** A page that fits on the screen can't be scrolled to its end: it is there already. */
    onContentSizeChange(_width: number, contentHeight: number) {
      if (height.current > 0 && contentHeight <= height.current) onEnd();
    },
  };
}
