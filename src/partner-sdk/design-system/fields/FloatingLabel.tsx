import { StyleSheet, View } from 'react-native';

import { letters } from '../letters';
import { Text } from '../Text';

interface FloatingLabelProps {
  readonly children: string;
  /** Background colour of the field. */
  readonly ground: string;
}

/** Label on the field's top border. Hidden from screen readers, which read the field's own label. */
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
