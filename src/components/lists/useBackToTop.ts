import { useEffect, useRef, useState } from 'react';
import { Dimensions, Platform, type ScrollViewProps } from 'react-native';

import { useScrollEnd } from '@/platform/scroll/useScrollEnd';

const HIDE_AFTER_MS = 1500;

/**
 * Returns whether to show a button back to the top: far down in a list while scrolling up, and for a moment after
 * scrolling has ended.
 */
export function useBackToTop(onScroll: ScrollViewProps['onScroll'], onFlingEnd: (() => void) | undefined) {
  const [isShown, setIsShown] = useState(false);
  const last = useRef<number>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const handleFlingEnd = () => {
    onFlingEnd?.();
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setIsShown(false), HIDE_AFTER_MS);
  };
  // Browsers report no momentum, so the end of any scrolling counts.
  const rest = useScrollEnd(handleFlingEnd);
  const follow: ScrollViewProps['onScroll'] = (event) => {
    const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
    // iOS lists bounce back from beyond their end.
    const y = Math.min(contentOffset.y, Math.max(0, contentSize.height - layoutMeasurement.height));
    if (y !== last.current) {
      clearTimeout(timer.current);
      setIsShown(last.current !== undefined && y < last.current && y > Dimensions.get('window').height);
      last.current = y;
    }
    onScroll?.(event);
  };
  const listeners: ScrollViewProps =
    Platform.OS === 'web'
      ? {
          ...rest,
          onScroll(event) {
            rest.onScroll?.(event);
            follow(event);
          },
        }
      : { onScroll: follow, onMomentumScrollEnd: handleFlingEnd };
  return { isShown, listeners };
}
