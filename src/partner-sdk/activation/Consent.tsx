/*
 * Lays out a consent checkbox beside its sentence. Box and text share one onPress, so a tap on
 * either does the same, and the caller holds the checked state. The sentence arrives twice, as
 * children to show and as label to be read out, so change both together.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Checkbox } from '../design-system/Checkbox';
import { Text } from '../design-system/Text';

interface ConsentProps {
  /** Full sentence, for screen readers. */
  readonly label: string;
  readonly checked: boolean;
  readonly onPress: () => void;
  readonly children: ReactNode;
  /** Shown after the sentence. */
  readonly end?: ReactNode;
}

/** Checkbox with a sentence that may contain links. */
export const Consent = ({ label, checked, onPress, children, end }: ConsentProps) => (
  <View style={styles.row}>
    <Checkbox accessibilityLabel={label} checked={checked} onPress={onPress} />
    <Text onPress={onPress} style={styles.words}>
      {children}
    </Text>
    {end}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, paddingVertical: 12 },
  words: { flex: 1, marginTop: -2 },
});
