/*
 * Renders products as a horizontal `FlatList` of cells with equal widths, by default ending in a
 * link to more products. As the width is fixed, `getItemLayout` can compute the position of any
 * card without measuring it. Presses on the link go to `handleSeeMoreButton`.
 */
import { FlatList, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';

import type { ListedProduct } from '../card/cardProduct';
import { ZOVCardProductHorizontal } from '../card/ZOVCardProductHorizontal';

/**
 * Width of a cell including its padding, which leaves 232 - 2 * 8 = 216 for the card.
 * `getItemLayout` relies on this and on the row's padding: the card at index 2 starts at 8 + 232 *
 * 2 = 472. A change to the cell or a gap in the row has to be made there too, or the list would
 * compute wrong positions.
 */
const CARD_ROOM = 232;
const SIDE = 8;
const indicatorInsets = { left: SIDE, right: SIDE };

interface SeeMoreProps {
  readonly handleSeeMoreButton: () => void;
}

export const SeeMoreComponent = ({ handleSeeMoreButton }: SeeMoreProps) => (
  <ZOVTouchable onPress={handleSeeMoreButton} accessibilityLabel="discount-see-more:button" style={styles.seeMore}>
    <ZOVText v4 semiBold accessible={false} textKey="discount-see-more:button" style={styles.seeMoreText} />
  </ZOVTouchable>
);

interface Props extends SeeMoreProps {
  readonly products: readonly ListedProduct[];
  /** Whether the row ends with a link to more products. */
  readonly showListFooter?: boolean;
}

/**
 * Defined outside the component so that the list gets the same function on each render.
 */
const renderCard = ({ item }: { readonly item: ListedProduct }) => (
  <View style={styles.cell}>
    <ZOVCardProductHorizontal product={item} testID={`showcase:product:${item.id}`} />
  </View>
);

/** Horizontal row of products. */
export const ProductShowCase = ({ products, handleSeeMoreButton, showListFooter = true }: Props) => (
  <FlatList
    horizontal
    data={products}
    keyExtractor={({ id }) => String(id)}
    renderItem={renderCard}
    getItemLayout={(_, index) => ({ length: CARD_ROOM, offset: SIDE + CARD_ROOM * index, index })}
    initialNumToRender={3}
    scrollIndicatorInsets={indicatorInsets}
    ListFooterComponent={
      showListFooter ? (
        <View style={styles.end}>
          <SeeMoreComponent handleSeeMoreButton={handleSeeMoreButton} />
        </View>
      ) : undefined
    }
    contentContainerStyle={styles.row}
  />
);

const styles = createStyles({
  row: { paddingHorizontal: SIDE, paddingVertical: 8 },
  cell: { width: CARD_ROOM, paddingHorizontal: SIDE },
  end: { width: 236, flexGrow: 1, marginLeft: SIDE, alignItems: 'center', justifyContent: 'center' },
  seeMore: { minHeight: 44, paddingHorizontal: 16, justifyContent: 'center' },
  seeMoreText: { fontSize: 18, lineHeight: 24, color: '$cozivoPrimaryColor' },
});
