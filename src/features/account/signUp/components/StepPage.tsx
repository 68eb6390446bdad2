import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZOVFormStepsProgress } from '@/components/forms/ZOVFormStepsProgress';
import type { TextKey } from '@/core/getText';
import { sheet } from '@/theme/sheet';

import { FormPage } from '../../forms/FormPage';

interface Props {
  readonly step: TextKey;
  /** Of the whole sign-up, in percent. */
  readonly progress: number;
  readonly children: ReactNode;
  readonly action: ReactNode;
}

/** One step of the sign-up under the line that shows how far the customer is. */
export const StepPage = ({ step, progress, children, action }: Props) => (
  <View style={styles.page}>
    <View style={styles.head}>
      <ZOVFormStepsProgress progress={progress} label={step} />
    </View>
    <FormPage action={action}>{children}</FormPage>
  </View>
);

const styles = sheet({
  page: { flex: 1 },
  // Its edge is where the text below it ends while it scrolls.
  head: { paddingBottom: 12, borderBottomWidth: 1, borderColor: '$silverV2Colors' },
});
