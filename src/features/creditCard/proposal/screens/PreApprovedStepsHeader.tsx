/*
 * Draws the form's progress as a row of bullets, with a button over its left end that leads to the
 * previous step. It holds no state: the screen passes the index of the current form step and the
 * callback.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { createStyles } from '@/theme/createStyles';

interface StepperProps {
  readonly steps: number;
  /** Index of the last highlighted step. */
  readonly actived: number;
}

/**
 * Indexes start at 0 and the active one is included: with 5 steps and `actived` 2, bullets 0, 1
 * and 2 are highlighted. The row is hidden from screen readers.
 */
export const Stepper = ({ steps, actived }: StepperProps) => (
  <View aria-hidden style={styles.bullets}>
    {Array.from({ length: steps }, (_, at) => (
      <View key={at} style={[styles.bullet, at <= actived && styles.active]} />
    ))}
  </View>
);

/**
 * Must equal the length of `formSteps` in NURPreApprovedScreen, which supplies the index.
 */
const FORM_STEPS = 5;

interface Props {
  readonly stepActive: number;
  readonly handleGoBack: () => void;
}

/** Progress of the form, with a button to the previous step. */
export const PreApprovedStepsHeader = ({ stepActive, handleGoBack }: Props) => (
  <View style={styles.header}>
    <ZOVTouchable accessibilityLabel="accessibility:back-button" onPress={handleGoBack} style={styles.back}>
      <ZOVIcon name="chevron-left" size={28} style={styles.arrow} />
    </ZOVTouchable>
    <Stepper steps={FORM_STEPS} actived={stepActive} />
  </View>
);

const styles = createStyles({
  header: { height: 44, marginVertical: 4, justifyContent: 'center' },
  // Aligned with the close button of the top bar.
  back: {
    position: 'absolute',
    left: 0,
    zIndex: 1,
    width: 55,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  arrow: { color: '$primaryColorV2Colors' },
  bullets: { flexDirection: 'row', justifyContent: 'center', gap: 6 },
  bullet: { width: 32, height: 6, borderRadius: 3, backgroundColor: '$aluminumV2Colors' },
  active: { backgroundColor: '$primaryColorV2Colors' },
});
