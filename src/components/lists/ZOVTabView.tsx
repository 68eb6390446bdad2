/*
 * Lays pages side by side in a horizontal scroll view and keeps a strip of titles in step with
 * them. The scroll position leads: a swipe, a pressed tab and a new `selectedPage` all just move
 * it, and a page becomes selected once the position has rested there. `onChangeTab` runs at that
 * moment. An animated value shares the position with the strip.
 */
import { LinearGradient } from 'expo-linear-gradient';
import {
  Children,
  isValidElement,
  type ReactElement,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  Dimensions,
  Platform,
  type ScrollViewInstance,
  type ScrollViewProps,
  StyleSheet,
  View,
} from 'react-native';

import { prefersReducedMotion } from '@/platform/modal/Motion';

import { setInert } from '../layout/Coverable';
import type { TabPlace } from './tabPlaces';
import { TabStrip, type TabStripLook } from './TabStrip';
import type { ZOVTabHeadingProps } from './ZOVTabHeading';

export interface ZOVTabViewProps extends TabStripLook {
  /** One `ZOVTabHeading` per page, with the page's content as children. */
  children: ReactNode;
  /**
   * Read only at mounting. A missing or invalid index gives page 0.
   */
  initialTab?: number | null;
  /** The view scrolls to this page when the value changes. */
  selectedPage?: number | null;
  /** Called with the heading's props each time the page changes. */
  onChangeTab?: (info: ZOVTabHeadingProps & { index: number }) => void;
  onTabsMounted?: (places: readonly TabPlace[]) => void;
  /** Visible width of the neighbouring pages, half of it on each side. */
  overFlowSize?: number;
  withShadow?: boolean;
  /**
   * Spread before the paging props, `ref` and `onScroll`, so it can't replace them.
   */
  contentScrollView?: ScrollViewProps;
}

/** Scroll positions are rounded to whole pixels. */
const LANDED = 0.005;
/**
 * Time the position has to stay still before its page counts as reached.
 */
const REST_MS = 60;

/** Pages to swipe through, below a strip with their titles. */
export function ZOVTabView({
  children,
  initialTab,
  selectedPage,
  onChangeTab,
  onTabsMounted,
  overFlowSize = 0,
  withShadow = false,
  contentScrollView,
  ...look
}: ZOVTabViewProps) {
  // Drops null, false and plain text. The place in this array is the page's index.
  const headings = Children.toArray(children).filter((child): child is ReactElement<ZOVTabHeadingProps> =>
    isValidElement(child),
  );
  const has = (index: unknown): index is number => typeof index === 'number' && !!headings[index];

  // The window's width serves until the first layout gives the real one. A layout width of 0 is
  // ignored.
  const [width, setWidth] = useState(() => Dimensions.get('window').width);
  // With a width of 360 and an overflow of 40, pages are 320 wide and the neighbours show 20 on
  // each side.
  const pageWidth = width - overFlowSize;
  const [selected, setSelected] = useState(() => (has(initialTab) ? initialTab : 0));
  // Target of the last press. Its content is drawn at once, so a long jump doesn't arrive at an
  // empty page.
  const [pressed, setPressed] = useState<number>();
  // Only these pages render their content, since many contain long lists.
  const isDrawn = (index: number) => Math.abs(index - selected) <= 1 || index === pressed || index === selectedPage;

  const pages = useRef<ScrollViewInstance>(null);
  // Kept in state so that the value, its listener and the scroll event stay the same objects
  // across renders.
  const [scrolled] = useState(() => new Animated.Value(selected * pageWidth));
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { x: scrolled } } }], { useNativeDriver: Platform.OS !== 'web' }),
  );
  const go = (index: number, animated: boolean) => pages.current?.scrollTo({ x: index * pageWidth, animated });

  // Being an effect event, it reads the newest `selected` without depending on it. A new page
  // width therefore jumps back to the selected page, while a new selection causes no scroll here.
  const syncPage = useEffectEvent(() => go(selected, false));
  useEffect(() => syncPage(), [pageWidth]);
  // Runs when `selectedPage` changes, not when `selected` does, so the user can swipe away from
  // the requested page.
  const follow = useEffectEvent(() => {
    if (has(selectedPage) && selectedPage !== selected) go(selectedPage, !prefersReducedMotion());
  });
  useEffect(() => follow(), [selectedPage]);

  // Coming to rest on the current page again must not call `onChangeTab` a second time.
  const land = useEffectEvent((index: number) => {
    const heading = headings[index];
    if (!heading || index === selected) return;
    setSelected(index);
    onChangeTab?.({ ...heading.props, index });
  });
  // Each movement cancels the pending landing. With pages 300 wide, offset 601 is at 2.003 and
  // counts as page 2, while 603 at 2.01 is still on its way.
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const id = scrolled.addListener(({ value }) => {
      clearTimeout(timer);
      const position = value / pageWidth;
      const page = Math.round(position);
      // Ignores pages that are only scrolled past.
      if (Math.abs(position - page) < LANDED) timer = setTimeout(() => land(page), REST_MS);
    });
    // A timer left running could land on a page worked out from the old width.
    return () => {
      clearTimeout(timer);
      scrolled.removeListener(id);
    };
  }, [scrolled, pageWidth]);

  // Each page keeps its full width even when its content isn't drawn, so page n stays at n times
  // `pageWidth`.
  return (
    <View style={styles.fill} onLayout={({ nativeEvent: { layout } }) => setWidth(layout.width || width)}>
      <TabStrip
        {...look}
        headings={headings}
        selected={selected}
        scrolled={scrolled}
        pageWidth={pageWidth}
        windowWidth={width}
        onPress={(index) => {
          setPressed(index);
          go(index, !prefersReducedMotion());
        }}
        onTabsMounted={onTabsMounted}
      />
      <View style={styles.fill}>
        <Animated.ScrollView
          bounces={false}
          overScrollMode="never"
          directionalLockEnabled
          showsHorizontalScrollIndicator={false}
          {...contentScrollView}
          {...(overFlowSize ? { snapToInterval: pageWidth, disableIntervalMomentum: true } : { pagingEnabled: true })}
          ref={pages}
          horizontal
          scrollEventThrottle={16}
          onScroll={onScroll}
          contentContainerStyle={[contentScrollView?.contentContainerStyle, { paddingHorizontal: overFlowSize / 2 }]}
        >
          {headings.map(({ key, props }, index) => (
            <View
              key={key}
              ref={(page) => setInert(page, index !== selected)}
              aria-hidden={index !== selected}
              style={{ width: pageWidth, height: '100%' }}
            >
              {isDrawn(index) && props.children}
            </View>
          ))}
        </Animated.ScrollView>
        {withShadow && <LinearGradient colors={['rgba(0,0,0,0.3)', 'transparent']} style={styles.shadow} />}
      </View>
    </View>
  );
}

/**
 * `shadow` lies over the pages and has to let touches through.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  shadow: { position: 'absolute', top: 0, left: 0, right: 0, height: 4, pointerEvents: 'none' },
});
