/*
 * Shows the time left until another code may be requested, next to a label that turns into a link
 * once the wait is over. The caller owns the countdown and passes it in as seconds.
 */
import { StyleSheet, View } from 'react-native';

import { Link } from '../design-system/Link';
import { Text } from '../design-system/Text';

const SECONDS = 60;
const twoDigits = (value: number) => String(value).padStart(2, '0');
/**
 * 60 gives `01:00` and 75 gives `01:15`.
 */
const formatTime = (seconds: number) => `${twoDigits(Math.floor(seconds / SECONDS))}:${twoDigits(seconds % SECONDS)}`;

interface ResendLineProps {
  /** Negative once another code may be requested. */
  readonly secondsLeft: number;
  readonly onPress: () => void;
}

/**
 * Zero still counts as waiting: at 0 the line reads `00:00` with a plain label, and the link
 * appears at -1. The clamp keeps the negative value from showing up in the time.
 */
export const ResendLine = ({ secondsLeft, onPress }: ResendLineProps) => (
  <View style={styles.line}>
    <Text type="body2" colorName="grey5" style={styles.time}>
      {formatTime(Math.max(0, secondsLeft))} para solicitar outro código
    </Text>
    {secondsLeft < 0 ? (
      <Link iconRight text="Reenviar código" onPress={onPress} buttonStyle={styles.link} textStyle={styles.label} />
    ) : (
      <Text bold type="body2" colorName="grey4">
        Reenviar código
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  line: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  time: { flexShrink: 1 },
  link: { width: 'auto' },
  label: { fontSize: 14 },
});
