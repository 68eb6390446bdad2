/*
 * Shows products either as a flat list or as titled sections, both drawn by `ZOVBackToTopList`.
 * `groupItems` picks the variant and with it the shape of `data`. Both variants build a
 * `ProductRow` for a product and hand it to `customRenderItem`, or to the default card when there
 * is none. Remaining props go straight to the list, but the ones set here come after the spread
 * and win. Card styles depend on the direction of the list and the window width.
 */
import type { FlashListProps } from '@shopify/flash-list';
import { type ReactElement, useCallback, useMemo } from 'react';
import { type SectionListProps, useWindowDimensions, View } from 'react-native';

import { ZOVBackToTopList, type ZOVBackToTopListProps } from '@/components/lists/ZOVBackToTopList';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVBackToTopListType } from '@/core/enums/ZOVBackToTopListType';
import { createStyles } from '@/theme/createStyles';

import type { ListedProduct } from '../card/cardProduct';
import type { ProductCardStyles } from '../card/Product';
import { ZOVCardProduct } from '../card/ZOVCardProduct';
import { ZOVProductListEmpty } from './ZOVProductListEmpty';

export interface ProductListStyles extends ProductCardStyles {
  /**
   * `NonNullable` is needed because `styleProps` is optional there, and a type that may be
   * undefined can't be indexed.
   */
  readonly goTopButton?: NonNullable<ZOVBackToTopListProps<unknown>['styleProps']>['goTopButton'];
}

interface ProductGroup {
  readonly title: string;
  readonly data: readonly ListedProduct[];
}

/**
 * What a custom renderer gets for a product. In groups `index` starts again at 0 in each section,
 * so it isn't unique across the whole list.
 */
export interface ProductRow {
  readonly item: ListedProduct;
  readonly index: number;
  readonly isSuggestion: boolean;
  readonly showDeleted: boolean;
  /** Includes the margins of a card in this list. */
  readonly styleProps: ProductListStyles;
}

interface Common {
  readonly isSuggestion?: boolean;
  /** Covers the cards of products that were removed from the cart. */
  readonly showDeleted?: boolean;
  readonly styleProps?: ProductListStyles;
  readonly onScroll?: ZOVBackToTopListProps<unknown>['onScroll'];
  /** Renders a row instead of the default card. */
  readonly customRenderItem?: ((row: ProductRow) => ReactElement) | undefined;
}
/**
 * Names taken out of the library's props, so that the types below can declare them anew or callers
 * can't pass them at all. `keyExtractor`, for example, is set by both variants, while `onScroll`
 * comes back through `Common`.
 */
type OwnPropName =
  | keyof Common
  | 'data'
  | 'renderItem'
  | 'keyExtractor'
  | 'contentContainerStyle'
  | 'ListEmptyComponent'
  | 'onMomentumScrollEnd';

interface FlatProps extends Common, Omit<FlashListProps<ListedProduct>, OwnPropName> {
  /**
   * Optional, so a flat list needs no flag. Together with the required `true` of the grouped props
   * it lets TypeScript tell the two shapes of `data` apart.
   */
  readonly groupItems?: false;
  readonly data: readonly ListedProduct[];
  readonly loading?: boolean;
}

interface GroupedProps extends Common, Omit<SectionListProps<ListedProduct, ProductGroup>, OwnPropName | 'sections'> {
  readonly groupItems: true;
  readonly data: readonly ProductGroup[];
}

/**
 * Share of the window that a card takes in a horizontal list. At a width of 400 the card is 360
 * wide, and its side margins of 5 leave 30 for the next one.
 */
const CARD_WIDTH = 0.9;
/**
 * One shared object as the default: a literal `{}` in the parameters would be new on each render
 * and defeat the memo in `useCardStyles`.
 */
const noStyles: ProductListStyles = {};

/** Returns the card's styles; in a horizontal list they leave the next card partly visible. */
function useCardStyles(styleProps: ProductListStyles, isHorizontal: boolean): ProductListStyles {
  // The hook renders again when the window changes, for instance on rotation, so the card width
  // follows. `product` is written after the spread and replaces a `product` style from the caller.
  const { width } = useWindowDimensions();
  return useMemo(
    () => ({ ...styleProps, product: isHorizontal ? [styles.beside, { width: CARD_WIDTH * width }] : styles.below }),
    [styleProps, isHorizontal, width],
  );
}

/**
 * `card` holds what is left of the row: `isSuggestion`, `showDeleted` and `styleProps`. The test
 * ID uses the position, so in groups it repeats from section to section.
 */
const renderCard = ({ item, index, ...card }: ProductRow) => (
  <ZOVCardProduct {...card} product={item} isSponsored={!!item.isSponsored} testID={`checkout:product-list:${index}`} />
);

/** Disables scroll anchoring: a newly sorted list starts at its top instead of following the product that was first. */
const noAnchor = { disabled: true };

/**
 * A product without an id is keyed by its position. An id of 0 is kept, since `??` replaces just
 * null and undefined.
 */
const idOf = ({ id }: ListedProduct, index: number) => String(id ?? index);

function FlatList({
  data,
  loading = false,
  isSuggestion = false,
  showDeleted = false,
  styleProps = noStyles,
  customRenderItem = renderCard,
  ...list
}: FlatProps) {
  const cardStyles = useCardStyles(styleProps, !!list.horizontal);
  // Keeps its identity until one of the listed values changes, so a render of the parent alone
  // doesn't hand the list a new row renderer.
  const renderItem = useCallback(
    ({ item, index }: { readonly item: ListedProduct; readonly index: number }) =>
      customRenderItem({ item, index, isSuggestion, showDeleted, styleProps: cardStyles }),
    [customRenderItem, cardStyles, isSuggestion, showDeleted],
  );
  // While loading, an empty list shows nothing instead of claiming that there are no products. The
  // list gets the caller's `styleProps`, with its `goTopButton`; the cards get `cardStyles`.
  return (
    <ZOVBackToTopList
      {...list}
      listType={ZOVBackToTopListType.FLAT_LIST}
      data={data}
      renderItem={renderItem}
      keyExtractor={idOf}
      maintainVisibleContentPosition={noAnchor}
      contentContainerStyle={styles.content}
      ListEmptyComponent={loading ? null : <ZOVProductListEmpty styleProps={styles.empty} />}
      styleProps={styleProps}
    />
  );
}

function GroupedList({
  data,
  isSuggestion = false,
  showDeleted = false,
  styleProps = noStyles,
  customRenderItem = renderCard,
  ...list
}: GroupedProps) {
  const cardStyles = useCardStyles(styleProps, !!list.horizontal);
  // Unlike the flat variant, this one passes no `ListEmptyComponent`, so empty groups don't bring
  // up the empty state with its link back. The titles scroll away with their products.
  return (
    <ZOVBackToTopList
      {...list}
      listType={ZOVBackToTopListType.SECTION_LIST}
      sections={data}
      renderSectionHeader={({ section }) => (
        <ZOVText v4 bold accessibilityRole="header" textKey={section.title} style={styles.title} />
      )}
      renderItem={({ item, index }) =>
        customRenderItem({ item, index, isSuggestion, showDeleted, styleProps: cardStyles })
      }
      keyExtractor={idOf}
      stickySectionHeadersEnabled={false}
      contentContainerStyle={styles.content}
      styleProps={styleProps}
    />
  );
}

export type ZOVProductListProps = FlatProps | GroupedProps;

/** Products of a shop's screen, as one list or in titled groups. */
export const ZOVProductList = (props: ZOVProductListProps) => (
  <View style={styles.fill}>{props.groupItems ? <GroupedList {...props} /> : <FlatList {...props} />}</View>
);

const styles = createStyles({
  fill: { flex: 1 },
  content: { paddingTop: 15 },
  beside: { marginHorizontal: 5, marginTop: 5, marginBottom: 15 },
  below: { marginHorizontal: '$paddingSpace', marginTop: 5, marginBottom: 15 },
  empty: { marginHorizontal: 16 },
  title: { marginHorizontal: '$paddingSpace', fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
});
