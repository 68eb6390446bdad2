/*
 * Slides a top bar out of view as the content scrolls down and back in as it scrolls up. Scroll
 * events feed `scroll`, from which the bar's shift and opacity derive. When a scroll ends, `snap`
 * animates `offset` so that the bar doesn't stay half hidden. It decides from plain numbers that
 * listeners keep up to date, so `listen` must run first.
 */
import { type ReactNode, useEffect, useMemo } from 'react';
import { Animated, Platform, type ScrollViewProps, View } from 'react-native';

import { prefersReducedMotion } from '@/platform/modal/Motion';
import { useScrollEnd } from '@/platform/scroll/useScrollEnd';
import { createStyles, styleValue } from '@/theme/createStyles';

import type { FramedRoute, LayoutParams } from './ScreenParams';
import { useTabBarPadding } from './useTabBarPadding';
import { ZOVTopBar } from './ZOVTopBar';

const SNAP_MS = 350;
const useNativeDriver = Platform.OS !== 'web';

/**
 * Creates the header's animated values. `away` is the hidden part of its height: it follows the scroll position and the
 * offset that snapping adds.
 */
function createHeader(height: number) {
  const scroll = new Animated.Value(0);
  const offset = new Animated.Value(0);
  // Treats a negative position, as in an overscroll at the top, as 0; positions above 1 pass
  // through unchanged.
  const scrolled = scroll.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolateLeft: 'clamp' });
  // `diffClamp` adds up changes instead of using the position. With a height of 55, scrolling from
  // 0 to 300 hides all 55, and going back to 280 leaves 35 hidden.
  const away = Animated.diffClamp(Animated.add(scrolled, offset), 0, height);
  const from = (start: number, end: number) =>
    away.interpolate({ inputRange: [0, height], outputRange: [start, end], extrapolate: 'clamp' });

  // Copies of the animated values, to read them when a scroll ends.
  const known = { scroll: 0, offset: 0, away: 0 };
  // Repeats the clamping above in plain numbers.
  const follow =
    (name: 'scroll' | 'offset') =>
    ({ value }: { value: number }) => {
      const next = name === 'scroll' ? Math.max(value, 0) : value;
      // Needs the previous value, so it must run before the next line overwrites it.
      known.away = Math.min(Math.max(known.away + next - known[name], 0), height);
      known[name] = next;
    };

  // Moves `offset` by a full height from where it stands, whatever is hidden already, since the
  // clamp absorbs the excess: with 35 of 55 hidden, adding 55 still ends at 55.
  const snap = (isHidden: boolean) =>
    Animated.timing(offset, {
      toValue: known.offset + (isHidden ? height : -height),
      duration: prefersReducedMotion() ? 0 : SNAP_MS,
      useNativeDriver,
    }).start();

  return {
    scroll,
    opacity: from(1, 0),
    style: { transform: [{ translateY: from(0, -height) }] },
    listen() {
      const listeners = [scroll.addListener(follow('scroll')), offset.addListener(follow('offset'))] as const;
      return () => {
        scroll.removeListener(listeners[0]);
        offset.removeListener(listeners[1]);
      };
    },
    // Hides the bar only if more than half is gone and the content has scrolled further than the
    // bar's height; nearer the top, hiding it would expose the empty padding. With a height of 55
    // and 30 hidden, a position of 200 hides it and 40 shows it.
    snap: () => snap(known.scroll > height && known.away > height / 2),
    show: () => snap(false),
  };
}

export interface ZOVCollapsibleNavbarProps {
  route: FramedRoute;
  /**
   * Sets both how far the bar travels and the padding above the content.
   */
  height?: number;
  layout?: LayoutParams;
  children: ReactNode;
}

/** Scroll view with a top bar that hides when the customer scrolls down and returns when they scroll up. */
export function ZOVCollapsibleNavbar({
  route,
  height = Number(styleValue('$topBar.height')),
  layout,
  children,
}: ZOVCollapsibleNavbarProps) {
  const paddingBottom = useTabBarPadding(layout);
  const header = useMemo(() => createHeader(height), [height]);
  // `listen` returns the function that removes its listeners, which serves as the cleanup when the
  // height changes or the screen unmounts.
  useEffect(() => header.listen(), [header]);

  // `onScroll` is taken out of the props because the animated event occupies that prop; it is
  // called as the event's listener instead.
  const { onScroll, ...rest } = useScrollEnd(header.snap);
  const follow: ScrollViewProps['onScroll'] = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: header.scroll } } }], {
        useNativeDriver,
        listener: onScroll,
      }),
    [header, onScroll],
  );

  return (
    <View style={styles.fill}>
      {/* Shows the header when the keyboard focus enters it. */}
      <View onFocus={header.show} style={styles.header}>
        <ZOVTopBar
          route={route}
          interpolateOpacity={header.opacity}
          headerStyle={header.style}
          forceInset={{ top: 'never' }}
          Box={Animated.View}
        />
      </View>
      <Animated.ScrollView
        {...rest}
        onScroll={follow}
        scrollEventThrottle={1}
        testID="scrollBaseScreen"
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={{ flexGrow: 1, paddingTop: height, paddingBottom }}
      >
        {children}
      </Animated.ScrollView>
      {layout?.renderFooter?.()}
    </View>
  );
}

/**
 * `zIndex` keeps the bar above the scroll view, which comes later and would otherwise cover it.
 */
const styles = createStyles({
  fill: { flex: 1 },
  header: { zIndex: 1 },
});
