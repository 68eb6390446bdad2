/*
 * Shows one of three things in the same place: a loader, the remaining time or the link. It has no
 * timer of its own and relies on the parent passing a smaller `leftMs` after each step.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';

interface Props {
  /** Whether a code is being requested. */
  readonly isLoading: boolean;
  readonly leftMs: number;
  readonly onPress: () => void;
}

const twoDigits = (count: number) => String(Math.floor(count)).padStart(2, '0');
/**
 * 90 seconds give 90 / 60 = 1.5, floored to "01", and 90 % 60 = "30", hence "01:30".
 */
const clock = (seconds: number) => `${twoDigits(seconds / 60)}:${twoDigits(seconds % 60)}`;

/** Requests another code, once the waiting time is over. */
export function NewCodeLink({ isLoading, leftMs, onPress }: Props) {
  // A running request takes precedence over the remaining time, so the link can't be pressed twice
  // meanwhile.
  if (isLoading) return <ZOVLoader size="small" style={styles.box} />;
  if (leftMs > 0) {
    return (
      <View style={styles.box}>
        <ZOVText
          v4
          center
          textKey="confirmation-code:text-time"
          textParams={{ tokenExpiresIn: clock(leftMs / 1000) }}
          style={styles.wait}
        />
      </View>
    );
  }
  return (
    <ZOVTouchable onPress={onPress} accessibilityLabel="confirmation-code:text-new-code" style={styles.box}>
      <ZOVText v4 semiBold center textKey="confirmation-code:text-new-code" style={styles.link} />
    </ZOVTouchable>
  );
}

const styles = createStyles({
  box: { minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  wait: { fontSize: 14, color: '$darkGrayV2Colors', fontVariant: ['tabular-nums'] },
  link: { fontSize: 16, color: '$primaryColorV2Colors' },
});
