/*
 * Stacks the request date, the prize with its picture, and the chosen variant of one voucher.
 * Date, picture and name are read from the voucher, the partner and the variant from the SKU, so
 * the caller needs both records before it can render this.
 */
import { StyleSheet, View } from 'react-native';

import { variantSummary } from '../../components/variantSummary';
import { Text } from '../../design-system/Text';
import { OrbyThemeDefault } from '../../design-system/theme';
import { fortmatedDateDDMMAA } from '../../utils/dates';
import type { MemberVoucher, SkuDetails } from '../records';
import { Item } from './Item';

interface VoucherItemProps {
  readonly data: MemberVoucher;
  /**
   * Supplies only `seller` and `productVariantOptions`; the picture is the voucher's own.
   */
  readonly sku: SkuDetails;
}

/** Summary of a prize that was exchanged without the bag. */
export const VoucherItem = ({ data, sku }: VoucherItemProps) => (
  <>
    <View style={styles.date}>
      <Text colorName="grey5">{`Pedido realizado em: ${fortmatedDateDDMMAA(data.CreationDate)}`}</Text>
    </View>
    <Item image={data.VoucherImage_c} partner={sku.seller} name={data.Description} />
    <Text style={styles.variant}>{variantSummary(sku.productVariantOptions)}</Text>
  </>
);

const styles = StyleSheet.create({
  date: {
    minHeight: 56,
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: OrbyThemeDefault.colorsOrby.greys.grey1,
  },
  variant: { maxWidth: 400, margin: 16 },
});
