/*
 * Shows a message as a pressable row, styled as help on the right or as an error on the left.
 */
import type { StyleProp, TextStyle } from 'react-native';

import { createStyles } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVText } from '../text/ZOVText';

export interface ZOVTextFeedbackProps {
  message: string;
  /**
   * The message is rendered inside a touchable even without it.
   */
  onPress?: () => void;
  /** Styles the message as help instead of as an error. */
  help?: boolean;
  textStyle?: StyleProp<TextStyle>;
}

/** Pressable message below a field. */
export const ZOVTextFeedback = ({ message, onPress, help = false, textStyle }: ZOVTextFeedbackProps) => (
  <ZOVTouchable onPress={onPress} accessibilityLabel={message} style={styles.row}>
    <ZOVText textKey={message} style={[help ? styles.help : styles.error, textStyle]} />
  </ZOVTouchable>
);

/**
 * The row spans the full width, so that `textAlign` can move help to the far end.
 */
const styles = createStyles({
  row: { width: '100%' },
  help: { textAlign: 'right', color: '$primaryColor' },
  error: { textAlign: 'left', color: '$errorRed' },
});
