/*
 * Renders one voucher as a bordered, pressable card. The exchange date is on top, the picture and
 * description are in the middle, and the status is below a dashed line. Unlike the card for items
 * of an order, it has no grouping and draws its status line unconditionally.
 */
import { StyleSheet, View } from 'react-native';

import { getProductDetailStatusNotCart } from '../../components/orderStatus';
import { Icon } from '../../design-system/icons/Icon';
import { ImageCustom } from '../../design-system/ImageCustom';
import { Text } from '../../design-system/Text';
import { OrbyThemeDefault } from '../../design-system/theme';
import { Touchable } from '../../design-system/Touchable';
import { fortmatedDateDDMMAA } from '../../utils/dates';
import { ValuePx } from '../../utils/ValuePx';
import { StatusLine } from './StatusLine';
import { VoucherCardSeparator } from './VoucherCardSeparator';

const { backgrounds, greys } = OrbyThemeDefault.colorsOrby;

interface VoucherCardNotCartProps {
  readonly description: string;
  /**
   * Goes to the status lookup even if null or undefined, so the lookup must have an appearance for
   * a missing code.
   */
  readonly statusCode?: string | null | undefined;
  /** Status text from the back-end. */
  readonly statusDescription?: string | null | undefined;
  readonly imgUrl?: string | null | undefined;
  /**
   * Passed on unchecked, so the date formatter has to accept undefined.
   */
  readonly creationDate?: string | undefined;
  readonly onPress: () => void;
}

/** A prize that was exchanged without the bag. */
export const VoucherCardNotCart = ({
  description,
  statusCode,
  statusDescription,
  imgUrl,
  creationDate,
  onPress,
}: VoucherCardNotCartProps) => (
  <Touchable onPress={onPress} style={styles.card}>
    <View style={styles.row}>
      <Text bold colorName="grey5" style={styles.grows}>
        {`Realizado em ${fortmatedDateDDMMAA(creationDate)}`}
      </Text>
      <Icon source="chevron-right" size={20} color={greys.grey5} />
    </View>
    <View style={[styles.row, styles.prize]}>
      <ImageCustom imagePartner source={{ uri: imgUrl ?? '' }} resizeMode="contain" style={styles.picture} />
      <Text style={styles.grows}>{description}</Text>
    </View>
    <VoucherCardSeparator />
    <StatusLine look={getProductDetailStatusNotCart(statusCode)} text={statusDescription} style={styles.status} />
  </Touchable>
);

/**
 * The card has a minimum height, and `prize` grows to fill what the other rows leave. This keeps
 * the dashed line and the status at the bottom when the description is short. In the rows, `grows`
 * does the same sideways and pushes the chevron to the right edge.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: ValuePx(250),
    marginHorizontal: 16,
    marginTop: 16,
    borderWidth: 2,
    borderColor: greys.grey2,
    borderRadius: 8,
    backgroundColor: backgrounds.lightDefault,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  grows: { flex: 1 },
  prize: { flexGrow: 1, alignItems: 'flex-start' },
  picture: { width: 58, height: 64, borderRadius: 6 },
  status: { padding: 16 },
});
