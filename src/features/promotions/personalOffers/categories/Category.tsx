import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { memo, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';

import { sortRowsInDom } from '@/components/lists/sortRowsInDom';
import { WholeSaleCategoryTitle } from '@/components/offers/RibbonVectors';
import { ZOVText } from '@/components/text/ZOVText';
import { selectIsScreenReaderActive } from '@/core/app/selectors';
import { ZOVGuidedPurchaseFilterValuesEnum } from '@/core/enums/ZOVGuidedPurchaseFilterValuesEnum';
import { ZOVMyDiscountCategoriesEnum as KIND } from '@/core/enums/ZOVMyDiscountCategoriesEnum';
import { getText } from '@/core/getText';
import { useAppSelector } from '@/core/state';
import type { KnownCategory } from '@/models/DiscountCategory';
import { type Offer, type OfferId, WHOLESALE_CATEGORY_ID } from '@/models/Offer';
import { isUsingKeyboard } from '@/platform/focus/keepFocus';
import { prefersReducedMotion } from '@/platform/modal/Motion';
import { useUserScroll } from '@/platform/scroll/useUserScroll';
import { sheet } from '@/theme/sheet';

import { type ActivationRecord, ZOVVerticalDiscountCardWrapper } from '../card/ZOVVerticalDiscountCardWrapper';
import { selectGuidedPurchaseSettings } from '../selectors';
import { OFFER_CARD_WIDTH } from './categoryLayout';
import { KindButtons, type PromotionKind } from './KindButtons';
import { type ProductsResolve, useOfferActions } from './useOfferActions';
import { getFilteredPromotions } from './visibleOffers';

/** So long the card shows that its offer is active, before the row moves on. */
const ACTIVATED_MS = 700;

export interface CategoryProps {
  category: KnownCategory;
  promotions: readonly Offer[] | undefined;
  isGuidedPurchaseStore: boolean;
  fetchPromotionProductsResolve?: ProductsResolve | undefined;
  /** The offer that the row shows first of all. */
  initialPromotion?: OfferId | null;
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
  const id = category.id;
  const name = getText(category.name);
  const selectedFilter = useAppSelector((state) => state.guidedPurchase.selectedFilter);
  const selectedSort = useAppSelector((state) => state.guidedPurchase.selectedSort);
  const hasKinds = useAppSelector((state) => isGuidedPurchaseStore && !state.guidedPurchase.isMyFavoritesDisabled);
  const { offerCard } = useAppSelector(selectGuidedPurchaseSettings);
  const isReadOut = useAppSelector(selectIsScreenReaderActive);
  const offers = useMemo(
    () => getFilteredPromotions(promotions, selectedFilter, selectedSort),
    [promotions, selectedFilter, selectedSort],
  );

  const list = useRef<FlashListRef<Offer>>(null);
  const showOffer = useCallback((index: number) => {
    list.current?.scrollToOffset({ offset: index * OFFER_CARD_WIDTH, animated: !prefersReducedMotion() });
  }, []);
  // Before that the row can't be scrolled.
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    if (initialPromotion === undefined || !isDrawn) return;
    const index = offers.findIndex((offer) => String(offer.id) === String(initialPromotion));
    const timer = setTimeout(() => {
      if (index > 0) showOffer(index);
      onInitialPromotionShown?.();
    }, 100);
    return () => clearTimeout(timer);
  }, [initialPromotion, isDrawn, offers, showOffer, onInitialPromotionShown]);

  // Another choice begins at its first offer, not at the one that was in sight.
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [selectedFilter, selectedSort]);

  const canMoveOn = !isGuidedPurchaseStore && selectedFilter === ZOVGuidedPurchaseFilterValuesEnum.ALL && !isReadOut;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const moveOnTo = useCallback(
    (index: number) => {
      const place = () => list.current?.getAbsoluteLastScrollOffset();
      const before = place();
      clearTimeout(timer.current);
      timer.current = setTimeout(() => {
        // The customer may have scrolled the row meanwhile: leave it there.
        if (place() === before) showOffer(index);
      }, ACTIVATED_MS);
    },
    [showOffer],
  );
  const actions = useOfferActions(id, name, fetchPromotionProductsResolve);
  const activate = useCallback(
    (offer: Offer, record: ActivationRecord, onActivated?: () => void) =>
      actions.activate(offer, record, () => {
        const next = offers.findIndex((one) => one.id === offer.id) + 1;
        if (canMoveOn && !isUsingKeyboard() && next < offers.length) moveOnTo(next);
        onActivated?.();
      }),
    [actions, offers, canMoveOn, moveOnTo],
  );

  const kinds = useKinds(offers, showOffer, () => sortRowsInDom(list.current?.getScrollableNode()));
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
          maintainVisibleContentPosition={noAnchor}
          onLoad={() => setDrawn(true)}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.row}
        />
      </View>
    </View>
  );
});

const noAnchor = { disabled: true };

/** Ordinary products among the offers have no id of an offer. */
const keyOf = ({ id, ecom }: Offer) => String(id ?? ecom?.id);
const kindOf = ({ mainProduct }: Offer) => mainProduct?.kind;

/** The offers of one kind stand before those of the other: a button leads to them, and follows the scroll. */
function useKinds(offers: readonly Offer[], showOffer: (index: number) => void, onRest: () => void) {
  const [chosen, setChosen] = useState<PromotionKind>(KIND.PRODUCT_YOU_BUY);
  const kinds = useMemo(() => new Set(offers.map(kindOf)), [offers]);
  const selected = kinds.has(KIND.PRODUCT_YOU_BUY) ? chosen : KIND.PRODUCT_YOU_MAY_LIKE;
  const isPressed = useRef(false);

  const hand = useUserScroll(({ nativeEvent }, isByHand) => {
    if (isPressed.current && !isByHand) return;
    isPressed.current = false;
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const isAtEnd = layoutMeasurement.width + contentOffset.x >= contentSize.width - 16;
    const index = isAtEnd ? offers.length - 1 : Math.round(contentOffset.x / OFFER_CARD_WIDTH);
    const first = offers.findIndex((offer) => kindOf(offer) === KIND.PRODUCT_YOU_MAY_LIKE);
    setChosen(first >= 0 && index >= first ? KIND.PRODUCT_YOU_MAY_LIKE : KIND.PRODUCT_YOU_BUY);
  }, onRest);
  return {
    listProps: hand.props,
    buttons: {
      kinds,
      selected,
      onPress: (kind: PromotionKind) => {
        isPressed.current = true;
        hand.announceProgrammaticScroll();
        setChosen(kind);
        showOffer(offers.findIndex((offer) => kindOf(offer) === kind));
      },
    },
  };
}

const styles = sheet({
  category: { paddingTop: 28 },
  withKinds: { paddingTop: 16 },
  title: { marginHorizontal: 16 },
  name: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  disclaimer: { marginTop: 4, fontSize: 12, lineHeight: 16, color: '$mutedFontColor' },
  // No frame may cut the ribbons, which stand out of their cards.
  offers: { height: 388 },
  row: { paddingTop: 16, paddingHorizontal: 8 },
  slot: { width: OFFER_CARD_WIDTH, paddingHorizontal: 8 },
});
