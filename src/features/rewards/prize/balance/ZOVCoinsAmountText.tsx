/*
 * Writes a small amount of points and its unit as one text in one style, with an optional label
 * put before it for screen readers.
 */
import type { StyleProp, TextStyle } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import { getText, type TextKey } from '@/core/getText';
import { addTo } from '@/utils/addTo';

interface ZOVCoinsAmountTextProps {
  amount: number;
  style?: StyleProp<TextStyle>;
  /** Read out before the amount. */
  accessibilityLabel?: TextKey;
}

/** Points padded to two digits: "05 orby". */
export function ZOVCoinsAmountText({ amount, style, accessibilityLabel }: ZOVCoinsAmountTextProps) {
  // 7 becomes "07", while 12 and 0.5 are left as they are.
  const text = getText('coins:amount', { amount: addTo(amount).toStart() });
  return (
    <ZOVText
      textKey={text}
      accessibilityLabel={accessibilityLabel && `${getText(accessibilityLabel)} ${text}`}
      style={style}
    />
  );
}
