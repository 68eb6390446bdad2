/*
 * Renders the offers of the shop's home as a horizontal strip, with placeholders while they may
 * still arrive and nothing once it is clear that there are none. In the variant with one offer per
 * category, reaching the end requests further categories until the showcase is full. The new
 * offers come back through the slice and the parent's `items`, which lengthens the strip and
 * permits the next request.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useCallback, useRef } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { sortRowsInDom } from '@/components/lists/sortRowsInDom';
import { ZOVContentLoader } from '@/components/loading/ZOVContentLoader';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { pushToGuidedPurchaseStore } from '@/core/navigation/ecomStack';
import { useAppDispatch } from '@/core/state';
import { fetchNextCategoriesPromotions } from '@/features/promotions/personalOffers/actions';
import { DISCOUNT_CARD } from '@/features/promotions/personalOffers/card/offerCardSize';
import { useScrollEnd } from '@/platform/scroll/useScrollEnd';
import { createStyles } from '@/theme/createStyles';

import { SHOWCASE_SIZE, type SummaryItem } from '../summary';
import { PromotionCard } from './PromotionCard';
import { withMyFavoritesFeatureToggle } from './withMyFavoritesFeatureToggle';

/**
 * Upper limit for one request, so that a scroll to the end doesn't load every category.
 */
const CATEGORIES_AT_ONCE = 3;

interface SummaryPromotionsProps {
  readonly items: readonly SummaryItem[];
  /** Whether more offers may still arrive. */
  readonly isWaiting: boolean;
}

/** Horizontal list of offers that ends with a link to all of them. Hidden when empty. */
export const SummaryPromotions = withMyFavoritesFeatureToggle<SummaryPromotionsProps>(function Strip({
  items,
  isWaiting,
  areFavoritesOff,
  offers,
  offersActions,
}) {
  const dispatch = useAppDispatch();
  const list = useRef<FlashListRef<SummaryItem>>(null);
  // The list is read only when the callback runs, because the ref is still null during the first
  // render.
  const rest = useScrollEnd(() => sortRowsInDom(list.current?.getScrollableNode()));
  // Stable as long as the action set is, so that the list needn't render its visible cards again.
  const renderItem = useCallback(
    ({ item }: { item: SummaryItem }) => <PromotionCard {...item} offersActions={offersActions} />,
    [offersActions],
  );

  const { categoriesPromotions, storeId } = offers;
  // A short strip reaches its end at every scroll: request further categories only once for each number of cards.
  const askedAt = useRef('');
  const loadMore = () => {
    // With two cards missing, two categories are requested, not three. At 0 or below the showcase
    // is full.
    const missing = SHOWCASE_SIZE - items.length;
    // Contains the store too, so that a new store with the same number of cards may ask again.
    const state = `${storeId} ${items.length}`;
    // The recommended products aren't loaded by category, so only the other variant continues
    // here.
    if (!areFavoritesOff || !storeId || missing <= 0 || askedAt.current === state) return;
    // Noted before the dispatch, so that another end event with the same number of cards is
    // ignored. If the request adds no card, the strip doesn't ask again by itself.
    askedAt.current = state;
    dispatch(
      fetchNextCategoriesPromotions({
        quantityCategoriesFetch: Math.min(CATEGORIES_AT_ONCE, missing),
        minimumCategoriesFetch: 1,
        fetchCategoryAction: offersActions.fetchCategoryPromotions,
        categoriesPromotions,
        storeId,
      }),
    );
  };

  // Must stay below the hooks, which have to run in every render, with or without items.
  if (items.length === 0) {
    return isWaiting ? (
      <View style={styles.bones}>
        <ZOVContentLoader isDarkFirst style={styles.bone} />
        <ZOVContentLoader isDarkFirst style={styles.bone} />
      </View>
    ) : null;
  }
  return (
    <View style={styles.strip}>
      <FlashList
        {...rest}
        ref={list}
        horizontal
        data={items}
        renderItem={renderItem}
        keyExtractor={keyOf}
        showsHorizontalScrollIndicator={false}
        onEndReached={loadMore}
        onEndReachedThreshold={0.5}
        ListFooterComponent={SeeMore}
        contentContainerStyle={styles.row}
      />
    </View>
  );
});

/**
 * An offer can be paired with different shop products, so the product's id is part of the key. It
 * reads "undefined" when there is none; category and offer still tell the cards apart.
 */
const keyOf = ({ categoryId, offer }: SummaryItem) => `${categoryId} ${offer.id} ${offer.ecom?.id}`;

/**
 * Defined outside the strip, so that the list gets the same component each time and keeps the
 * footer mounted.
 */
const SeeMore = () => (
  <ZOVTouchable
    onPress={() => pushToGuidedPurchaseStore()}
    accessibilityLabel="common:see-more"
    accessibilityRole="link"
    style={styles.more}
  >
    <View style={styles.disc}>
      <ZOVIcon name="chevron-right" size={20} style={styles.chevron} />
    </View>
    <ZOVText v4 semiBold textKey="common:see-more" style={styles.moreText} />
  </ZOVTouchable>
);

/**
 * The placeholders take the strip's height and spacing, so nothing jumps when the cards arrive:
 * both start 16 from the edge (4 of the row and 12 of the card's slot) and are 24 apart.
 */
const styles = createStyles({
  // Tall enough for the ribbons, which stick out of their cards and would be clipped.
  strip: { height: DISCOUNT_CARD.height + 24, marginTop: 8 },
  row: { paddingTop: 8, paddingHorizontal: 4 },
  bones: {
    height: DISCOUNT_CARD.height + 24,
    flexDirection: 'row',
    gap: 24,
    marginTop: 8,
    paddingTop: 8,
    paddingLeft: 16,
    overflow: 'hidden',
  },
  bone: { ...DISCOUNT_CARD, borderRadius: '$defaultBorderRadiusV2Borders' },
  more: { width: 120, height: DISCOUNT_CARD.height, alignItems: 'center', justifyContent: 'center', gap: 8 },
  disc: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: '$secondaryBackgroundColor',
  },
  chevron: { color: '$primaryColorV2Colors' },
  moreText: { fontSize: 14, lineHeight: 20, color: '$primaryColorV2Colors' },
});
