import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useRef } from 'react';
import { type LayoutChangeEvent, Platform } from 'react-native';

/**
 * Restores a list's scroll position in browsers, where a covered screen has no size and its list loses the position.
 * Call `note` when scrolling has ended.
 */
export function useScrollRestoration<T>(list: RefObject<FlashListRef<T> | null>) {
  const place = useRef({ index: 0, viewOffset: 0 });
  const isHidden = useRef(false);
  return {
    note() {
      const { current } = list;
      if (Platform.OS !== 'web' || !current || isHidden.current) return;
      const index = Math.max(0, current.getFirstVisibleIndex());
      const top = (current.getLayout(index)?.y ?? 0) + current.getFirstItemOffset();
      place.current = { index, viewOffset: current.getAbsoluteLastScrollOffset() - top };
    },
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      const wasHidden = isHidden.current;
      isHidden.current = nativeEvent.layout.height === 0;
      if (Platform.OS === 'web' && wasHidden && !isHidden.current) {
        void list.current?.scrollToIndex({ ...place.current, animated: false });
      }
    },
  };
}
