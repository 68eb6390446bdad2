/*
 * Shows the offers of one category as a title above a horizontal row of cards. The filter and the
 * order come from the store, and the cards are drawn from the resulting list. Presses on a card go
 * through `activate`, which may afterwards scroll to the next card. The row is also scrolled to an
 * initial offer, back to the start after a change of filter or order, and through the callback
 * given to useKinds. Targets are computed from an index in the filtered list, so an index is valid
 * only for the list it was taken from.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { memo, useCallback, useDeferredValue, useEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';

import { sortRowsInDom } from '@/components/lists/sortRowsInDom';
import { WholeSaleCategoryTitle } from '@/components/offers/RibbonVectors';
import { ZOVText } from '@/components/text/ZOVText';
import { selectIsScreenReaderActive } from '@/core/app/selectors';
import { ZOVGuidedPurchaseFilterValuesEnum } from '@/core/enums/ZOVGuidedPurchaseFilterValuesEnum';
import { getText } from '@/core/getText';
import type { KnownCategory } from '@/core/models/DiscountCategory';
import { type Offer, type OfferId, WHOLESALE_CATEGORY_ID } from '@/core/models/Offer';
import { useAppSelector } from '@/core/state';
import { isUsingKeyboard } from '@/platform/focus/keepFocus';
import { prefersReducedMotion } from '@/platform/modal/Motion';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';

import { DISCOUNT_CARD } from '../card/offerCardSize';
import { type ActivationRecord, ZOVVerticalDiscountCardWrapper } from '../card/ZOVVerticalDiscountCardWrapper';
import { selectGuidedPurchaseSettings } from '../selectors';
import { OFFER_CARD_WIDTH } from './categoryLayout';
import { KindButtons } from './KindButtons';
import { useKinds } from './useKinds';
import { type ProductsResolve, useOfferActions } from './useOfferActions';
import { getFilteredPromotions } from './visibleOffers';

/** How long the activated card stays in view before the row scrolls on. */
const ACTIVATED_MS = 700;
/** How far beyond the screen's edge cards are rendered, in points. */
const DRAW_DISTANCE = 250;

export interface CategoryProps {
  category: KnownCategory;
  promotions: readonly Offer[] | undefined;
  isGuidedPurchaseStore: boolean;
  fetchPromotionProductsResolve?: ProductsResolve | undefined;
  /** Id of the offer to scroll to after mounting. */
  initialPromotion?: OfferId | null;
  onInitialPromotionShown?: () => void;
}

/** Horizontal list with the offers of a category. */
export const Category = memo(function Category({
  category,
  promotions,
  isGuidedPurchaseStore,
  fetchPromotionProductsResolve,
  initialPromotion,
  onInitialPromotionShown,
}: CategoryProps) {
  const id = category.id;
  const name = getText(category.name);
  // Each selector reads a single value, so that other changes in the guided purchase state don't
  // redraw the whole row.
  const selectedFilter = useAppSelector((state) => state.guidedPurchase.selectedFilter);
  const selectedSort = useAppSelector((state) => state.guidedPurchase.selectedSort);
  const hasKinds = useAppSelector((state) => isGuidedPurchaseStore && !state.guidedPurchase.isMyFavoritesDisabled);
  const { offerCard } = useAppSelector(selectGuidedPurchaseSettings);
  const isReadOut = useAppSelector(selectIsScreenReaderActive);
  const offers = useMemo(
    () => getFilteredPromotions(promotions, selectedFilter, selectedSort),
    [promotions, selectedFilter, selectedSort],
  );

  // Renders the cards beyond the screen's edge after the first frame, so that the offers show sooner.
  const drawDistance = useDeferredValue(DRAW_DISTANCE, 0);

  const list = useRef<FlashListRef<Offer>>(null);
  const showOffer = useCallback((index: number) => {
    // Relies on slots of exactly this width. The card at index 2 is two widths along; after
    // scrolling, the row's and the slot's paddings of 8 leave it 16 from the edge, in line with
    // the title.
    list.current?.scrollToOffset({ offset: index * OFFER_CARD_WIDTH, animated: !prefersReducedMotion() });
  }, []);
  // The list can't scroll before its first render.
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    // Undefined means that there is nothing to scroll to. While a value is set, new offers restart
    // the timer, so a list that changes within the 100 ms is searched again.
    if (initialPromotion === undefined || !isDrawn) return;
    // Compared as strings, so that 12 and '12' match. An offer that isn't found gives -1: the row
    // stays where it is, but the callback is still called.
    const index = offers.findIndex((offer) => String(offer.id) === String(initialPromotion));
    const timer = setTimeout(() => {
      if (index > 0) showOffer(index);
      onInitialPromotionShown?.();
    }, 100);
    return () => clearTimeout(timer);
  }, [initialPromotion, isDrawn, offers, showOffer, onInitialPromotionShown]);

  // Shows the first offers after a change of filter or order.
  useEffect(() => {
    // Also runs on mounting, where it changes nothing. The scroll to an initial offer comes later
    // because of its delay and so isn't undone by it.
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [selectedFilter, selectedSort]);

  // The row moves on by itself only outside guided purchase stores, without a filter and without a
  // screen reader.
  const canMoveOn = !isGuidedPurchaseStore && selectedFilter === ZOVGuidedPurchaseFilterValuesEnum.ALL && !isReadOut;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops a waiting scroll when the category is removed.
  useEffect(() => () => clearTimeout(timer.current), []);
  const moveOnTo = useCallback(
    (index: number) => {
      const place = () => list.current?.getAbsoluteLastScrollOffset();
      // Taken when the activation has succeeded, not when the button was pressed, so scrolling
      // while the request runs doesn't prevent the move.
      const before = place();
      // Another activation within the delay replaces the waiting scroll, so the row moves once, to
      // the card after the latest one.
      clearTimeout(timer.current);
      timer.current = setTimeout(() => {
        // Skips this if the customer has scrolled meanwhile.
        if (place() === before) showOffer(index);
      }, ACTIVATED_MS);
    },
    [showOffer],
  );
  const actions = useOfferActions(id, name, fetchPromotionProductsResolve);
  const activate = useCallback(
    (offer: Offer, record: ActivationRecord, onActivated?: () => void) =>
      actions.activate(offer, record, () => {
        // In a row of 5 the offer at index 1 leads to 2. The last one gives 5, which is out of
        // range, so the row stays.
        const next = offers.findIndex((one) => one.id === offer.id) + 1;
        if (canMoveOn && !isUsingKeyboard() && next < offers.length) moveOnTo(next);
        // Called whether or not the row moves, because a purchase adds its product to the cart in
        // this callback.
        onActivated?.();
      }),
    [actions, offers, canMoveOn, moveOnTo],
  );

  const kinds = useKinds(offers, showOffer, () => sortRowsInDom(list.current?.getScrollableNode()));
  // Kept stable so that the list doesn't draw all its cards again on each render. It changes with
  // `activate`, and therefore with the offers.
  const renderOffer = useCallback(
    ({ item }: { item: Offer }) => (
      <View style={styles.slot}>
        <ZOVVerticalDiscountCardWrapper
          {...actions.card}
          data={item}
          categoryName={name}
          isGuidedPurchaseStore={isGuidedPurchaseStore}
          offerCardCustomizations={offerCard}
          handleButtonAction={activate}
        />
      </View>
    ),
    [actions, name, isGuidedPurchaseStore, offerCard, activate],
  );

  return (
    <View style={[styles.category, hasKinds && styles.withKinds]}>
      {id === WHOLESALE_CATEGORY_ID ? (
        <View style={styles.title}>
          <WholeSaleCategoryTitle accessibilityLabel="fidelity:guided-purchase:wholesale:name" />
          <ZOVText
            v4
            // Two lines fit at this maximum size.
            maxFontSizeMultiplier={maxFontScale.label}
            textKey="fidelity:guided-purchase:wholesale:disclaimer"
            style={styles.disclaimer}
          />
        </View>
      ) : (
        <ZOVText
          v4
          semiBold
          numberOfLines={1}
          maxFontSizeMultiplier={maxFontScale.word}
          accessibilityRole="header"
          textKey={name}
          style={[styles.title, styles.name]}
        />
      )}
      {hasKinds && <KindButtons {...kinds.buttons} />}
      <View style={styles.offers}>
        <FlashList
          {...kinds.listProps}
          ref={list}
          horizontal
          drawDistance={drawDistance}
          data={offers}
          renderItem={renderOffer}
          keyExtractor={keyOf}
          maintainVisibleContentPosition={noAnchor}
          onLoad={() => setDrawn(true)}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.row}
        />
      </View>
    </View>
  );
});

/**
 * Keeps the list from holding the visible card in place when the data changes, which would work
 * against the scroll to the start. Defined outside the component to remain the same object.
 */
const noAnchor = { disabled: true };

/** Recommended products without an offer have no offer id. */
const keyOf = ({ id, ecom }: Offer) => String(id ?? ecom?.id);

/**
 * The width of a slot and the step in showOffer are the same constant and have to change together.
 * At normal text size the row is 364 + 24 = 388 high, with 16 above the cards for the ribbons and
 * 8 below.
 */
const styles = createStyles({
  category: { paddingTop: 28 },
  withKinds: { paddingTop: 16 },
  title: { marginHorizontal: 16 },
  name: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  disclaimer: { marginTop: 4, fontSize: 12, lineHeight: 16, color: '$mutedFontColor' },
  // Tall enough for the ribbons, which stick out of their cards and would be clipped.
  offers: { height: DISCOUNT_CARD.height + 24 },
  row: { paddingTop: 16, paddingHorizontal: 8 },
  slot: { width: OFFER_CARD_WIDTH, paddingHorizontal: 8 },
});
