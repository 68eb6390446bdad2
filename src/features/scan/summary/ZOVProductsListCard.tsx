/*
 * Draws a summary card that lists products, with picture, description, quantity and price on every
 * line. A second component draws the same card with placeholder bars in the place of one product.
 * Both take the same props and share one style sheet, and withContentLoader receives the pair to
 * build the card other code is meant to use.
 */
import { Fragment } from 'react';
import { View } from 'react-native';

import { withContentLoader } from '@/components/loading/withContentLoader';
import { ZOVContentLoader } from '@/components/loading/ZOVContentLoader';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import type { ScanAndGoProduct } from '@/core/models/ScanAndGoProduct';
import { createStyles } from '@/theme/createStyles';

import { Price } from '../frame/Price';
import { Rule, SummaryCard } from './SummaryCard';

interface Props {
  readonly title: TextKey;
  /**
   * An entry is keyed by its sku, or by its id when the sku is null or undefined, so these values
   * must differ within one list. A rule is drawn before every entry but the first: three products
   * give two rules, and an empty list gives none.
   */
  readonly products: readonly ScanAndGoProduct[];
}

/** The products of a purchase. */
export const ZOVProductsListCardComponent = ({ title, products }: Props) => (
  <SummaryCard title={title}>
    {products.map(({ id, sku, uri, description, quantity, from, to }, at) => (
      <Fragment key={sku ?? id}>
        {at > 0 && <Rule />}
        <View style={styles.line}>
          <ZOVImage source={{ uri: uri ?? '' }} resizeMode="contain" style={styles.picture} />
          <View style={styles.words}>
            <ZOVText v4 numberOfLines={2} textKey={description} style={styles.name} />
            <View style={styles.row}>
              <ZOVText
                v4
                semiBold
                numberOfLines={2}
                textKey="scan-and-go:produc-list-card:quantity"
                textParams={{ itemQuantity: quantity }}
                style={styles.quantity}
              />
              <View style={styles.price}>
                <Price isRight size={16} from={from} to={to} />
              </View>
            </View>
          </View>
        </View>
      </Fragment>
    ))}
  </SummaryCard>
);

/**
 * Reads the title alone, so the heading can stand before there are products. It reuses the line
 * and picture styles, which reserves the same 65 by 65 square as a real product.
 */
const ZOVProductsListCardContentLoader = ({ title }: Props) => (
  <SummaryCard title={title}>
    <View style={styles.line}>
      <ZOVContentLoader style={styles.picture} />
      <View style={styles.bars}>
        <ZOVContentLoader style={styles.longBar} />
        <ZOVContentLoader style={styles.bar} />
        <ZOVContentLoader style={styles.bar} />
      </View>
    </View>
  </SummaryCard>
);

export const ZOVProductsListCard = withContentLoader(ZOVProductsListCardComponent, ZOVProductsListCardContentLoader);

const styles = createStyles({
  line: { flexDirection: 'row', gap: 12 },
  picture: { width: 65, height: 65 },
  words: { flex: 1 },
  name: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', columnGap: 16, marginTop: 8 },
  quantity: { fontSize: 14, lineHeight: 24, color: '$leadV2Colors' },
  price: { marginLeft: 'auto' },
  bars: { flex: 1, gap: 8 },
  longBar: { width: '70%', height: 12 },
  bar: { width: '50%', height: 12 },
});
