/*
 * Renders a two-line title, its second line in the primary colour, and below it a row for each
 * step with the drawing beside the words.
 */
import { StyleSheet, View } from 'react-native';

import type { Drawing } from '@/platform/vector/drawing';

import { Text } from '../design-system/Text';
import { ValuePx } from '../utils/ValuePx';

/**
 * The drawing is a component, not an element; it gets a capitalised name before use because JSX
 * takes lower-case tags for built-in ones. The label is the React key, so labels in one list must
 * differ.
 */
interface Step {
  readonly drawing: Drawing;
  readonly label: string;
  readonly caption: string;
}

/**
 * Both lines sit in a single heading, separated by a line break.
 */
interface StepsProps {
  readonly firstLine: string;
  readonly secondLine: string;
  readonly steps: readonly Step[];
}

/** A large title above illustrated steps. */
export const Steps = ({ firstLine, secondLine, steps }: StepsProps) => (
  <View style={styles.steps}>
    <Text bold type="extraLarge" colorName="grey5" role="heading" style={styles.title}>
      {`${firstLine}\n`}
      <Text bold type="extraLarge" colorName="primary">
        {secondLine}
      </Text>
    </Text>
    {steps.map(({ drawing: Drawing, label, caption }) => (
      <View key={label} style={styles.step}>
        <Drawing width={ValuePx(48)} height={ValuePx(48)} />
        <View style={styles.words}>
          <Text type="h4">{label}</Text>
          <Text type="body2" colorName="grey5">
            {caption}
          </Text>
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  steps: { gap: 32, paddingHorizontal: 16 },
  title: { marginBottom: 8 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  words: { flex: 1 },
});
