/*
 * Shows the exchanged prize in two rows: picture, partner and name above, variant and price below.
 * The partner's line is dropped when there is none, and a missing image is passed on as an empty
 * address.
 */
import { StyleSheet, View } from 'react-native';

import { type VariantOption, variantSummary } from '../../components/variantSummary';
import { ImageCustom } from '../../design-system/ImageCustom';
import { Text } from '../../design-system/Text';
import { formatToThousand } from '../../utils/formatToThousand';

interface VoucherCardProps {
  readonly description: string | null | undefined;
  readonly imgUrl: string | null | undefined;
  readonly partner: string | null | undefined;
  /**
   * Options of the chosen variant. They are handed to the summary as they are, null and undefined
   * included.
   */
  readonly sku: readonly VariantOption[] | null | undefined;
  /** In points. */
  readonly price: number | undefined;
}

/** Picture, name, variant and price of the exchanged prize. */
export const VoucherCard = ({ description, imgUrl, partner, sku, price }: VoucherCardProps) => (
  <View style={styles.card}>
    <View style={styles.row}>
      <ImageCustom imagePartner source={{ uri: imgUrl ?? '' }} resizeMode="contain" style={styles.picture} />
      <View style={styles.texts}>
        {partner ? <Text type="cap1" colorName="grey5">{`Por ${partner}`}</Text> : null}
        <Text numberOfLines={2}>{description}</Text>
      </View>
    </View>
    <View style={[styles.row, styles.foot]}>
      <Text type="body2" colorName="grey5" style={styles.variant}>
        {variantSummary(sku)}
      </Text>
      <Text bold type="h2">{`${formatToThousand(price)} orby`}</Text>
    </View>
  </View>
);

/**
 * The texts take the width left beside the picture, and the name is cut after two lines. The foot
 * is aligned by baseline because small variant text stands beside a larger price. It overrides the
 * centring of the shared row, so it has to come second in the style array.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, paddingVertical: 24 },
  row: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: 64, height: 40, borderRadius: 6 },
  texts: { flex: 1, marginLeft: 12 },
  foot: { alignItems: 'baseline', marginTop: 8 },
  variant: { flex: 1, marginRight: 12 },
});
