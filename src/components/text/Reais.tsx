import { type StyleProp, Text, type TextStyle } from 'react-native';

import { createStyles } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

/** Font size of the currency sign for each font size of the amount. */
const signSizes = { 14: 11, 16: 11, 18: 13, 20: 12, 24: 14 } as const;

/** Maximum font size of enlarged amounts, at which thousands fit on narrow phones. */
const MAX_SIZE = 40;

interface Props {
  readonly value: number | null | undefined;
  readonly size: keyof typeof signSizes;
  readonly style?: StyleProp<TextStyle>;
}

/** Amount in reais with a smaller currency sign. */
export function Reais({ value, size, style }: Props) {
  const [sign, amount] = Money.reais(value).split(' ');
  if (!amount) return null;
  return (
    <Text
      numberOfLines={1}
      maxFontSizeMultiplier={MAX_SIZE / size}
      style={[styles.amount, styles[`size${size}`], style]}
    >
      <Text style={[styles.sign, { fontSize: signSizes[size] }]}>{`${sign} `}</Text>
      {amount}
    </Text>
  );
}

const styles = createStyles({
  amount: {
    // Lets the text beside it wrap instead.
    flexShrink: 0,
    color: '$graphiteV2Colors',
    fontFamily: '$primaryFontBoldV2Fonts',
    fontVariant: ['tabular-nums'],
  },
  sign: { fontFamily: '$primaryFontSemiBoldV2Fonts' },
  size14: { fontSize: 14, lineHeight: 20 },
  size16: { fontSize: 16, lineHeight: 20 },
  size18: { fontSize: 18, lineHeight: 24 },
  size20: { fontSize: 20, lineHeight: 24 },
  size24: { fontSize: 24, lineHeight: 32 },
});
