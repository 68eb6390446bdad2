import type { StyleProp, TextStyle } from 'react-native';

import { sheet } from '@/theme/sheet';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVText } from '../text/ZOVText';

export interface ZOVTextFeedbackProps {
  message: string;
  onPress?: () => void;
  /** It offers help; otherwise it says what is wrong. */
  help?: boolean;
  textStyle?: StyleProp<TextStyle>;
}

/** A line under a field that can be pressed. */
export const ZOVTextFeedback = ({ message, onPress, help = false, textStyle }: ZOVTextFeedbackProps) => (
  <ZOVTouchable onPress={onPress} accessibilityLabel={message} style={styles.row}>
    <ZOVText textKey={message} style={[help ? styles.help : styles.error, textStyle]} />
  </ZOVTouchable>
);

const styles = sheet({
  row: { width: '100%' },
  help: { textAlign: 'right', color: '$primaryColor' },
  error: { textAlign: 'left', color: '$errorRed' },
});
