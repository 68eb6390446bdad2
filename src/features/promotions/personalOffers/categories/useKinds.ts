/*
 * Links the kind buttons and a horizontal list of offers in both directions. Presses and scroll
 * events both write `chosen`, and the `isPressed` ref decides which of them counts while the list
 * is moving.
 */
import { useMemo, useRef, useState } from 'react';

import { ZOVMyDiscountCategoriesEnum as KIND } from '@/core/enums/ZOVMyDiscountCategoriesEnum';
import type { Offer } from '@/core/models/Offer';
import { useUserScroll } from '@/platform/scroll/useUserScroll';

import { OFFER_CARD_WIDTH } from './categoryLayout';
import type { PromotionKind } from './KindButtons';

const kindOf = ({ mainProduct }: Offer) => mainProduct?.kind;

/**
 * Connects `KindButtons` to a category's row, in which the kinds follow one another: a press scrolls to the first offer
 * of a kind, and scrolling selects the button.
 */
export function useKinds(offers: readonly Offer[], showOffer: (index: number) => void, onRest: () => void) {
  const [chosen, setChosen] = useState<PromotionKind>(KIND.PRODUCT_YOU_BUY);
  const kinds = useMemo(() => new Set(offers.map(kindOf)), [offers]);
  // Without an offer of the first kind, the second is selected whatever `chosen` holds.
  const selected = kinds.has(KIND.PRODUCT_YOU_BUY) ? chosen : KIND.PRODUCT_YOU_MAY_LIKE;
  const isPressed = useRef(false);

  const userScroll = useUserScroll(({ nativeEvent }, isByHand) => {
    // Ignores the scrolling that a press started, until the customer scrolls by hand. Otherwise
    // the cards passing by would change the button just pressed.
    if (isPressed.current && !isByHand) return;
    isPressed.current = false;
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // The last cards may not reach the left edge, so the end counts as the last offer. With a
    // content width of 1000 and a visible width of 400, that applies from offset 584 on.
    const isAtEnd = layoutMeasurement.width + contentOffset.x >= contentSize.width - 16;
    const index = isAtEnd ? offers.length - 1 : Math.round(contentOffset.x / OFFER_CARD_WIDTH);
    // Relies on the offers being ordered by kind. If `first` is 3, index 2 selects the first
    // button and index 3 the second; -1 means there is no such offer.
    const first = offers.findIndex((offer) => kindOf(offer) === KIND.PRODUCT_YOU_MAY_LIKE);
    setChosen(first >= 0 && index >= first ? KIND.PRODUCT_YOU_MAY_LIKE : KIND.PRODUCT_YOU_BUY);
  }, onRest);
  return {
    listProps: userScroll.props,
    buttons: {
      kinds,
      selected,
      onPress: (kind: PromotionKind) => {
        isPressed.current = true;
        userScroll.announceProgrammaticScroll();
        setChosen(kind);
        showOffer(offers.findIndex((offer) => kindOf(offer) === kind));
      },
    },
  };
}
