import { StyleSheet, View } from 'react-native';

import { Images } from '../design-system/images/Images';
import { Text } from '../design-system/Text';
import { ValuePx } from '../utils/ValuePx';

const drawings = [Images.stepStatus, Images.stepCpf, Images.stepNext];

interface StepsProps {
  /** In the order of the drawings: following the exchange, the CPF it is linked to, the next steps. */
  readonly texts: readonly [string, string, string];
}

/** Explains what happens after an exchange. */
export const Steps = ({ texts }: StepsProps) => (
  <View style={styles.steps}>
    {drawings.map((Drawing, i) => (
      <View key={texts[i]} style={styles.step}>
        <Drawing width={ValuePx(40)} height={ValuePx(40)} />
        <Text align="center">{texts[i]}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  steps: { gap: 28, paddingHorizontal: 24 },
  step: { alignItems: 'center', gap: 12 },
});
