/*
 * Renders an amount of points followed by its unit, with an optional icon in front. The whole
 * phrase comes from one translated text, from which the number is then cut out, so that number and
 * unit can have different styles.
 */
import { type StyleProp, type TextStyle, View } from 'react-native';

import { ZOVOrby } from '@/components/offers/ZOVOrby';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { ZOVStarTypeEnum } from '@/core/enums/ZOVStarTypeEnum';
import { getText, type TextKey } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';
import { addThousandSeparator } from '@/utils/addThousandSeparator';

interface ZOVCoinsAmountProps {
  amount: number | string;
  shouldRenderStar?: boolean;
  /**
   * Dims the icon and the text but leaves them in place.
   */
  unavailable?: boolean;
  /** Read out before the amount. */
  accessibilityLabel?: TextKey;
  textStyle?: StyleProp<TextStyle>;
  /** Style of the unit after the number. */
  unitStyle?: StyleProp<TextStyle>;
  starStyle?: StyleProp<TextStyle>;
}

/** Points of the partner programme: "1.234 orby". */
export function ZOVCoinsAmount({
  amount,
  shouldRenderStar = false,
  unavailable = false,
  accessibilityLabel,
  textStyle,
  unitStyle,
  starStyle,
}: ZOVCoinsAmountProps) {
  // Accepts plain numbers as well as formatted strings: 1500 becomes "1.500", and "12.345" stays
  // as it is.
  const written = addThousandSeparator(amount);
  // Taking "1.500" out of "1.500 orby" leaves " orby", with its space. The number is always drawn
  // first, so the translation has to begin with it.
  const text = getText('coins:amount', { amount: written });
  const dimmed = unavailable && styles.unavailable;
  // With a label, the row is read out as one element.
  const spoken = accessibilityLabel && `${getText(accessibilityLabel)} ${text}`;
  // Spreading an undefined `spoken` adds no props. When there is a label, the inner text gives up
  // its own accessibility, or the amount could be reached a second time.
  return (
    <View {...(spoken && { accessible: true, role: 'img', 'aria-label': spoken })} style={styles.row}>
      {shouldRenderStar && (
        <ZOVOrby type={ZOVStarTypeEnum.ICON} accessible={false} style={[styles.star, starStyle, dimmed]} />
      )}
      <ZOVTextBlock
        v4
        accessible={!spoken}
        texts={[{ textKey: written }, { textKey: text.replace(written, ''), style: unitStyle }]}
        commonTextStyle={[styles.text, textStyle]}
        textContainerStyle={[styles.amount, dimmed]}
      />
    </View>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  amount: { flexShrink: 1 },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  star: { fontSize: 14, color: '$coinColorV2Colors' },
  unavailable: { opacity: 0.6 },
});
