/*
 * Shows slides in a horizontal list and works out from each scroll event which one the dots should
 * mark. The index is the only state; other list props pass through to the `FlatList`.
 */
import { type Ref, useState } from 'react';
import {
  FlatList,
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { ZOVDotsPagination, type ZOVDotsPaginationProps } from './ZOVDotsPagination';

/** Tolerance for the end of the row. */
const END = 16;

/**
 * Set by the slider itself, so callers can't pass them.
 */
type Fixed = 'horizontal' | 'data' | 'renderItem' | 'onScroll';

export interface ZOVHorizontalSliderProps<S> extends Omit<FlatListProps<S>, Fixed> {
  slides: readonly S[];
  slideWidth: number;
  renderSlide: FlatListProps<S>['renderItem'];
  flatListRef?: Ref<FlatList<S>> | undefined;
  /**
   * Spread last, so an `index` or `total` given here replaces the slider's own.
   */
  dotsProps?: Partial<ZOVDotsPaginationProps> | undefined;
  showPagination?: boolean | undefined;
  paginationContainerStyle?: StyleProp<ViewStyle>;
}

/** Row of slides with dots below. */
export function ZOVHorizontalSlider<S>({
  slides,
  slideWidth,
  renderSlide,
  flatListRef,
  dotsProps,
  showPagination = true,
  paginationContainerStyle,
  ...list
}: ZOVHorizontalSliderProps<S>) {
  const [index, setIndex] = useState(0);
  // Several slides may be visible at once, so the last one may never reach the left edge. With
  // five slides of 100 in a window of 300 the offset stops at 200, where rounding alone would give
  // slide 2 instead of 4.
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // Without a width the row isn't laid out, and its position says nothing.
    if (!layoutMeasurement.width) return;
    const isAtEnd = layoutMeasurement.width + contentOffset.x >= contentSize.width - END;
    const reached = isAtEnd ? slides.length - 1 : Math.round(contentOffset.x / slideWidth);
    // Overscrolling to the left, or an empty list with its last index of -1, gives 0.
    setIndex(Math.max(0, Math.min(reached, slides.length - 1)));
  };
  return (
    <View style={styles.fill}>
      <FlatList
        scrollEventThrottle={1}
        showsHorizontalScrollIndicator={false}
        {...list}
        ref={flatListRef}
        horizontal
        data={slides}
        renderItem={renderSlide}
        onScroll={follow}
      />
      <View style={[styles.dots, paginationContainerStyle]}>
        {showPagination && <ZOVDotsPagination index={index} total={slides.length} {...dotsProps} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  dots: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
