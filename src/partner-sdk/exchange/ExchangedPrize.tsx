/*
 * Card on the success page that shows when a prize was exchanged, its picture, seller and name,
 * and the status of the exchange. The SKU supplies the seller and name, the outcome supplies the
 * date and status, and the picture's path is completed with the configured base address. The whole
 * card is one touch target that calls `onPress`.
 */
import { StyleSheet, View } from 'react-native';

import { getProductDetailStatus } from '../components/orderStatus';
import { Icon } from '../design-system/icons/Icon';
import { ImageCustom } from '../design-system/ImageCustom';
import { Tag } from '../design-system/Tag';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { Touchable } from '../design-system/Touchable';
import { useApiConfig } from '../providers/ApiConfigProvider';
import type { Sku } from '../providers/prizeRecord';
import { fortmatedDateDDMMAA } from '../utils/dates';
import { StatusLine } from '../vouchers/list/StatusLine';
import { VoucherCardSeparator } from '../vouchers/list/VoucherCardSeparator';
import type { Outcome } from './outcome';

const { greys } = OrbyThemeDefault.colorsOrby;

interface ExchangedPrizeProps {
  readonly sku: Sku;
  /** Relative to the configuration's `productsUrl`. */
  readonly picture: string | undefined;
  /**
   * The status line appears only if `voucherCustomStatus` has a text. Its look is derived
   * separately, from `voucherStatusCode`, so text and look depend on two fields of the same
   * outcome.
   */
  readonly exchange: Outcome;
  readonly onPress: () => void;
}

/** The exchanged prize with the status of its exchange. */
export function ExchangedPrize({ sku, picture, exchange, onPress }: ExchangedPrizeProps) {
  // Prefixed to the picture's path only if there is one. Without that check, a missing path would
  // be joined as the text "undefined" and requested as an address.
  const { productsUrl } = useApiConfig().config;
  return (
    <Touchable onPress={onPress} style={styles.card}>
      <View style={styles.row}>
        <Text bold type="body2" colorName="grey5" style={styles.text}>
          {`Realizado em ${fortmatedDateDDMMAA(exchange.creationDate)}`}
        </Text>
        <Icon source="chevron-right" size={18} color={greys.grey5} />
      </View>
      <View style={styles.row}>
        <ImageCustom
          imagePartner
          source={{ uri: picture && productsUrl + picture }}
          resizeMode="contain"
          style={styles.picture}
        />
        <View style={styles.texts}>
          <Tag small text={sku.seller} style={styles.partner} />
          <Text numberOfLines={2}>{sku.displayName}</Text>
        </View>
      </View>
      <VoucherCardSeparator />
      {exchange.voucherCustomStatus ? (
        <StatusLine look={getProductDetailStatus(exchange.voucherStatusCode)} text={exchange.voucherCustomStatus} />
      ) : null}
    </Touchable>
  );
}

/**
 * `text` and `texts` take the remaining width of their rows, which keeps the chevron at the right
 * edge and lets long names wrap beside the picture.
 */
const styles = StyleSheet.create({
  card: { gap: 16, marginHorizontal: 16, padding: 16, borderWidth: 2, borderRadius: 8, borderColor: greys.grey2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 58, height: 64, borderRadius: 4 },
  texts: { flex: 1, gap: 8 },
  partner: { width: 'auto', alignSelf: 'flex-start' },
  text: { flex: 1 },
});
