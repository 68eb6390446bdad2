/*
 * Draws an icon beside a status text, both coloured by the appearance that the caller passes in.
 * Both voucher cards use it, but look up the appearance with different functions.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { StatusAppearance } from '../../components/orderStatus';
import { Icon } from '../../design-system/icons/Icon';
import { Text } from '../../design-system/Text';

interface StatusLineProps {
  readonly look: StatusAppearance;
  /** Text from the back-end. */
  readonly text: string | null | undefined;
  readonly style?: StyleProp<ViewStyle>;
}

/** Status of an exchange. */
export const StatusLine = ({ look, text, style }: StatusLineProps) => (
  <View style={[styles.line, style]}>
    <Icon source={look.icon} size={24} color={look.iconColor} />
    <Text style={[styles.text, { color: look.textColor }]}>{text}</Text>
  </View>
);

/**
 * `flexShrink` lets a long text wrap beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
});
