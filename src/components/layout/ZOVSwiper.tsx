/*
 * Gives the platform's `Pager` its look: one function draws the arrows, another the dots. Paging,
 * timing and the current page are left to the pager, which calls these functions, and nothing is
 * stored here. The `ref` is passed straight on, so callers turn pages through the pager's own
 * handle.
 */
import type { ReactNode, Ref } from 'react';
import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';

import { Pager, type PagerHandle, type PagerProps } from '@/platform/pager/Pager';
import { createStyles } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVIcon } from '../text/ZOVIcon';

export type ZOVSwiperHandle = PagerHandle;

export interface ZOVSwiperProps {
  ref?: Ref<ZOVSwiperHandle> | undefined;
  children?: ReactNode;
  /** Index of the first page shown. */
  startPage?: number | undefined;
  /**
   * If false, no arrows are drawn, and `prevButton` and `nextButton` have no effect.
   */
  isShowButtons?: boolean | undefined;
  inactiveDotColor?: ColorValue | undefined;
  activeDotColor?: ColorValue | undefined;
  autoplay?: boolean | undefined;
  /** Continues with the first page after the last. */
  loop?: boolean | undefined;
  /** Seconds between automatic pages. */
  duration?: number | undefined;
  /** Style of the row of dots. */
  dotsStyle?: StyleProp<ViewStyle> | undefined;
  /**
   * Applies to the active dot as well, before its own styles.
   */
  dotStyle?: StyleProp<ViewStyle> | undefined;
  activeDotStyle?: StyleProp<ViewStyle> | undefined;
  prevButton?: ReactNode;
  nextButton?: ReactNode;
  /**
   * Options handed to the pager unchanged.
   */
  props?: Pick<PagerProps, 'style' | 'onIndexChanged' | 'hasPlainPages'> | undefined;
}

/** Pager with the app's dots and arrows. */
export function ZOVSwiper({
  ref,
  children,
  startPage,
  isShowButtons = true,
  inactiveDotColor,
  activeDotColor,
  autoplay,
  loop,
  duration,
  dotsStyle,
  dotStyle,
  activeDotStyle,
  prevButton,
  nextButton,
  props,
}: ZOVSwiperProps) {
  // A step of -1 is the previous page and 1 the next. A custom button replaces only the icon
  // inside the touchable, so it needs no press handler or label of its own.
  const renderButton = (step: 1 | -1, turn: () => void) => (
    <ZOVTouchable
      onPress={turn}
      accessibilityLabel={step < 0 ? 'accessibility:banner:prev-button' : 'accessibility:banner:next-button'}
    >
      {(step < 0 ? prevButton : nextButton) ?? (
        <ZOVIcon name={step < 0 ? 'chevron-left' : 'chevron-right'} size={28} style={styles.chevron} />
      )}
    </ZOVTouchable>
  );
  // Later styles win, so the order matters. With a width of 12 in `dotStyle` and 20 in
  // `activeDotStyle`, the active dot is 20 wide and the others 12. A background in `dotStyle`
  // doesn't reach the active dot, which sets its own.
  const renderDot = (isActive: boolean) => (
    <View
      style={[
        styles.dot,
        inactiveDotColor != null && { backgroundColor: inactiveDotColor },
        dotStyle,
        isActive && [styles.activeDot, activeDotColor != null && { backgroundColor: activeDotColor }, activeDotStyle],
      ]}
    />
  );
  return (
    <Pager
      {...props}
      ref={ref}
      startPage={startPage}
      autoplay={autoplay}
      loop={loop}
      duration={duration}
      renderButton={isShowButtons ? renderButton : undefined}
      renderDot={renderDot}
      dotsStyle={dotsStyle}
    >
      {children}
    </Pager>
  );
}

/**
 * The radius is half the size, which makes the dot a circle, so a `dotStyle` with another size
 * needs another radius too.
 */
const styles = createStyles({
  chevron: { color: '$whiteIconColor' },
  dot: { width: 8, height: 8, margin: 3, borderRadius: 4, backgroundColor: '$inactiveFieldColor' },
  activeDot: { backgroundColor: '$whiteIconColor' },
});
