/*
 * Shows the titles of the pages as a horizontally scrolling strip, kept in step with the pages.
 * Each heading reports its layout to `measure`, which collects the places in a ref and copies them
 * to state. Once all headings are measured, the row becomes visible and the line gets its position
 * and width by interpolating `scrolled`. A listener on the same value turns it into a page
 * position, from which `follow` computes how far to scroll the strip. `selected` marks a heading
 * and gives the starting position; from then on the position comes from `scrolled` alone.
 */
import { type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';

import { createStyles } from '@/theme/createStyles';

import { stripScroll, type TabPlace } from './tabPlaces';
import { ZOVTabHeading, type ZOVTabHeadingProps } from './ZOVTabHeading';

export interface TabStripLook {
  /** Keeps the selected title in the middle of the screen. */
  centralized?: boolean;
  tabsScrollStyle?: StyleProp<ViewStyle>;
  tabsContainerStyle?: StyleProp<ViewStyle>;
  headingIndicatorStyle?: StyleProp<ViewStyle>;
  /**
   * Can replace the bounce and overscroll settings, but not `ref`, `horizontal`, the hidden
   * indicator or `style`, which are set after it.
   */
  tabsScrollView?: ScrollViewProps;
}

interface TabStripProps extends TabStripLook {
  headings: readonly ReactElement<ZOVTabHeadingProps>[];
  selected: number;
  /** Scroll position of the pages. */
  scrolled: Animated.Value;
  pageWidth: number;
  windowWidth: number;
  onPress: (index: number) => void;
  /**
   * Called after the layout of each heading with the places known so far, so early calls carry an
   * incomplete list.
   */
  onTabsMounted: ((places: readonly TabPlace[]) => void) | undefined;
}

/** Titles of the pages, with a line that moves along with them. */
export function TabStrip({
  headings,
  selected,
  scrolled,
  pageWidth,
  windowWidth,
  onPress,
  onTabsMounted,
  centralized = true,
  tabsScrollStyle,
  tabsContainerStyle,
  headingIndicatorStyle,
  tabsScrollView,
}: TabStripProps) {
  const view = useRef<ScrollViewInstance>(null);
  // Counted in pages, with fractions during a swipe. A ref, since scrolling must not render the
  // strip again.
  const position = useRef(selected);
  // Collects layouts that arrive before the next render; `measured` alone would still hold the old
  // list then and lose some.
  const places = useRef<readonly TabPlace[]>([]);
  const [measured, setMeasured] = useState<readonly TabPlace[]>([]);

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent, key: number) => {
    const { x, width } = layout;
    // A heading laid out again replaces its earlier place. The order by key matters because
    // `between` takes the index in the list as the page number.
    const others = places.current.filter((place) => place.key !== key);
    places.current = [...others, { key, x, width, tabScroll: x }].toSorted((one, other) => one.key - other.key);
    setMeasured(places.current);
    onTabsMounted?.(places.current);
  };

  const follow = useEffectEvent(() => {
    const x = stripScroll(measured, position.current, { centralized, windowWidth });
    view.current?.scrollTo({ x, animated: false });
  });
  useEffect(() => {
    const id = scrolled.addListener(({ value }) => {
      // With pages 390 wide, a value of 585 gives 1.5, halfway between the second and the third
      // page.
      position.current = value / pageWidth;
      follow();
    });
    return () => scrolled.removeListener(id);
  }, [scrolled, pageWidth]);
  useEffect(() => follow(), [measured, windowWidth]);

  const isMeasured = measured.length > 0 && measured.length >= headings.length;
  // With pages 390 wide and titles 80, 100 and 60 wide, the input range is -390, 0, 390, 780 and
  // the output 80, 80, 100, 60, so at 195 the line is 90 wide.
  const between = (valueOf: (place: TabPlace) => number) => {
    const values = measured.map(valueOf);
    // The additional value in front is needed for a single tab, which makes no range.
    return scrolled.interpolate({
      inputRange: [-pageWidth, ...values.map((_, index) => index * pageWidth)],
      outputRange: [values[0] ?? 0, ...values],
      extrapolate: 'clamp',
    });
  };
  // One point wide and scaled, since only position and scale can be animated off the JavaScript thread.
  const line = isMeasured && {
    transform: [{ translateX: between(({ x, width }) => x + width / 2) }, { scaleX: between(({ width }) => width) }],
  };
  // Half a window on both sides lets even the first and the last title reach the middle.
  const room = centralized && { paddingHorizontal: windowWidth / 2 };

  return (
    <ScrollView
      scrollsToTop={false}
      bounces={false}
      overScrollMode="never"
      directionalLockEnabled
      {...tabsScrollView}
      ref={view}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.strip, tabsScrollStyle]}
    >
      <View style={room}>
        <View role="tablist" style={[styles.row, !isMeasured && styles.unseen, tabsContainerStyle]}>
          {headings.map(({ key, props }, index) => (
            <ZOVTabHeading
              {...props}
              key={key}
              index={index}
              isSelected={index === selected}
              onPress={onPress}
              onLayout={measure}
            />
          ))}
          {line && <Animated.View aria-hidden style={[styles.line, headingIndicatorStyle, line]} />}
        </View>
      </View>
    </ScrollView>
  );
}

const styles = createStyles({
  strip: { flexGrow: 0 },
  row: { height: 50, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  unseen: { opacity: 0 },
  line: { position: 'absolute', top: 40, left: 0, width: 1, height: 1, backgroundColor: '$secondaryColor' },
});
