import type { StyleProp, TextStyle } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { addTo } from '@/utils/addTo';

interface ZOVCoinsAmountTextProps {
  amount: number;
  style?: StyleProp<TextStyle>;
  /** Text key, spoken before the amount. */
  accessibilityLabel?: string;
}

/** A few points, with two digits at least: "05 orby". */
export function ZOVCoinsAmountText({ amount, style, accessibilityLabel = '' }: ZOVCoinsAmountTextProps) {
  const text = getText('coins:amount', { amount: addTo(amount).toStart() });
  return (
    <ZOVText
      textKey={text}
      accessibilityLabel={accessibilityLabel && `${getText(accessibilityLabel)} ${text}`}
      style={style}
    />
  );
}
