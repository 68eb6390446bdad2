/*
 * Shows the stars of a month's challenge in a row, with lines about the balance, the money spent
 * and the deadline. A star's look depends only on its position: redeemed ones come first, then
 * those still to be redeemed, then the disabled rest. Two flags close the challenge, which
 * replaces the lines about redeeming with one about the outcome. Nothing is kept in state, so the
 * props must agree with each other.
 */
import { View, type ViewProps } from 'react-native';

import { ZOVOrby } from '@/components/offers/ZOVOrby';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { ZOVStarTypeEnum } from '@/core/enums/ZOVStarTypeEnum';
import { ZOVUnitsKeysEnum } from '@/core/enums/ZOVUnitsKeysEnum';
import { getText } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';

interface ZOVCardStarProps extends ViewProps {
  /** Number of stars in the month. */
  coins: number;
  /**
   * Stars already redeemed. They fill the row from the left, and `balance` is counted after them.
   */
  redeemCoins?: number;
  /** Stars that can still be redeemed. */
  balance?: number;
  /**
   * Already formatted and without the currency sign, such as "90,00"; 0 is shown if it is missing.
   */
  totalSpent?: string;
  /** Last day to redeem the stars. */
  dateLimit?: string;
  /**
   * Takes precedence over `goalNotReached` in the line about the outcome.
   */
  redeemed?: boolean;
  goalNotReached?: boolean;
}

/** Stars earned in a month's challenge. */
export function ZOVCardStar({
  coins,
  redeemCoins = 0,
  balance = 0,
  totalSpent,
  dateLimit,
  redeemed = false,
  goalNotReached = false,
  style,
  ...others
}: ZOVCardStarProps) {
  const isOpen = !redeemed && !goalNotReached;
  // The balance itself is the key: 2 finds the text for "duas" in "2 (duas) estrelas". The result
  // is read only while the balance is not 0.
  const unitKey = ZOVUnitsKeysEnum[balance as keyof typeof ZOVUnitsKeysEnum];
  // Positions start at 1. With 5 coins, 1 redeemed and a balance of 2, star 1 is checked, stars 2
  // and 3 are open (3 <= 1 + 2), and stars 4 and 5 are disabled.
  const typeOf = (star: number) => {
    if (star <= redeemCoins) return ZOVStarTypeEnum.CHECKED;
    return star <= redeemCoins + balance ? ZOVStarTypeEnum.STAR : ZOVStarTypeEnum.DISABLED;
  };
  // The double negations turn 0 and an empty text into false. React Native would otherwise be
  // given a bare value outside a text element. The last line needs `dateLimit` for the outcome as
  // well as for the deadline.
  return (
    <View {...others} style={[styles.card, style]}>
      {isOpen && !!balance && (
        <ZOVTextBlock
          v4
          commonTextStyle={styles.text}
          texts={[
            { textKey: 'card-star:you-have' },
            {
              textKey: 'card-star:total-spent-stars',
              textParams: { balance, unit: getText(unitKey), plurify: balance > 1 ? 's' : '' },
              bold: true,
              style: styles.accent,
            },
            { textKey: 'card-star:to-rescue' },
          ]}
        />
      )}
      <View style={styles.stars}>
        {Array.from({ length: coins }, (_, at) => (
          <ZOVOrby key={at} type={typeOf(at + 1)} accessible={false} style={styles.star} testID={typeOf(at + 1)} />
        ))}
      </View>
      <ZOVTextBlock
        v4
        commonTextStyle={styles.text}
        texts={[
          { textKey: 'card-star:total-spent' },
          { textKey: 'card-star:spent', textParams: { spent: totalSpent ?? 0 }, style: styles.accent },
        ]}
      />
      {!!dateLimit && isOpen && (
        <ZOVTextBlock
          v4
          commonTextStyle={styles.text}
          texts={[
            { textKey: 'card-star:you-have-until' },
            { textKey: 'card-star:date-limit', textParams: { dateLimit }, style: styles.accent },
            { textKey: 'card-star:to-rescue' },
          ]}
        />
      )}
      {!!dateLimit && !isOpen && (
        <ZOVText
          v4
          textKey={redeemed ? 'card-star:redeemed' : 'card-star:goal-not-reached'}
          textParams={{ brand: getText('common:simple-brand') }}
          style={[styles.text, redeemed && styles.accent]}
        />
      )}
    </View>
  );
}

const styles = createStyles({
  card: { gap: 8 },
  stars: { flexDirection: 'row', gap: 8 },
  star: { width: 32, height: 32 },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  accent: { color: '$primaryColorV2Colors' },
});
