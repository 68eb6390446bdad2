import { StyleSheet, View } from 'react-native';

interface PointerProps {
  readonly direction: 'up' | 'down';
  readonly color: string;
}

/** The triangle by which a box points at something. */
export const Pointer = ({ direction, color }: PointerProps) => (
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
  // Only its borders are seen, which meet in slants.
  pointer: {
    width: 0,
    height: 0,
    borderLeftWidth: 12,
    borderRightWidth: 12,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
