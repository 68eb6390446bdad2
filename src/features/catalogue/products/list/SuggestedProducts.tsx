/*
 * Shows suggested products as a horizontal row that snaps from card to card, or two placeholders
 * of the same width while there are none. Card width and snap distance both derive from the
 * window's width, so they follow when it changes, such as on rotation.
 */
import { FlatList, useWindowDimensions, View } from 'react-native';

import { Bone, Skeleton } from '@/components/layout/Skeleton';
import { createStyles } from '@/theme/createStyles';

import type { ListedProduct } from '../card/cardProduct';
import type { ProductCardStyles } from '../card/Product';
import { ZOVCardProduct } from '../card/ZOVCardProduct';

interface Props {
  /** Empty while the products load. */
  readonly products: readonly ListedProduct[];
  /**
   * Called for scroll events of the row, so possibly many times during one swipe.
   */
  readonly onSuggestedProductsScroll?: (() => void) | undefined;
}

/** Share of the window's width that leaves the next card partly visible. */
const PAGE = 0.85;
const GAP = 16;
const CARD_HEIGHT = 164;

/** Horizontal row of product cards. */
export function SuggestedProducts({ products, onSuggestedProductsScroll }: Props) {
  // Distance from the start of one card to the next. In a window 400 wide it is 340: a card of 340
  // - 16 = 324 plus the gap of 16. Snapping at this interval stays aligned only while the row's
  // gap equals `GAP`.
  const page = useWindowDimensions().width * PAGE;
  // An empty list counts as loading, so a caller with nothing to suggest should not render this
  // component.
  if (products.length === 0) {
    return (
      <Skeleton style={[styles.row, styles.loading]}>
        <Bone width={page - GAP} height={CARD_HEIGHT} />
        <Bone width={page - GAP} height={CARD_HEIGHT} />
      </Skeleton>
    );
  }
  return (
    <FlatList
      horizontal
      data={products}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item, index }) => (
        <View style={{ width: page - GAP }}>
          <ZOVCardProduct isSuggestion product={item} styleProps={cardStyles} testID={`search:suggestion:${index}`} />
        </View>
      )}
      snapToInterval={page}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      onScroll={onSuggestedProductsScroll}
      contentContainerStyle={styles.row}
    />
  );
}

const styles = createStyles({
  row: { gap: GAP, paddingHorizontal: 16, paddingVertical: 16 },
  loading: { flexDirection: 'row', overflow: 'hidden' },
});

/** Stretches all cards to the height of the tallest. */
const cardStyles: ProductCardStyles = { product: { flexGrow: 1, minHeight: CARD_HEIGHT } };
