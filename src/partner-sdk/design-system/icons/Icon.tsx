/*
 * Draws a named icon from its path data in one colour. The name selects a path and an optional
 * line width from `family`, and the path becomes SVG markup for `Vector`. The outer box has the
 * requested size, while the drawing is made larger so that its empty margin falls outside.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Vector } from '@/platform/vector/Vector';

import { OrbyThemeDefault } from '../theme';
import { family } from './family';

export type IconName = keyof typeof family;
/** Name of an icon, or an object with the name. */
export type IconSource = IconName | { readonly iconName: IconName };

export const iconName = (source: IconSource) => (typeof source === 'string' ? source : source.iconName);

const GRID = 24;
/** Empty margin around the drawing on the icon's grid; 2 by default. */
const rims: Partial<Record<IconName, number>> = {
  'chevron-left': 4,
  'chevron-right': 4,
  'chevron-up': 4,
  'chevron-down': 4,
  star: 1,
  'star-half-alt': 1,
};

interface IconProps {
  readonly source: IconSource;
  /** Size of the drawing without the empty margin of its grid. */
  readonly size?: number | undefined;
  readonly color?: string | undefined;
  readonly style?: StyleProp<ViewStyle>;
}

export function Icon({ source, size = 20, color = OrbyThemeDefault.colorsOrby.greys.grey8, style }: IconProps) {
  const name = iconName(source);
  // An entry with a line width is drawn as an outline; one without is filled.
  const [d, thickness]: readonly [string, number?] = family[name];
  const pen = `fill="none" stroke="currentColor" stroke-width="${thickness}" stroke-linecap="round" stroke-linejoin="round"`;
  // Scales the whole grid so that the part inside the margins measures `size`. For size 20 and
  // margin 2 this is 20 * 24 / 20 = 24; a chevron with margin 4 gets 20 * 24 / 16 = 30.
  const whole = (size * GRID) / (GRID - 2 * (rims[name] ?? 2));
  return (
    <View style={[styles.icon, { width: size, height: size }, style]}>
      <Vector
        markup={`<path ${thickness ? pen : 'fill="currentColor" fill-rule="evenodd"'} d="${d}"/>`}
        grid={[GRID, GRID]}
        fill={color}
        width={whole}
        height={whole}
      />
    </View>
  );
}

const styles = StyleSheet.create({ icon: { alignItems: 'center', justifyContent: 'center' } });
