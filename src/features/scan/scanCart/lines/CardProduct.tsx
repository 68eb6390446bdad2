/*
 * Draws a product's line: picture, name, offer and price above, total and counter below. It keeps
 * no state of its own; the caller supplies the quantity and handles the presses, so the numbers
 * change when new props arrive.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import type { ScanAndGoProduct } from '@/core/models/ScanAndGoProduct';
import { LargeCounter } from '@/features/scan/frame/LargeCounter';
import { OfferLabel } from '@/features/scan/frame/OfferLabel';
import { Price } from '@/features/scan/frame/Price';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

interface Props {
  readonly product: ScanAndGoProduct;
  /**
   * Shown in the counter separately from the product. The total comes from `product`, so the
   * caller must keep the two in step.
   */
  readonly amount: number;
  readonly onPlus: () => void;
  readonly onMinus: () => void;
  readonly isWaiting?: boolean;
  /**
   * The explicit `undefined` lets a caller pass on its own optional style.
   */
  readonly style?: StyleProp<ViewStyle> | undefined;
}

/**
 * `useHasLargeText` is a hook called inside the markup, so it must stay outside any condition.
 */
export const CardProduct = ({ product, amount, onPlus, onMinus, isWaiting, style }: Props) => (
  <View style={[styles.line, style]}>
    <View style={[styles.row, useHasLargeText() && styles.column]}>
      <ZOVImage source={{ uri: product.uri ?? '' }} resizeMode="contain" style={styles.picture} />
      <View style={styles.words}>
        <ZOVText v4 numberOfLines={3} textKey={product.description} style={styles.name} />
        <OfferLabel product={product} />
        <Price from={product.unitPrice} to={product.unitPricePromotion} />
      </View>
    </View>
    <View style={[styles.row, styles.foot]}>
      <ZOVText v4 style={styles.total} textKey={`${getText('common:total')}: `} />
      <ZOVText v4 semiBold textKey={Money.reais(product.totalPricePromotion)} style={[styles.total, styles.sum]} />
      <View style={styles.counter}>
        <LargeCounter
          name={product.description ?? undefined}
          quantity={amount}
          onPlus={onPlus}
          onMinus={onMinus}
          isWaiting={isWaiting}
        />
      </View>
    </View>
  </View>
);

/**
 * Order in the style arrays matters: `column` and `foot` come after `row` and override its
 * direction or its gap of 12. As the foot wraps, a long total pushes the counter to the next row,
 * where growing and aligning to the end keep it on the right.
 */
const styles = createStyles({
  line: { paddingTop: 16, paddingBottom: 8 },
  row: { flexDirection: 'row', gap: 12 },
  picture: { width: 100, height: 100 },
  column: { flexDirection: 'column', gap: 4 },
  words: { flex: 1, gap: 4 },
  name: { fontSize: 16, lineHeight: 20, color: '$graphiteV2Colors' },
  foot: { flexWrap: 'wrap', alignItems: 'center', gap: 0, marginTop: 4 },
  total: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors', fontVariant: ['tabular-nums'] },
  sum: { color: '$graphiteV2Colors' },
  counter: { flexGrow: 1, alignItems: 'flex-end', marginRight: -4 },
});
