/*
 * Shows the message of a field, with the icon and colour of its status. Without text it renders
 * nothing, so an empty message takes up no space, whatever the status.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '../icons/Icon';
import { letters } from '../letters';
import { Text } from '../Text';
import { OrbyThemeDefault } from '../theme';

const { greys, status: colors } = OrbyThemeDefault.colorsOrby;

export type Status = 'default' | 'success' | 'error';

/**
 * The default look has no icon, so only its text is shown.
 */
const looks = {
  default: { icon: undefined, color: greys.grey6 },
  success: { icon: 'check-circle', color: colors.successDark },
  error: { icon: 'times-circle', color: colors.errorDark },
} as const;

interface FieldMessageProps {
  readonly status: Status;
  readonly children: string | undefined;
}

export function FieldMessage({ status, children }: FieldMessageProps) {
  if (!children) return null;
  const { icon, color } = looks[status];
  // Only an error gets the alert role, which makes screen readers announce it when it appears;
  // other messages are plain text.
  return (
    <View role={status === 'error' ? 'alert' : undefined} style={styles.row}>
      {icon && <Icon source={icon} size={14} color={color} />}
      <Text bold style={[styles.text, { color }]}>
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 5, marginLeft: 8 },
  text: { ...letters('cap2'), flexShrink: 1, marginLeft: 5, marginRight: 2 },
});
