/*
 * Shows a SKU's price in points, or holds room for it while no SKU is chosen. Both components
 * share one test for a sale, so the placeholder gets two lines of height exactly when some child
 * SKU could show a regular price above its sale price.
 */
import { StyleSheet, View } from 'react-native';

import { letters } from '../design-system/letters';
import { Text } from '../design-system/Text';
import type { PartnerOffer } from '../providers/prizeRecord';
import { formatToThousand } from '../utils/formatToThousand';
import { skuPrice, type SkuPrices } from '../utils/skuPrice';

/**
 * Both prices must be non-zero numbers. A sale price of 800 with a list price of 1000 counts as
 * reduced; an undefined price becomes NaN and a zero price 0, and both give false.
 */
const isReduced = ({ listPrices, salePrices }: SkuPrices) =>
  !!Number(salePrices?.orbyPriceGroup) && !!Number(listPrices?.orbyPriceGroup);

/** Price in points, with the regular price during a sale. */
export function PrizePrice({ sku }: { readonly sku: SkuPrices }) {
  const price = skuPrice(sku);
  // A zero or undefined price leaves no element at all, not even an empty view.
  if (!price) return null;
  return (
    <View>
      {isReduced(sku) && (
        <Text type="body2" colorName="grey5" style={styles.before}>
          {`De ${formatToThousand(sku.listPrices?.orbyPriceGroup)} orby por`}
        </Text>
      )}
      <Text bold type="largeText" colorName="secondary">{`${formatToThousand(price)} orby`}</Text>
    </View>
  );
}

/** Keeps the price's place until every option is chosen. */
export const PriceHint = ({ offer }: { readonly offer: PartnerOffer }) => (
  <View style={[styles.hint, offer.childSkus.some(isReduced) && styles.reducedHint]}>
    <Text type="body2" colorName="grey5">
      Selecione as opções para ver o preço.
    </Text>
  </View>
);

/**
 * Read once when the module loads, because the style sheet below needs plain numbers for its
 * minimum heights.
 */
const [line, lineBefore] = [Number(letters('largeText').lineHeight), Number(letters('body2').lineHeight)];

const styles = StyleSheet.create({
  before: { textDecorationLine: 'line-through' },
  hint: { minHeight: line },
  reducedHint: { minHeight: lineBefore + line },
});
