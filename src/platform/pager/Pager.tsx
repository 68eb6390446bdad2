import {
  Children,
  type ComponentRef,
  Fragment,
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  Dimensions,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { isUsingKeyboard } from '../focus/keepFocus';
import { prefersReducedMotion } from '../modal/Motion';
import { useScreenReader } from '../screenReader/useScreenReader';
import { useUserScroll } from '../scroll/useUserScroll';

export interface PagerHandle {
  readonly turnTo: (page: number) => void;
}

export interface PagerProps {
  ref?: Ref<PagerHandle> | undefined;
  children?: ReactNode;
  /** Whether the pages hold nothing to press. Then the row itself can be focused and scrolled with the keyboard. */
  hasPlainPages?: boolean | undefined;
  /** Index of the first page shown. */
  startPage?: number | undefined;
  autoplay?: boolean | undefined;
  /** Whether the first page follows the last one. */
  loop?: boolean | undefined;
  /** Seconds between automatic pages. */
  duration?: number | undefined;
  onIndexChanged?: ((index: number) => void) | undefined;
  style?: StyleProp<ViewStyle> | undefined;
  /** Renders the button at each side, for the previous (-1) and the next page (1). */
  renderButton?: ((step: 1 | -1, turn: () => void) => ReactNode) | undefined;
  /** Style of the layer over the pages that holds the buttons. */
  buttonsStyle?: StyleProp<ViewStyle> | undefined;
  renderDot?: ((isActive: boolean) => ReactNode) | undefined;
  dotsStyle?: StyleProp<ViewStyle> | undefined;
}

/** Pages in a row that customers swipe or turn with buttons, and that can advance automatically. */
export function Pager({
  ref,
  children,
  hasPlainPages = false,
  startPage = 0,
  autoplay = false,
  loop = false,
  duration = 2.5,
  onIndexChanged,
  style,
  renderButton,
  buttonsStyle,
  renderDot,
  dotsStyle,
}: PagerProps) {
  const pages = Children.toArray(children);
  const count = pages.length;
  // For the loop, the row starts with a copy of the last page and ends with a copy of the first one.
  const isRound = loop && count > 1;
  const first = isRound ? 1 : 0;

  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const [width, setWidth] = useState(() => Dimensions.get('window').width);
  const [index, setIndex] = useState(startPage);

  const showSlide = (slide: number, animated: boolean) => scroller.current?.scrollTo({ x: slide * width, animated });

  const [hasFocus, setFocus] = useState(false);
  /** Target of a programmatic scroll, and the page currently in view. */
  const ownScroll = useRef<{ target?: number | undefined; page: number }>({ page: startPage });
  const handlePageReached = (page: number) => {
    ownScroll.current = { page };
    if (page === index) return;
    setIndex(page);
    onIndexChanged?.(page);
  };
  const userScroll = useUserScroll(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const position = nativeEvent.contentOffset.x / width;
      const slide = Math.round(position);
      const page = (slide - first + count) % count;
      ownScroll.current.page = page;
      // Pages passed on the way to the target don't count as selected.
      if ((ownScroll.current.target ?? page) === page) handlePageReached(page);
      const isSettled = Math.abs(position - slide) * width < 1;
      if (isSettled && slide !== first + page) showSlide(first + page, false);
    },
    // The customer may have stopped a programmatic scroll.
    () => handlePageReached(ownScroll.current.page),
  );
  const goToPage = (page: number) => {
    userScroll.announceProgrammaticScroll();
    if (page !== index) ownScroll.current.target = page;
    showSlide(first + page, !prefersReducedMotion());
  };
  const go = (step: number) => {
    if (isRound || pages[index + step]) goToPage(index + step);
  };
  useImperativeHandle(ref, () => ({ turnTo: goToPage }));

  const place = useEffectEvent(() => showSlide(first + index, false));
  // Before the first frame, which would otherwise show the copy of the last page.
  useLayoutEffect(() => place(), [width, first]);

  const isResting = useScreenReader() || userScroll.isHeld || hasFocus;
  const advance = useEffectEvent(() => go(1));
  useEffect(() => {
    if (!autoplay || isResting || count < 2 || prefersReducedMotion()) return;
    const timer = setInterval(advance, duration * 1000);
    return () => clearInterval(timer);
    // Restarts the timer after a manual swipe.
  }, [autoplay, isResting, count, duration, index]);

  const slide = (page: ReactNode, key: string, isCopy = false) => (
    <View key={key} ref={isCopy ? makeInert : undefined} aria-hidden={isCopy} style={{ width, flexGrow: 1 }}>
      {page}
    </View>
  );
  const button = (step: 1 | -1) => {
    const isAtEnd = !isRound && !pages[index + step];
    return isAtEnd ? (
      <View />
    ) : (
      renderButton && <TurnButton render={renderButton} step={step} onTurn={() => go(step)} />
    );
  };

  return (
    <View
      // Pauses the autoplay while the keyboard's focus is inside, so that it stays visible.
      onFocus={() => setFocus(isUsingKeyboard())}
      onBlur={() => setFocus(false)}
      style={[styles.pager, style]}
      onLayout={({ nativeEvent: { layout } }) => setWidth(layout.width || width)}
    >
      <ScrollView
        {...userScroll.props}
        ref={scroller}
        horizontal
        pagingEnabled
        {...(hasPlainPages && { tabIndex: 0 })}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        style={styles.row}
      >
        {isRound && slide(pages[count - 1], 'before', true)}
        {pages.map((page, at) => slide(page, String(at)))}
        {isRound && slide(pages[0], 'after', true)}
      </ScrollView>
      {renderButton && count > 1 ? (
        <View style={[styles.buttons, buttonsStyle]}>
          {button(-1)}
          {button(1)}
        </View>
      ) : null}
      {renderDot ? (
        <View aria-hidden style={[styles.dots, dotsStyle]}>
          {pages.map((_, at) => (
            // oxlint-disable-next-line react/no-array-index-key -- a dot is its place
            <Fragment key={at}>{renderDot(at === index)}</Fragment>
          ))}
        </View>
      ) : null}
    </View>
  );
}

interface TurnButtonProps {
  readonly render: NonNullable<PagerProps['renderButton']>;
  readonly step: 1 | -1;
  readonly onTurn: () => void;
}

const TurnButton = ({ render, step, onTurn }: TurnButtonProps) => render(step, onTurn);

/** Excludes the copied pages from the tab order in a browser. */
const makeInert = (view: object | null) => {
  if (view && 'inert' in view) view.inert = true;
};

const styles = StyleSheet.create({
  pager: { flexGrow: 1 },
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
  dots: {
    position: 'absolute',
    right: 0,
    bottom: 25,
    left: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
