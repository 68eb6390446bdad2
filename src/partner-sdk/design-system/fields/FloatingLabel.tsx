import { StyleSheet, View } from 'react-native';

import { letters } from '../letters';
import { Text } from '../Text';

interface FloatingLabelProps {
  readonly children: string;
  /** The colour of the field under it. */
  readonly ground: string;
}

/** Lies over a field's upper border, which doesn't cross it. The field itself says the label to screen readers. */
export const FloatingLabel = ({ children, ground }: FloatingLabelProps) => (
  <View aria-hidden style={styles.label}>
    <View style={[styles.ground, { backgroundColor: ground }]} />
    <Text bold colorName="grey6" numberOfLines={1} style={styles.text}>
      {children}
    </Text>
  </View>
);

const RISE = 8;

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    zIndex: 2,
    top: -RISE,
    left: 8,
    maxWidth: '90%',
    paddingHorizontal: 4,
    pointerEvents: 'none',
  },
  ground: { position: 'absolute', top: RISE, right: 0, left: 0, height: RISE },
  text: letters('cap1'),
});
