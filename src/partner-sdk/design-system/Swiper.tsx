/*
 * Wraps `Pager` with the look of its dots and arrow buttons. `Pager` does the paging and calls the
 * render functions given to it; leaving one `undefined` turns that control off. Page changes come
 * back through `onIndexChanged`, which updates the local index before informing the parent. That
 * index serves `renderPagination` alone, which is drawn after the pager instead of the dots.
 */
import { Children, type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Pager, type PagerProps } from '@/platform/pager/Pager';

import { ValuePx } from '../utils/ValuePx';
import { Icon, type IconName } from './icons/Icon';
import { OrbyThemeDefault } from './theme';
import { Touchable } from './Touchable';

const { brands, greys } = OrbyThemeDefault.colorsOrby;

export interface SwiperProps extends Pick<
  PagerProps,
  'ref' | 'hasPlainPages' | 'children' | 'autoplay' | 'loop' | 'onIndexChanged' | 'style'
> {
  showsButtons?: boolean | undefined;
  /**
   * Governs the dots and `renderPagination` alike: when false, neither appears.
   */
  showsPagination?: boolean | undefined;
  /** Replaces the dots. */
  renderPagination?: ((index: number, total: number) => ReactNode) | undefined;
  /** Style of the layer that contains the buttons. */
  buttonWrapperStyle?: StyleProp<ViewStyle>;
  /**
   * Replaces the picture inside the button; the touch area, label and press handling stay those of
   * `renderButton`.
   */
  nextButton?: ReactNode;
  prevButton?: ReactNode;
  /**
   * Takes the place of the default dot altogether, so the colour and style props for inactive dots
   * no longer have an effect. `activeDot` does the same for the active one.
   */
  dot?: ReactNode;
  activeDot?: ReactNode;
  dotColor?: string | undefined;
  activeDotColor?: string | undefined;
  dotStyle?: StyleProp<ViewStyle>;
  activeDotStyle?: StyleProp<ViewStyle>;
}

/** Swipeable pages with dots and buttons. */
export function Swiper({
  loop = true,
  showsButtons = false,
  showsPagination = true,
  renderPagination,
  buttonWrapperStyle,
  nextButton = <Disc icon="chevron-right" />,
  prevButton = <Disc icon="chevron-left" />,
  dot,
  activeDot,
  dotColor = greys.grey3,
  activeDotColor = brands.primary,
  dotStyle,
  activeDotStyle,
  onIndexChanged,
  children,
  style,
  ...others
}: SwiperProps) {
  const [index, setIndex] = useState(0);
  // `Pager` supplies `turn`; `step` merely selects the label and the picture, with -1 standing for
  // the previous page.
  const renderButton = (step: 1 | -1, turn: () => void) => (
    <Touchable
      onPress={turn}
      accessibilityLabel={step < 0 ? 'anterior' : 'próximo'}
      accessibilityHint="botão"
      style={styles.button}
    >
      {step < 0 ? prevButton : nextButton}
    </Touchable>
  );
  // Later styles win. `dotStyle` applies to the active dot as well and comes after its default
  // width of 16, so a `dotStyle` with width 10 makes all dots 10 wide unless `activeDotStyle` sets
  // another width.
  const renderDot = (isActive: boolean) =>
    (isActive ? activeDot : dot) ?? (
      <View
        style={[
          styles.dot,
          { backgroundColor: isActive ? activeDotColor : dotColor },
          isActive && styles.activeDot,
          dotStyle,
          isActive && activeDotStyle,
        ]}
      />
    );
  return (
    <View style={[styles.swiper, style]}>
      <Pager
        {...others}
        loop={loop}
        onIndexChanged={(page) => {
          setIndex(page);
          onIndexChanged?.(page);
        }}
        renderButton={showsButtons ? renderButton : undefined}
        buttonsStyle={[styles.buttons, buttonWrapperStyle]}
        renderDot={showsPagination && !renderPagination ? renderDot : undefined}
      >
        {children}
      </Pager>
      {showsPagination && renderPagination?.(index, Children.count(children))}
    </View>
  );
}

/**
 * May be declared below `Swiper`, which uses it in default values: those are evaluated when
 * `Swiper` renders, after the module has loaded.
 */
const Disc = ({ icon }: { icon: IconName }) => (
  <View style={styles.disc}>
    <Icon source={icon} size={ValuePx(12)} color={greys.white} />
  </View>
);

const styles = StyleSheet.create({
  swiper: { flexGrow: 1 },
  buttons: { paddingHorizontal: 0 },
  button: { width: ValuePx(40), height: '80%', alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: ValuePx(24),
    height: ValuePx(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ValuePx(20),
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
  dot: { width: ValuePx(8), height: ValuePx(8), margin: ValuePx(3), borderRadius: ValuePx(4) },
  activeDot: { width: ValuePx(16) },
});
