/*
 * Shows banners in a horizontal list and moves on by one at a fixed interval. Scroll events, from
 * the customer or from the timer, determine `index`, which drives both the dots and the next step.
 * `show` only starts a scroll and leaves `index` to the events that follow. When the screen loses
 * the focus or a screen reader is turned on, the row returns to the first banner and stays there.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';

import { ZOVContentLoader } from '@/components/loading/ZOVContentLoader';
import { selectIsScreenReaderActive } from '@/core/app/selectors';
import { useAppSelector } from '@/core/state';
import { prefersReducedMotion } from '@/platform/modal/Motion';
import { useUserScroll } from '@/platform/scroll/useUserScroll';

import { useInterval } from '../hooks/useInterval';
import { ZOVCarouselBannerDots } from './ZOVCarouselBannerDots';
import { BANNER_WIDTH, type CarouselBanner, ZOVCarouselBannerItem } from './ZOVCarouselBannerItem';

const GAP = 16;
/** Scroll positions are rounded to whole pixels. */
const TOLERANCE = 1;

export interface ZOVCarouselBannerProps<B extends CarouselBanner> {
  data: readonly B[];
  loading: boolean;
  onPress: (banner: B) => void;
  transitionSeconds?: number | undefined;
  initialNumToRender?: number | undefined;
  bannerWidth?: number | undefined;
}

/**
 * Row of banners that scrolls by itself, except while it is touched or focused, a screen reader is on, or another
 * screen is open.
 */
export function ZOVCarouselBanner<B extends CarouselBanner>({
  data,
  loading,
  onPress,
  transitionSeconds = 7,
  initialNumToRender = 2,
  bannerWidth = BANNER_WIDTH,
}: ZOVCarouselBannerProps<B>) {
  const list = useRef<FlatList<B>>(null);
  const [index, setIndex] = useState(0);
  const [hasKeyboardFocus, setHasKeyboardFocus] = useState(false);
  const isFocused = useIsFocused();
  const isReadOut = useAppSelector(selectIsScreenReaderActive);
  const isAtRest = !isFocused || isReadOut;

  // Distance between the starts of two neighbours, 312 for banners 296 wide. Both the scroll
  // offsets and `getItemLayout` rely on it.
  const step = bannerWidth + GAP;
  const last = data.length - 1;

  const hand = useUserScroll(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // Without a measured width or without banners, no index can be derived.
    if (!layoutMeasurement.width || last < 0) return;
    // Where several banners fit side by side, the last one never reaches the left edge.
    const isAtEnd = contentOffset.x + layoutMeasurement.width >= contentSize.width - TOLERANCE;
    // First banner that hasn't begun to leave on the left: an offset of 330 gives 2, while 313
    // still gives 1 thanks to the tolerance.
    const begun = Math.ceil((contentOffset.x - TOLERANCE) / step);
    // Counting the end as the last banner makes the next step return to the start, even if several
    // banners are in view.
    setIndex(isAtEnd ? last : Math.min(Math.max(begun, 0), last));
  });

  const show = (banner: number) => {
    // Has to come before the scroll, so that its events aren't taken for the customer's, which
    // would pause the row.
    hand.announceProgrammaticScroll();
    list.current?.scrollToOffset({ offset: banner * step, animated: !prefersReducedMotion() });
  };
  // An effect event, so that only a change of `isAtRest` sends the row back, not a new banner
  // width.
  const showFirst = useEffectEvent(() => show(0));
  useEffect(() => {
    if (isAtRest) showFirst();
  }, [isAtRest]);
  // A single banner has nowhere to go. With reduced motion the row doesn't move by itself at all,
  // rather than jumping.
  const isPlaying = last > 0 && !isAtRest && !hand.isHeld && !hasKeyboardFocus && !prefersReducedMotion();
  useInterval(() => show(index < last ? index + 1 : 0), isPlaying ? transitionSeconds * 1000 : null);

  // An empty list shows a placeholder while loading and nothing afterwards.
  if (last < 0 && !loading) return null;
  return (
    <View style={styles.carousel} onFocus={() => setHasKeyboardFocus(true)} onBlur={() => setHasKeyboardFocus(false)}>
      <FlatList
        {...hand.props}
        ref={list}
        horizontal
        data={data}
        keyExtractor={(_, at) => String(at)}
        renderItem={({ item }) => <ZOVCarouselBannerItem item={item} onPress={onPress} bannerWidth={bannerWidth} />}
        ItemSeparatorComponent={ZOVCarouselBannerSeparator}
        ListEmptyComponent={<ZOVContentLoader isDarkFirst style={[styles.placeholder, { width: bannerWidth }]} />}
        getItemLayout={(_, at) => ({ length: step, offset: step * at, index: at })}
        initialNumToRender={initialNumToRender}
        showsHorizontalScrollIndicator={false}
        decelerationRate="fast"
        scrollEventThrottle={1}
        contentContainerStyle={styles.row}
      />
      <ZOVCarouselBannerDots total={data.length} activeIndex={index} />
    </View>
  );
}

const ZOVCarouselBannerSeparator = () => <View style={styles.gap} />;

/**
 * The padding isn't part of `step`: at an offset of 312, the second banner begins 16 from the left
 * edge.
 */
const styles = StyleSheet.create({
  carousel: { marginTop: 16 },
  row: { paddingHorizontal: 16 },
  gap: { width: GAP },
  placeholder: { aspectRatio: 2, borderRadius: 12 },
});
