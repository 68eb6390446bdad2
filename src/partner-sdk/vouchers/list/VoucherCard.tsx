/*
 * Renders one item of an order as a pressable row, followed by a separator. The card doesn't know
 * its group: the caller marks the start by passing `orderCode` and the end by setting `lastItem`.
 * The order number, partner and status lines are left out when their values are empty.
 */
import { StyleSheet, View } from 'react-native';

import { getProductDetailStatus } from '../../components/orderStatus';
import { Icon } from '../../design-system/icons/Icon';
import { ImageCustom } from '../../design-system/ImageCustom';
import { Separator } from '../../design-system/Separator';
import { Text } from '../../design-system/Text';
import { OrbyThemeDefault } from '../../design-system/theme';
import { Touchable } from '../../design-system/Touchable';
import { StatusLine } from './StatusLine';

interface VoucherCardProps {
  readonly description: string;
  /**
   * Needs `statusDescription` as well: with just one of the two, no status line is drawn.
   */
  readonly statusCode?: string | null | undefined;
  /** Status text from the back-end. */
  readonly statusDescription?: string | null | undefined;
  /**
   * A missing address becomes an empty `uri`, so the image component is rendered either way.
   */
  readonly imgUrl?: string | null | undefined;
  readonly partner?: string | null | undefined;
  /** Only set for the first item of an order. */
  readonly orderCode?: string | undefined;
  /**
   * Chooses the separator that closes a group. Between items of one order, the line is inset by 16
   * instead, level with the card's padding.
   */
  readonly lastItem?: boolean;
  readonly onPress: () => void;
}

/** An item of an order. Items of the same order form a group. */
export const VoucherCard = ({
  description,
  statusCode,
  statusDescription,
  imgUrl,
  partner,
  orderCode,
  lastItem = false,
  onPress,
}: VoucherCardProps) => (
  <>
    <Touchable onPress={onPress} style={styles.card}>
      {orderCode ? <Text colorName="grey5" style={styles.order}>{`Pedido nº ${orderCode}`}</Text> : null}
      <View style={styles.row}>
        <ImageCustom imagePartner source={{ uri: imgUrl ?? '' }} resizeMode="contain" style={styles.picture} />
        <View style={styles.texts}>
          {partner ? <Text type="cap1" colorName="grey5">{`Por ${partner}`}</Text> : null}
          <Text numberOfLines={2}>{description}</Text>
        </View>
        <Icon source="chevron-right" size={20} color={OrbyThemeDefault.colorsOrby.greys.grey5} />
      </View>
      {statusCode && statusDescription ? (
        <StatusLine look={getProductDetailStatus(statusCode)} text={statusDescription} style={styles.status} />
      ) : null}
    </Touchable>
    <Separator big={lastItem} style={!lastItem && styles.line} />
  </>
);

/**
 * `texts` takes the width left over by the picture and the chevron, which keeps the chevron at the
 * right edge.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, paddingVertical: 20 },
  order: { marginBottom: 16 },
  row: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: 64, height: 40, borderRadius: 6 },
  texts: { flex: 1, marginHorizontal: 12 },
  status: { marginTop: 12 },
  line: { marginLeft: 16 },
});
