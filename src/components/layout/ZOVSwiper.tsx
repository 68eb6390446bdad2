import { Children, type ComponentRef, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type ColorValue,
  Dimensions,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';

import { prefersReducedMotion } from '@/platform/modal/Motion';
import { sheet } from '@/theme/sheet';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { useHandScroll } from '../lists/useHandScroll';
import { ZOVIcon } from '../text/ZOVIcon';

export interface ZOVSwiperProps {
  children?: ReactNode;
  isShowButtons?: boolean | undefined;
  inactiveDotColor?: ColorValue | undefined;
  activeDotColor?: ColorValue | undefined;
  autoplay?: boolean | undefined;
  /** After the last page comes the first. */
  loop?: boolean | undefined;
  /** Seconds between automatic pages. */
  duration?: number | undefined;
  /** The row of dots. */
  dotsStyle?: StyleProp<ViewStyle> | undefined;
  dotStyle?: StyleProp<ViewStyle> | undefined;
  activeDotStyle?: StyleProp<ViewStyle> | undefined;
  prevButton?: ReactNode;
  nextButton?: ReactNode;
  props?: { style?: StyleProp<ViewStyle>; onIndexChanged?: (index: number) => void } | undefined;
}

export function ZOVSwiper({
  children,
  isShowButtons = true,
  inactiveDotColor,
  activeDotColor,
  autoplay = false,
  loop = false,
  duration = 2.5,
  dotsStyle,
  dotStyle,
  activeDotStyle,
  prevButton,
  nextButton,
  props,
}: ZOVSwiperProps) {
  const pages = Children.toArray(children);
  const count = pages.length;
  // To go round, the row has the last page once more at its start and the first one at its end.
  const isRound = loop && count > 1;
  const first = isRound ? 1 : 0;

  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const [width, setWidth] = useState(() => Dimensions.get('window').width);
  const [index, setIndex] = useState(0);

  const showSlide = (slide: number, animated: boolean) => scroller.current?.scrollTo({ x: slide * width, animated });

  const hand = useHandScroll(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const position = nativeEvent.contentOffset.x / width;
    const slide = Math.round(position);
    const page = (slide - first + count) % count;
    if (page !== index) {
      setIndex(page);
      props?.onIndexChanged?.(page);
    }
    const isSettled = Math.abs(position - slide) * width < 1;
    if (isSettled && slide !== first + page) showSlide(first + page, false);
  });
  const go = (step: number) => {
    if (!isRound && !pages[index + step]) return;
    hand.announceOwnScroll();
    showSlide(first + index + step, !prefersReducedMotion());
  };

  const place = useEffectEvent(() => showSlide(first + index, false));
  useEffect(() => place(), [width, first]);

  const advance = useEffectEvent(() => go(1));
  useEffect(() => {
    if (!autoplay || hand.isHeld || count < 2 || prefersReducedMotion()) return;
    const timer = setInterval(advance, duration * 1000);
    return () => clearInterval(timer);
    // Restarts the timer after a manual swipe.
  }, [autoplay, hand.isHeld, count, duration, index]);

  const slide = (page: ReactNode, key: string, isCopy = false) => (
    <View key={key} ref={isCopy ? makeInert : undefined} aria-hidden={isCopy} style={{ width, flexGrow: 1 }}>
      {page}
    </View>
  );
  const button = (step: 1 | -1, content: ReactNode) => {
    const isAtEnd = !isRound && !pages[index + step];
    return isAtEnd ? (
      <View />
    ) : (
      <ZOVTouchable
        onPress={() => go(step)}
        accessibilityLabel={step < 0 ? 'accessibility:banner:prev-button' : 'accessibility:banner:next-button'}
      >
        {content ?? <ZOVIcon name={step < 0 ? 'chevron-left' : 'chevron-right'} size={28} style={styles.chevron} />}
      </ZOVTouchable>
    );
  };

  return (
    <View
      style={[styles.swiper, props?.style]}
      onLayout={({ nativeEvent: { layout } }) => setWidth(layout.width || width)}
    >
      <ScrollView
        {...hand.props}
        ref={scroller}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        style={styles.row}
      >
        {isRound && slide(pages[count - 1], 'before', true)}
        {pages.map((page, at) => slide(page, String(at)))}
        {isRound && slide(pages[0], 'after', true)}
      </ScrollView>
      {isShowButtons && count > 1 ? (
        <View style={styles.buttons}>
          {button(-1, prevButton)}
          {button(1, nextButton)}
        </View>
      ) : null}
      <View aria-hidden style={[styles.dots, dotsStyle]}>
        {pages.map((_, at) => (
          <View
            // oxlint-disable-next-line react/no-array-index-key -- a dot is its place
            key={at}
            style={[
              styles.dot,
              inactiveDotColor != null && { backgroundColor: inactiveDotColor },
              dotStyle,
              at === index && [
                styles.activeDot,
                activeDotColor != null && { backgroundColor: activeDotColor },
                activeDotStyle,
              ],
            ]}
          />
        ))}
      </View>
    </View>
  );
}

/** Takes the copies out of the tab order in a browser. */
const makeInert = (view: object | null) => {
  if (view && 'inert' in view) view.inert = true;
};

const styles = sheet({
  swiper: { flexGrow: 1 },
  row: { flexGrow: 1 },
  buttons: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  chevron: { color: '$whiteIconColor' },
  dots: {
    position: 'absolute',
    right: 0,
    bottom: 25,
    left: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  dot: { width: 8, height: 8, margin: 3, borderRadius: 4, backgroundColor: '$inactiveFieldColor' },
  activeDot: { backgroundColor: '$whiteIconColor' },
});
