/*
 * Shows a price as a coin amount or as formatted reais, depending on the currency. Another or
 * missing currency renders nothing.
 */
import type { StyleProp, TextStyle } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import { ZOVPrizeRedeemTypeEnum } from '@/core/enums/ZOVPrizeRedeemTypeEnum';
import { createStyles } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

import { ZOVCoinsAmount } from '../../prize/balance/ZOVCoinsAmount';

interface ZOVPrizePriceProps {
  value: number;
  currency: ZOVPrizeRedeemTypeEnum | '' | undefined;
  unavailable?: boolean;
  /**
   * Matters for points only, like "unavailable"; a price in reais ignores both.
   */
  shouldRenderStar?: boolean;
  textStyle?: StyleProp<TextStyle>;
}

/** Price of a prize in points or reais. */
export function ZOVPrizePrice({
  value,
  currency,
  unavailable,
  shouldRenderStar = true,
  textStyle,
}: ZOVPrizePriceProps) {
  if (currency === ZOVPrizeRedeemTypeEnum.COINS) {
    // "unavailable" is spread in just when it is true, so the coin component gets no explicit
    // false or undefined.
    return (
      <ZOVCoinsAmount
        amount={value}
        shouldRenderStar={shouldRenderStar}
        textStyle={textStyle}
        {...(unavailable && { unavailable })}
      />
    );
  }
  if (currency !== ZOVPrizeRedeemTypeEnum.MONEY) return null;
  return <ZOVText v4 textKey={Money.reais(value)} style={[styles.money, textStyle]} />;
}

const styles = createStyles({ money: { fontSize: 14, lineHeight: 19, color: '$leadV2Colors' } });
