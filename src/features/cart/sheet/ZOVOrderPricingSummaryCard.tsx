/*
 * Draws a card with a row for each basket and a last row with the total of the order. Baskets and
 * total come from the store through separate selectors: the total is read from the basket group
 * and isn't added up from the rows. The kind of shop that is running decides how a row is
 * labelled, either with the seller alone or with the delivery above its seller.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { useAppSelector } from '@/core/state';
import { selectCurrentRunning } from '@/features/ecomCore/selectors';
import type { Basket } from '@/models/Basket';
import { sheet } from '@/theme/sheet';
import { checkIsDepartment } from '@/utils/checkIsDepartment';
import { Money } from '@/utils/Money';

import { selectBasketGroup, selectBasketsWithProducts } from '../selectors';
import { sellerStyles as common } from '../seller/sellerStyles';
import { useStoreColor } from '../useStoreColor';

interface Props {
  readonly wrapperStyle?: StyleProp<ViewStyle>;
  readonly isReadOnly?: boolean;
}

/** "Entrega 1 - Ruvena" names the delivery and its seller. */
function namesOf({ description }: Basket) {
  // Only the first " - " parts the delivery from the seller, and later ones are put back: "Entrega
  // 1 - Casa - Sul" gives "Entrega 1" and "Casa - Sul". A basket without a description gives two
  // empty strings.
  const [delivery = '', ...seller] = (description ?? '').split(' - ');
  return { delivery, seller: seller.join(' - ') };
}

/** What the whole order costs, basket by basket. */
export function ZOVOrderPricingSummaryCard({ wrapperStyle }: Props) {
  const color = useStoreColor();
  const isDepartment = checkIsDepartment(useAppSelector(selectCurrentRunning));
  const baskets = useAppSelector(selectBasketsWithProducts);
  // Stays undefined while there is no basket group, and the total row then passes undefined to
  // `Money.reais`.
  const total = useAppSelector((state) => selectBasketGroup(state)?.totalPricePromotion);
  return (
    <ZOVCard base style={[styles.card, wrapperStyle]}>
      <ZOVText v4 semiBold textKey="cart:order-pricing-summary-card:total-summary" style={styles.title} />
      {baskets.map((basket) => {
        const { delivery, seller } = namesOf(basket);
        // The seller's name counts only together with a seller id. A missing or empty id or name
        // falls back to the brand's own name.
        const name = (basket.sellerId && basket.sellerName) || getText('common:brand');
        return (
          <View key={basket.id} style={common.row}>
            {isDepartment ? (
              <ZOVText v4 textKey={name} style={common.text} />
            ) : (
              <View style={styles.names}>
                <ZOVText v4 bold textKey={delivery} style={[common.link, { color }]} />
                <ZOVText v4 semiBold textKey={seller} style={common.title} />
              </View>
            )}
            <ZOVText v4 semiBold textKey={Money.reais(basket.totalPricePromotion)} style={common.value} />
          </View>
        );
      })}
      <View style={styles.line} />
      <View style={common.row}>
        <ZOVText v4 semiBold textKey="common:total" style={styles.total} />
        <ZOVText v4 semiBold textKey={Money.reais(total)} style={styles.total} />
      </View>
    </ZOVCard>
  );
}

const styles = sheet({
  card: { padding: 16, gap: 12 },
  title: { fontSize: 20, lineHeight: 28, color: '$graphiteV2Colors' },
  names: { flexShrink: 1 },
  line: { height: 1, backgroundColor: '$silverV2Colors' },
  total: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors', fontVariant: ['tabular-nums'] },
});
