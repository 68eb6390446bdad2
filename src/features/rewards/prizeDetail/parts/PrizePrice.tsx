/*
 * Shows a prize's price next to a heading that depends on the currency. Coins get the section
 * header and a star, money gets a plain label instead of the header, and another or an undefined
 * currency gets the header without a star.
 */
import { View } from 'react-native';

import { ZOVSectionHeader } from '@/components/layout/ZOVSectionHeader';
import { ZOVOrby } from '@/components/offers/ZOVOrby';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVPrizeRedeemTypeEnum as CURRENCY } from '@/core/enums/ZOVPrizeRedeemTypeEnum';
import { ZOVStarTypeEnum } from '@/core/enums/ZOVStarTypeEnum';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';

import { ZOVPrizePrice } from '../../wallet/prizes/ZOVPrizePrice';

interface Props {
  price?: number;
  currency: CURRENCY | undefined;
}

/**
 * Stands outside the component, so the header receives the same object on each render.
 */
const title = { smallText: 'prize-detail:price:header-text:1', bigText: 'prize-detail:price:header-text:2' };

/**
 * With large text the row becomes a column, so the heading and the amount need not share a line.
 * The price's own star is turned off because the star is drawn here, with its own size and color.
 */
export const PrizePrice = ({ price = 0, currency }: Props) => (
  <View style={[styles.row, useHasLargeText() && styles.column]}>
    {currency !== CURRENCY.MONEY && <ZOVSectionHeader title={title} style={styles.header} />}
    <View style={styles.price}>
      {currency === CURRENCY.COINS && (
        <ZOVOrby type={ZOVStarTypeEnum.SVG} accessible={false} size={22} style={styles.star} />
      )}
      {currency === CURRENCY.MONEY && <ZOVText v4 textKey="prize-detail:value" style={styles.label} />}
      <ZOVPrizePrice value={price} currency={currency} shouldRenderStar={false} textStyle={styles.amount} />
    </View>
  </View>
);

/**
 * The header may shrink and the price may not, so a long title gives way before the amount does.
 */
const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 12, marginBottom: 16 },
  column: { flexDirection: 'column', alignItems: 'stretch', gap: 4 },
  header: { flexShrink: 1, marginVertical: 0, paddingHorizontal: 0 },
  price: { flexShrink: 0, flexDirection: 'row', alignItems: 'center', gap: 6 },
  star: { color: '$coinColorV2Colors' },
  label: { fontSize: 14, lineHeight: 24, color: '$leadV2Colors' },
  amount: { fontSize: 18, lineHeight: 24, fontFamily: '$primaryFontSemiBoldV2Fonts', color: '$graphiteV2Colors' },
});
