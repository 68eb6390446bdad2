import { View } from 'react-native';

import type { TextKey } from '@/core/getText';
import { withTheme } from '@/theme/withTheme';

import { ZOVText } from '../text/ZOVText';

export interface ZOVFormStepsProgressProps {
  /** In percent. */
  progress?: number;
  label?: TextKey;
}

/** Progress in a form of several screens. Hidden from screen readers, which hear it in the screens' titles. */
export const ZOVFormStepsProgress = ({ progress = 0, label }: ZOVFormStepsProgressProps) => (
  <View aria-hidden>
    <View style={styles.track}>
      <View style={[styles.bar, { width: `${progress}%` }]} />
    </View>
    {label && <ZOVText v4 center textKey={label} style={styles.label} />}
  </View>
);

const styles = withTheme(
  {
    track: { width: '100%', height: 4, marginBottom: 15, backgroundColor: '$silverV2Colors' },
    bar: { height: 4, backgroundColor: '$primaryColorV2Colors' },
    label: { fontSize: 14 },
  },
  { ru: { label: { color: '$spunPearl' } }, ke: { label: { color: '$mediumGrayV2Colors' } } },
);
