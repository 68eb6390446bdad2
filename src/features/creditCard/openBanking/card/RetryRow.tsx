/*
 * Draws an icon and a message as a single pressable row. It has no state: the parent decides when
 * to show it and has to start the new load in onRetry.
 */
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';

interface Props {
  /**
   * Serves as label of the whole row too, which is why the inner text is hidden from screen
   * readers.
   */
  readonly text: TextKey;
  readonly onRetry: () => void;
}

/** Replaces a part of a screen that failed to load. A press retries. */
export const RetryRow = ({ text, onRetry }: Props) => (
  <ZOVTouchable onPress={onRetry} accessibilityLabel={text} style={styles.row}>
    <ZOVIcon name="loop" size={28} style={styles.icon} />
    <ZOVText v4 accessible={false} textKey={text} style={styles.text} />
  </ZOVTouchable>
);

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
  icon: { color: '$primaryColorV2Colors' },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
