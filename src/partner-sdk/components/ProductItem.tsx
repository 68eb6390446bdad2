/*
 * Draws one entry of the bag: a card with picture, seller, name and variant, then the quantity and
 * the price in points, then the cash line. Optional texts are left out when they are missing or
 * empty, and a separator follows unless the item is the last.
 */
import { StyleSheet, View } from 'react-native';

import { ImageCustom } from '../design-system/ImageCustom';
import { Separator } from '../design-system/Separator';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { formatToThousand } from '../utils/formatToThousand';
import { CashLine } from './CashLine';

interface ProductItemProps {
  readonly imgUrl?: string | undefined;
  /**
   * Prefixed with "Por"; when it is missing or empty, the prefix goes too.
   */
  readonly seller?: string | undefined;
  /**
   * Cut off after two lines, so that a long name can't stretch the card.
   */
  readonly displayName?: string | undefined;
  /**
   * An empty string is treated like a missing one and adds no blank line.
   */
  readonly variantText?: string | undefined;
  /**
   * A missing quantity is shown as "Quantidade: 0" rather than hidden.
   */
  readonly quantity?: number | undefined;
  /**
   * Formatted with a thousands separator: 9990 becomes "9.990 orby".
   */
  readonly amount?: number | string | undefined;
  /**
   * The item doesn't know its position, so the caller has to set this on the final one; otherwise
   * a separator ends the list.
   */
  readonly lastItem?: boolean | undefined;
  /** Amount in reais in addition to the points. */
  readonly cash?: number | undefined;
}

/** Item of the bag. */
export const ProductItem = ({
  imgUrl,
  seller,
  displayName,
  variantText,
  quantity = 0,
  amount,
  lastItem = false,
  cash,
}: ProductItemProps) => (
  <>
    <View style={styles.item}>
      <View style={styles.card}>
        <ImageCustom imagePartner source={{ uri: imgUrl }} resizeMode="contain" style={styles.picture} />
        <View style={styles.texts}>
          {seller ? <Text type="cap1" colorName="grey5">{`Por ${seller}`}</Text> : null}
          <Text numberOfLines={2} style={styles.name}>
            {displayName}
          </Text>
          {variantText ? (
            <Text type="body2" colorName="grey5">
              {variantText}
            </Text>
          ) : null}
        </View>
      </View>
      <View style={styles.amounts}>
        <Text bold type="body2" colorName="grey5">{`Quantidade: ${quantity}`}</Text>
        <Text type="h3" style={styles.amount}>{`${formatToThousand(amount)} orby`}</Text>
      </View>
      <CashLine cash={cash} />
    </View>
    {!lastItem && <Separator />}
  </>
);

/**
 * The automatic left margin pushes the amount to the right edge, even after it has wrapped to a
 * line of its own.
 */
const styles = StyleSheet.create({
  item: { marginHorizontal: 16, marginBottom: 16 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault,
  },
  picture: { width: 64, height: 40, marginHorizontal: 16, borderRadius: 8 },
  texts: { flex: 1 },
  name: { fontSize: 16, lineHeight: 24 },
  // Large text wraps, so that the amount stays whole.
  amounts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 12, marginTop: 10 },
  amount: { marginLeft: 'auto' },
});
