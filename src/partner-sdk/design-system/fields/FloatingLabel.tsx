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

/** Height of the part inside the field. The rest rises above it, however large the text is. */
const INSIDE = 8;

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    zIndex: 2,
    bottom: '100%',
    marginBottom: -INSIDE,
    left: 8,
    maxWidth: '90%',
    paddingHorizontal: 4,
    pointerEvents: 'none',
  },
  ground: { position: 'absolute', right: 0, bottom: 0, left: 0, height: INSIDE },
  text: letters('cap1'),
});
