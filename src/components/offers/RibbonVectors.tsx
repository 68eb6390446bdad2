/*
 * Turns vector markup into components for the ribbons and for a category title. `vector` binds a
 * grid and its markup once and returns a component that callers can resize, style and label. The
 * cart icon takes its drawing from the icon list instead.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { getText, type TextKey } from '@/core/getText';
import { Vector } from '@/platform/vector/Vector';
import { iconList } from '@/theme/icons/iconList';

import { wholesaleHeadline, wholesaleTag } from './lettering';

export interface RibbonVectorProps {
  width?: number | undefined;
  height?: number | undefined;
  style?: StyleProp<ViewStyle>;
  /** Text key. Without it screen readers skip the drawing. */
  accessibilityLabel?: TextKey | undefined;
}

/**
 * `grid` holds the width and height of the markup's coordinates, which are also the default size.
 * Each side falls back on its own: a drawing of 88 by 72 with only `width` set to 44 gets a box of
 * 44 by 72.
 */
const vector = (grid: readonly [number, number], markup: string) =>
  function RibbonVector({ width = grid[0], height = grid[1], style, accessibilityLabel }: RibbonVectorProps) {
    const spoken = accessibilityLabel
      ? ({ accessible: true, role: 'img', 'aria-label': getText(accessibilityLabel) } as const)
      : { 'aria-hidden': true };
    return (
      <View {...spoken} style={style}>
        <Vector markup={markup} grid={grid} width={width} height={height} />
      </View>
    );
  };

/** Reflection on the gold card's ribbon. */
export const ShineRibbonVector = vector(
  [28, 88],
  '<path fill="#fff" opacity=".28" d="M0 58L28 36V52L0 74Z"/><path fill="#fff" opacity=".5" d="M0 79L28 57V60L0 82Z"/>',
);

/** Lettering of the wholesale ribbon, from bottom to top. */
export const TitleRibbonWhosale = vector(
  [88, 72],
  `<path fill="#fff" transform="translate(30 72) rotate(-90)" d="${wholesaleTag}"/>`,
);

export const WholeSaleCategoryTitle = vector([257, 26], `<path fill="#D20041" d="${wholesaleHeadline}"/>`);

/** Cart icon of the brand. */
export function PortalCartIcon({ width, height, style }: RibbonVectorProps) {
  // If the list has no such icon, the view stays empty.
  const Cart = iconList['holder-cart'];
  return (
    <View aria-hidden style={style}>
      {Cart && <Cart width={width} height={height} />}
    </View>
  );
}
