/*
 * Fills the lower part of the page while the product loads. Name and price are drawn for real if
 * the route brought them, and each falls back to a placeholder if not. The price goes through the
 * same `PriceInfo` as the loaded page, without instalment props, so neither instalments nor a
 * loader appear.
 */
import { View } from 'react-native';

import { Bone } from '@/components/layout/Skeleton';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVText } from '@/components/text/ZOVText';
import type { ProductDetailParams } from '@/core/navigation/shopParams';
import { createStyles } from '@/theme/createStyles';
import { textCapitalize } from '@/utils/texts';

import { PriceInfo } from './PriceInfo';

interface Props {
  /**
   * May be undefined if there are no route params; the default of `{}` then leads to placeholders
   * for both name and price.
   */
  readonly opened: Partial<ProductDetailParams> | undefined;
}

/** Shown while a product loads: name and price from its card, and placeholders in the layout of the product's page. */
export const ProductPreview = ({ opened: { productDescription: name, preview } = {} }: Props) => (
  <View accessibilityState={{ busy: true }} testID="product-detail:opening">
    {name ? (
      <ZOVText v4 semiBold isPageTitle accessibilityRole="header" textKey={textCapitalize(name)} style={styles.name} />
    ) : (
      <Bone width="70%" height={24} style={styles.nameBone} />
    )}
    <Bone width={120} style={styles.code} />
    <Bone style={styles.line} />
    <Bone width="80%" style={styles.line} />
    <Bone width={140} style={styles.toggle} />
    <ZOVCard base style={styles.box}>
      <Bone width={160} style={styles.seller} />
      {preview?.price ? (
        <PriceInfo product={{ sellPrice: preview.price, priceFrom: preview.priceFrom }} />
      ) : (
        <Bone width={140} height={30} style={styles.price} />
      )}
      <Bone width={200} height={44} style={styles.counter} />
    </ZOVCard>
  </View>
);

/**
 * These sizes mirror the loaded page, so that little moves when it takes over. The name's
 * placeholder, for example, takes 24 of margin and 24 of height, like the name's line in
 * `ProductBasicInfo`. Change them together.
 */
const styles = createStyles({
  name: { marginTop: 24, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  nameBone: { marginTop: 24 },
  code: { marginTop: 9, marginBottom: 20 },
  line: { marginVertical: 6 },
  toggle: { marginVertical: 16 },
  box: { padding: 16 },
  seller: { marginVertical: 4 },
  price: { marginTop: 10 },
  counter: { alignSelf: 'center', marginTop: 24 },
});
