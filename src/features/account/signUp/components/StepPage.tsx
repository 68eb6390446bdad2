import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZOVFormStepsProgress } from '@/components/forms/ZOVFormStepsProgress';
import type { TextKey } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';

import { FormPage } from '../../forms/FormPage';

interface Props {
  readonly step: TextKey;
  /** Progress of the whole sign-up, in per cent. */
  readonly progress: number;
  readonly children: ReactNode;
  readonly action: ReactNode;
}

/** Page of a step, with the progress of the sign-up. */
export const StepPage = ({ step, progress, children, action }: Props) => (
  <View style={styles.page}>
    <View style={styles.head}>
      <ZOVFormStepsProgress progress={progress} label={step} />
    </View>
    <FormPage action={action}>{children}</FormPage>
  </View>
);

const styles = createStyles({
  page: { flex: 1 },
  // Border where the scrolling content ends.
  head: { paddingBottom: 12, borderBottomWidth: 1, borderColor: '$silverV2Colors' },
});
