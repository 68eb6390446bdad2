/*
 * Draws pressable text. ZOVTouchable handles the press and the spoken label, and ZOVText shows the
 * text; both get the same params, so that what is read out matches what is seen.
 */
import type { AccessibilityRole, GestureResponderEvent, StyleProp, TextStyle } from 'react-native';

import type { KeyOrText, TextParams } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';

import { ZOVText } from '../text/ZOVText';
import { ZOVTouchable } from './ZOVTouchable';

export interface ZOVLinkProps<K = string> {
  text: KeyOrText<K>;
  onPress: (event: GestureResponderEvent) => void;
  /**
   * Fills the placeholders: "Ver {{count}} lojas" with a count of 3 gives "Ver 3 lojas". A
   * separate `accessibilityLabel` gets them too.
   */
  textParams?: TextParams | undefined;
  style?: StyleProp<TextStyle> | undefined;
  /** Only greys the text: the link can still be pressed. */
  disabled?: boolean | undefined;
  bold?: boolean | undefined;
  semiBold?: boolean | undefined;
  v4?: boolean | undefined;
  accessibilityLabel?: string | undefined;
  accessibilityRole?: AccessibilityRole | undefined;
  testID?: string | undefined;
}

export const ZOVLink = <const K extends string>({
  text,
  onPress,
  textParams,
  style,
  disabled,
  bold,
  semiBold,
  v4,
  accessibilityLabel,
  accessibilityRole = 'link',
  testID,
}: ZOVLinkProps<K>) => (
  <ZOVTouchable
    onPress={onPress}
    accessibilityLabel={accessibilityLabel || text}
    accessibilityLabelParams={textParams}
    accessibilityRole={accessibilityRole}
    testID={testID}
  >
    <ZOVText
      textKey={text}
      textParams={textParams}
      v4={v4}
      bold={bold}
      semiBold={semiBold}
      style={[styles.text, style, disabled && styles.disabled]}
    />
  </ZOVTouchable>
);

/**
 * The caller's `style` stands between these two: it can replace the normal colour, but the grey of
 * a disabled link wins over it.
 */
const styles = createStyles({
  text: { fontSize: 12, color: '$secondaryColor' },
  disabled: { color: '$inativeColor' },
});
