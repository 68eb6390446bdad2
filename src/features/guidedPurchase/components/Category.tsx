/*
 * Draws a category's title and a horizontal row of its offers, filtered and sorted by the settings
 * in the store. The row is scrolled from three sides: to a requested first offer, to the next
 * offer after an activation, and to a kind whose button is pressed. All of them go through
 * `showOffer`, which turns an index in the visible list into an offset. In the other direction
 * `useKinds` turns the offset of a scroll back into the kind to highlight. Activation, products
 * and navigation are dispatched to the store, and cards receive them as callbacks.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { memo, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import type { Action } from 'redux';

import { GuidedPurchaseAnalytics } from '@/analytics/events/GuidedPurchaseAnalytics';
import { useHandScroll } from '@/components/lists/useHandScroll';
import { WholeSaleCategoryTitle } from '@/components/offers/RibbonVectors';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { ZOVGuidedPurchaseFilterValuesEnum } from '@/core/enums/ZOVGuidedPurchaseFilterValuesEnum';
import { ZOVMyDiscountCategoriesEnum as KIND } from '@/core/enums/ZOVMyDiscountCategoriesEnum';
import { getText } from '@/core/getText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { navigateToGuidedPurchase } from '@/features/guidedPurchaseStore/actions';
import type { DiscountCategory } from '@/models/DiscountCategory';
import { type Offer, type OfferId, WHOLESALE_CATEGORY_ID } from '@/models/Offer';
import { prefersReducedMotion } from '@/platform/modal/Motion';
import { sheet } from '@/theme/sheet';

import {
  activateOffer,
  fetchPromotionProducts,
  fetchPromotionProductsFiltered,
  resetPromotionsProductsFilter,
} from '../actions';
import { OFFER_CARD_WIDTH } from '../categoryLayout';
import type { ProductsInfo } from '../categoryPromotions';
import { selectGuidedPurchaseSettings } from '../selectors';
import { getFilteredPromotions } from '../visibleOffers';
import { KindButtons, type PromotionKind } from './KindButtons';
import { type ActivationRecord, ZOVVerticalDiscountCardWrapper } from './ZOVVerticalDiscountCardWrapper';

export interface CategoryProps {
  category: DiscountCategory;
  promotions: readonly Offer[] | undefined;
  /**
   * Tells the two places of use apart: the kind buttons can appear only with it, and the row moves
   * on after an activation only without it.
   */
  isGuidedPurchaseStore: boolean;
  /** Stores a page of an offer's products where the offers are. */
  fetchPromotionProductsResolve?:
    | ((promotionId: OfferId, categoryId: number, productsInfo: ProductsInfo) => Action)
    | undefined;
  /** The offer that the row shows first of all. */
  initialPromotion?: OfferId | null;
  /**
   * Also called when the requested offer isn't in the row, so the caller can drop the request
   * either way.
   */
  onInitialPromotionShown?: () => void;
}

/** A category's offers side by side. */
export const Category = memo(function Category({
  category,
  promotions,
  isGuidedPurchaseStore,
  fetchPromotionProductsResolve,
  initialPromotion,
  onInitialPromotionShown,
}: CategoryProps) {
  const id = category.id!;
  const name = getText(category.name);
  const dispatch = useAppDispatch();
  const selectedFilter = useAppSelector((state) => state.guidedPurchase.selectedFilter);
  const selectedSort = useAppSelector((state) => state.guidedPurchase.selectedSort);
  const hasKinds = useAppSelector((state) => isGuidedPurchaseStore && !state.guidedPurchase.isMyFavoritesDisabled);
  const { offerCard } = useAppSelector(selectGuidedPurchaseSettings);
  const isReadOut = useAppSelector(({ app }) => app.isAccessibilityActive);
  // Every index below counts in this list, not in `promotions`.
  const offers = useMemo(
    () => getFilteredPromotions(promotions, selectedFilter, selectedSort),
    [promotions, selectedFilter, selectedSort],
  );

  const list = useRef<FlashListRef<Offer>>(null);
  const showOffer = useCallback((index: number) => {
    // Works because each slot is exactly `OFFER_CARD_WIDTH` wide. The paddings of row and slot, 8
    // each, then leave the card 16 from the edge, in line with the title.
    list.current?.scrollToOffset({ offset: index * OFFER_CARD_WIDTH, animated: !prefersReducedMotion() });
  }, []);
  useEffect(() => {
    if (initialPromotion === undefined) return;
    // Ids are compared as strings, so 7 and '7' name the same offer.
    const index = offers.findIndex((offer) => String(offer.id) === String(initialPromotion));
    // The row may have just been drawn.
    const timer = setTimeout(() => {
      // Index 0 is where the row starts and -1 means not found; neither needs a scroll.
      if (index > 0) showOffer(index);
      onInitialPromotionShown?.();
    }, 100);
    // If the offers change within the delay, the old timer is dropped and a new one starts with
    // the new index.
    return () => clearTimeout(timer);
  }, [initialPromotion, offers, showOffer, onInitialPromotionShown]);

  // The row stays put in the guided purchase store, under any filter but ALL, and while
  // accessibility is active.
  const movesOn = !isGuidedPurchaseStore && selectedFilter === ZOVGuidedPurchaseFilterValuesEnum.ALL && !isReadOut;
  const activate = useCallback(
    (offer: Offer, record: ActivationRecord, onActivated?: () => void) => {
      // Reports the press itself, before it is known whether the activation succeeds.
      GuidedPurchaseAnalytics.clickActive({
        ...record,
        offerCode: record.offerCode ?? '',
        origin: ZOVAppProductEnum.FIDELITY,
      });
      const onSuccess = () => {
        // `next` is the index after the activated offer: in a row of five, index 2 leads to 3,
        // while index 4 gives 5, which is past the end, so nothing scrolls. The offers are those
        // of the render in which the button was pressed.
        const next = offers.findIndex((one) => one.id === offer.id) + 1;
        if (movesOn && next < offers.length) showOffer(next);
        onActivated?.();
      };
      dispatch(activateOffer({ promotionId: offer.id!, categoryId: id, onSuccess }));
    },
    [dispatch, id, offers, movesOn, showOffer],
  );
  // Kept stable because `renderOffer` depends on it; a new object on each render would make the
  // list draw its cards again.
  const actions = useMemo(
    () => ({
      fetchProducts: (promotionId: OfferId, currentPage?: number) =>
        void dispatch(
          fetchPromotionProducts({
            promotionId,
            currentPage,
            categoryId: id,
            onResolve: fetchPromotionProductsResolve,
          }),
        ),
      fetchProductsFiltered: (
        isEanSearch: boolean,
        filter: string,
        promotionId: OfferId,
        filteredCurrentPage?: number | null,
      ) => void dispatch(fetchPromotionProductsFiltered({ isEanSearch, filter, promotionId, filteredCurrentPage })),
      resetPromotionsProductsFilter: () => void dispatch(resetPromotionsProductsFilter()),
      navigateToEcom: (offer: Offer) => {
        dispatch(navigateToGuidedPurchase(id, offer.id));
        GuidedPurchaseAnalytics.clickBuyOnlineNavigation({
          categoryName: name,
          productName: offer.description ?? '',
          offerCode: offer.id ?? '',
          origin: ZOVAppProductEnum.FIDELITY,
        });
      },
    }),
    [dispatch, id, name, fetchPromotionProductsResolve],
  );

  const kinds = useKinds(offers, showOffer);
  const renderOffer = useCallback(
    ({ item }: { item: Offer }) => (
      <View style={styles.slot}>
        <ZOVVerticalDiscountCardWrapper
          {...actions}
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
    <View style={styles.category}>
      {id === WHOLESALE_CATEGORY_ID ? (
        <View style={styles.title}>
          <WholeSaleCategoryTitle accessibilityLabel="fidelity:guided-purchase:wholesale:name" />
          <ZOVText v4 textKey="fidelity:guided-purchase:wholesale:disclaimer" style={styles.disclaimer} />
        </View>
      ) : (
        <ZOVText
          v4
          semiBold
          numberOfLines={1}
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
          data={offers}
          renderItem={renderOffer}
          keyExtractor={keyOf}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.row}
        />
      </View>
    </View>
  );
});

/**
 * Stands below `Category` but is read only when that renders, after the module has been evaluated.
 */
const keyOf = ({ id }: Offer) => String(id);

/** The offers of one kind stand before those of the other: a button leads to them, and follows the scroll. */
function useKinds(offers: readonly Offer[], showOffer: (index: number) => void) {
  const [chosen, setChosen] = useState<PromotionKind>(KIND.PRODUCT_YOU_BUY);
  const kinds = useMemo(() => new Set(offers.map(({ kind }) => kind)), [offers]);
  // Without offers of the first kind the second is shown as selected, whatever was chosen; this
  // also holds for an empty row.
  const selected = kinds.has(KIND.PRODUCT_YOU_BUY) ? chosen : KIND.PRODUCT_YOU_MAY_LIKE;
  // True from a button press until the customer scrolls by hand. A ref, since changing it need not
  // draw anything.
  const isPressed = useRef(false);

  const hand = useHandScroll(({ nativeEvent }, isByHand) => {
    // The scroll started by a button passes other offers on its way; without this their kind would
    // replace the one just pressed.
    if (isPressed.current && !isByHand) return;
    isPressed.current = false;
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // The last card may never reach the left edge. Were cards 200 wide, five of them plus the
    // padding would make 1016; in a window of 400 the offset ends at 616, which rounds to index 3.
    // The end test, 400 + 616 >= 1000, gives index 4 instead. The 16 is tolerance.
    const isAtEnd = layoutMeasurement.width + contentOffset.x >= contentSize.width - 16;
    const index = isAtEnd ? offers.length - 1 : Math.round(contentOffset.x / OFFER_CARD_WIDTH);
    const first = offers.findIndex(({ kind }) => kind === KIND.PRODUCT_YOU_MAY_LIKE);
    // With the second kind starting at index 3, index 2 selects the first kind and index 3 the
    // second. If `first` is -1, there is no second kind in the row. This relies on the offers
    // being grouped by kind.
    setChosen(first >= 0 && index >= first ? KIND.PRODUCT_YOU_MAY_LIKE : KIND.PRODUCT_YOU_BUY);
  });
  return {
    listProps: hand.props,
    buttons: {
      kinds,
      selected,
      onPress: (kind: PromotionKind) => {
        // Must be set before `showOffer`, whose scroll events are to be ignored.
        isPressed.current = true;
        hand.announceOwnScroll();
        setChosen(kind);
        showOffer(offers.findIndex((offer) => offer.kind === kind));
      },
    },
  };
}

/**
 * The width of `slot` includes its padding and must stay equal to `OFFER_CARD_WIDTH`, because
 * offsets and indexes are computed from that constant.
 */
const styles = sheet({
  category: { paddingTop: 28 },
  title: { marginHorizontal: 16 },
  name: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  disclaimer: { marginTop: 4, fontSize: 12, lineHeight: 16, color: '$mutedFontColor' },
  // No frame may cut the ribbons, which stand out of their cards.
  offers: { height: 388 },
  row: { paddingTop: 16, paddingHorizontal: 8 },
  slot: { width: OFFER_CARD_WIDTH, paddingHorizontal: 8 },
});
