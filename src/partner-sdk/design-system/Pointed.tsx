import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface PointerProps {
  readonly direction: 'up' | 'down';
  readonly color: string;
}

/** Triangle that points from a box to its target. */
const Pointer = ({ direction, color }: PointerProps) => (
  <View
    style={[
      styles.pointer,
      direction === 'up'
        ? { borderBottomWidth: HEIGHT, borderBottomColor: color }
        : { borderTopWidth: HEIGHT, borderTopColor: color },
    ]}
  />
);

const HEIGHT = 16;

const styles = StyleSheet.create({
  // A triangle made of borders: the transparent ones at the sides cut the coloured one off diagonally.
  pointer: {
    width: 0,
    height: 0,
    borderLeftWidth: 12,
    borderRightWidth: 12,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});

/** Side on which the triangle points out of the bubble. */
export type ArrowPosition = 'up' | 'down' | 'none';

interface PointedProps {
  readonly arrowPosition: ArrowPosition;
  readonly color: string;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

/** Box with a triangle above or below it. */
export const Pointed = ({ arrowPosition, color, style, children }: PointedProps) => (
  <View style={[pointed, style]}>
    {arrowPosition === 'up' && <Pointer direction="up" color={color} />}
    {children}
    {arrowPosition === 'down' && <Pointer direction="down" color={color} />}
  </View>
);

const pointed: ViewStyle = { minWidth: '100%', alignItems: 'center' };
