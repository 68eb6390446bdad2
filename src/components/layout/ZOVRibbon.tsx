/*
 * Draws a label box at the left or right edge of its parent, and right below it a small square
 * that looks like the folded end. The two are siblings placed absolutely, so they are laid out
 * against the parent and must get the same side and color. The fold's position is worked out from
 * the top and height of the box.
 */
import type { ReactNode } from 'react';
import {
  type ColorValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { createStyles } from '@/theme/createStyles';

import { ZOVText } from '../text/ZOVText';

/**
 * Size of the fold, and also how far a left ribbon sticks out, so that the fold fits exactly into
 * the part outside the card.
 */
const FOLD = 8;

export interface ZOVRibbonProps {
  color: ColorValue | undefined;
  isLeftAligned: boolean;
  /** Starts the ribbon at the card's left edge. Otherwise it protrudes by the width of its fold. */
  isLeftMinus: boolean;
  /**
   * Only leaves out the shadow styles; it doesn't turn the text.
   */
  isVertical: boolean;
  text: string;
  contentStyle: StyleProp<TextStyle>;
  /** Replaces the text. */
  content?: ReactNode;
  /** `top` and `height` also position the fold. */
  containerStyle?: StyleProp<ViewStyle> | undefined;
  /**
   * Applied last to the fold, so it can override its place and color.
   */
  iconContainerStyle?: StyleProp<ViewStyle> | undefined;
  accessibilityProps?: ViewProps | undefined;
}

/** Ribbon at a card's edge, with a folded tip. */
export function ZOVRibbon({
  color,
  isLeftAligned,
  isLeftMinus,
  isVertical,
  text,
  contentStyle,
  content,
  containerStyle,
  iconContainerStyle,
  accessibilityProps,
}: ZOVRibbonProps) {
  // The style may be nested or missing, so it is flattened before its values are read.
  const { top, height, backgroundColor } = StyleSheet.flatten(containerStyle) ?? {};
  // The fold needs a sum, so only numbers count here. With the defaults of 20 and 30 the fold
  // starts at 50.
  const boxTop = typeof top === 'number' ? top : 20;
  const boxHeight = typeof height === 'number' ? height : 30;
  // An undefined or empty color falls back to the container's background, which gives the fold the
  // same color as the box.
  const background = { backgroundColor: color || backgroundColor };
  const place = isLeftAligned ? { left: isLeftMinus ? 0 : -FOLD } : styles.right;

  return (
    <>
      <View
        {...accessibilityProps}
        style={[
          styles.box,
          { top: boxTop, height: boxHeight },
          place,
          isLeftAligned ? styles.squareLeft : styles.squareRight,
          !isVertical && styles.shadow,
          containerStyle,
          background,
        ]}
      >
        {content ?? <ZOVText textKey={text} numberOfLines={1} style={[styles.text, contentStyle]} />}
      </View>
      <View
        style={[
          styles.fold,
          { top: boxTop + boxHeight },
          place,
          isLeftAligned ? styles.foldLeft : styles.foldRight,
          background,
          iconContainerStyle,
        ]}
      >
        <View style={[styles.shade, isLeftAligned ? styles.shadeLeft : styles.shadeRight]} />
      </View>
    </>
  );
}

/**
 * The bottom corner next to the fold is square, so that the box runs into the fold without a gap.
 * The shade darkens the fold, whose hidden overflow clips it to the rounded corner.
 */
const styles = createStyles({
  box: {
    position: 'absolute',
    zIndex: 201,
    elevation: 6,
    paddingHorizontal: 8,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  right: { right: 0 },
  squareLeft: { borderBottomLeftRadius: 0 },
  squareRight: { borderBottomRightRadius: 0 },
  shadow: {
    shadowColor: '$shadowColor',
    shadowOffset: { width: 1, height: 2 },
    shadowOpacity: 0.18,
    shadowRadius: 1,
    elevation: 6,
  },
  text: { fontSize: 12, color: '$tertiaryFontColor' },
  fold: { position: 'absolute', zIndex: 201, width: FOLD, height: FOLD, overflow: 'hidden' },
  foldLeft: { borderBottomLeftRadius: 5 },
  foldRight: { borderBottomRightRadius: 5 },
  shade: { width: FOLD, height: FOLD, opacity: 0.3, backgroundColor: '$shadowColor' },
  shadeLeft: { borderTopLeftRadius: FOLD, borderBottomLeftRadius: FOLD },
  shadeRight: { borderTopRightRadius: FOLD, borderBottomRightRadius: FOLD },
});
