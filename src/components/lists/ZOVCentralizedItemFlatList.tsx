import { useRef } from 'react';
import { FlatList, type FlatListProps, Platform, type ScrollViewProps } from 'react-native';

import { prefersReducedMotion } from '@/platform/modal/Motion';
import { useScrollEnd } from '@/platform/scroll/useScrollEnd';

type Fixed = 'getItemLayout' | 'decelerationRate' | 'snapToInterval' | 'pagingEnabled' | 'horizontal';

export interface ZOVCentralizedItemFlatListProps<T> extends Omit<FlatListProps<T>, Fixed> {
  itemHeight: number;
}

/** List with rows of equal height that always stops at a whole row. */
export function ZOVCentralizedItemFlatList<T>({ itemHeight, ...others }: ZOVCentralizedItemFlatListProps<T>) {
  const list = useRef<FlatList<T>>(null);
  const offset = useRef(0);
  const rest = useScrollEnd(() => {
    const row = Math.round(offset.current / itemHeight) * itemHeight;
    if (Math.abs(row - offset.current) < 1) return;
    list.current?.scrollToOffset({ offset: row, animated: !prefersReducedMotion() });
  });
  const settling: ScrollViewProps = {
    ...rest,
    onScroll(event) {
      offset.current = event.nativeEvent.contentOffset.y;
      rest.onScroll?.(event);
      others.onScroll?.(event);
    },
  };
  return (
    <FlatList
      {...others}
      ref={list}
      getItemLayout={(_, index) => ({ length: itemHeight, offset: itemHeight * index, index })}
      decelerationRate="fast"
      // Phones snap natively, so the list can be caught and scrolled on at any moment. Browsers' own snapping jumps in
      // long lists, whose distant rows aren't rendered yet.
      {...(Platform.OS === 'web' ? settling : { snapToInterval: itemHeight })}
    />
  );
}
