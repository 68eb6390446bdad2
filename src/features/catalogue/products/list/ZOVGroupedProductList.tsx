/*
 * Renders named groups of products as a SectionList, leaving out what the store can't sell. The
 * products of a group are filtered first and then turned by `toItem` into display fields, so the
 * caller's `renderItem` receives a resolved picture path and both prices. A group with nothing
 * left after the filter disappears together with its header. The caller decides through `isEmpty`
 * whether the placeholder replaces the list; it isn't derived from the filtered groups.
 */
import type { ReactElement, ReactNode } from 'react';
import { SectionList, type StyleProp, View, type ViewStyle } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import type { ProductFields } from '@/core/models/CategoryProduct';
import { createStyles } from '@/theme/createStyles';
import { ImageManagerService } from '@/utils/ImageManagerService';

interface GroupedProduct extends Partial<ProductFields> {
  readonly unitPrice?: number | null;
  /** 0 without a promotion. */
  readonly unitPricePromotion?: number | null;
}

interface Props {
  readonly products: readonly { readonly name: string; readonly products: readonly GroupedProduct[] }[];
  readonly renderItem: (row: { readonly item: ReturnType<typeof toItem>; readonly index: number }) => ReactElement;
  readonly isEmpty?: boolean;
  /** Shown when `isEmpty`. */
  readonly emptyListPlaceholder?: ReactNode;
  readonly contentContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * `||` and not `??`, because a promotion of 0 means none: prices 30 and 0 give `to` 30 and `from`
 * 30, while 20 and 15 give `to` 15 and `from` 20. With `??` the first product would cost 0.
 */
const toItem = (product: GroupedProduct) => ({
  ...product,
  isAvailable: product.validOnStore,
  uri: ImageManagerService.resolvePath(product.thumbPath ?? undefined),
  description: product.name,
  sku: Number(product.sku),
  to: product.unitPricePromotion || product.unitPrice,
  from: product.unitPrice,
});

const Separator = () => (
  <View style={styles.separator}>
    <View style={styles.line} />
  </View>
);

/** Groups of products, without those that the store doesn't sell at the moment. */
export function ZOVGroupedProductList({
  products,
  renderItem,
  isEmpty = false,
  emptyListPlaceholder = null,
  contentContainerStyle,
}: Props) {
  if (isEmpty) return emptyListPlaceholder;
  // Empty groups are dropped after the products are filtered, as a group may lose its last product
  // there.
  const sections = products
    .map((group) => ({
      title: group.name,
      data: group.products.filter(({ valid, validOnStore }) => valid && validOnStore).map(toItem),
    }))
    .filter(({ data }) => data.length > 0);
  return (
    <SectionList
      sections={sections}
      renderItem={renderItem}
      renderSectionHeader={({ section }) => (
        <ZOVText bold accessibilityRole="header" textKey={section.title} style={styles.title} />
      )}
      ItemSeparatorComponent={Separator}
      keyExtractor={(_product, index) => String(index)}
      contentContainerStyle={contentContainerStyle}
    />
  );
}

const styles = createStyles({
  title: { marginVertical: 10, fontFamily: '$secondaryFont' },
  separator: { height: 1, backgroundColor: '$secondaryBackgroundColor' },
  line: { height: 1, marginHorizontal: 12, backgroundColor: '$whiteLineSeparator' },
});
