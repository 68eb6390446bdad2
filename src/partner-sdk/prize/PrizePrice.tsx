import { StyleSheet, View } from 'react-native';

import { Text } from '../design-system/Text';
import type { Sku } from '../providers/prizeRecord';
import { formatToThousand } from '../utils/formatToThousand';
import { skuPrice } from '../utils/skuPrice';

/** Price in points, with the regular price during a sale. */
export function PrizePrice({ sku }: { readonly sku: Sku }) {
  const before = sku.listPrices?.orbyPriceGroup;
  const hasSale = !!sku.salePrices?.orbyPriceGroup && !!before;
  const price = skuPrice(sku);
  if (!price) return null;
  return (
    <View style={styles.block}>
      {hasSale && (
        <Text type="body2" colorName="grey5" style={styles.before}>
          {`De ${formatToThousand(before)} orby por`}
        </Text>
      )}
      <Text bold type="largeText" colorName="secondary">{`${formatToThousand(price)} orby`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: 16 },
  before: { textDecorationLine: 'line-through' },
});
