/*
 * Shows the guided tour over a static copy of the offers screen, built from the real filters,
 * cards and category row but with sample data and handlers that do nothing. The filters are a step
 * of their own. The other steps highlight areas that span several components or only part of one,
 * so transparent boxes are laid over the screen for them. Their positions are calculated from
 * layout constants, not measured, and have to follow the layout.
 */
import { type ReactNode, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { TOP_BAR_HEIGHT } from '@/components/screen/ScreenParams';
import { ZOVText } from '@/components/text/ZOVText';
import { Tour, TourStep } from '@/components/tour/Tour';
import type { TextKey } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';

import { DISCOUNT_CARD } from '../card/offerCardSize';
import { ZOVVerticalDiscountCardWrapper } from '../card/ZOVVerticalDiscountCardWrapper';
import { Category } from '../categories/Category';
import { FILTER_HEIGHT, TAB_VISIBLE_HEIGHT, TABS_HEIGHT } from '../categories/categoryLayout';
import { Filters } from '../filters/Filters';
import { FRUIT_NAME, getSampleOffers, SAMPLE_CATEGORY, SAMPLE_SUMMARY } from './sampleOffers';

/**
 * Stands in for the handlers, so that a tap on the example neither navigates nor loads anything.
 */
const ignore = () => {};

/**
 * Top edge of the sample cards. The numbers repeat the styles below: 28 for the title's margin, 24
 * for its line height and 16 for the padding above the cards. Change them together.
 */
const CARDS_TOP = TAB_VISIBLE_HEIGHT + 28 + 24 + 16;
/** Height of the card's button with the space around it. */
const BUTTON_HEIGHT = 64;
/**
 * The button is the lowest part of the card, so its area starts 64 above the card's bottom edge.
 */
const BUTTON_TOP = CARDS_TOP + DISCOUNT_CARD.height - BUTTON_HEIGHT;

const actions = {
  fetchProducts: ignore,
  fetchProductsFiltered: ignore,
  resetPromotionsProductsFilter: ignore,
  navigateToEcom: ignore,
  handleButtonAction: ignore,
};

interface OffersTourProps {
  /** Bar above the filters: the store or the delivery. */
  readonly head: ReactNode;
  /** Text keys in the order of the steps. */
  readonly texts: readonly [first: TextKey, head: TextKey, categories: TextKey, filters: TextKey, button: TextKey];
  /**
   * In the shop, neither sample offer is activated; elsewhere the second one is.
   */
  readonly isInShop?: boolean;
  /** Height of the first highlighted area on narrow screens. */
  readonly narrowHeight: number;
  readonly onStop: () => void;
}

/** Tour of the offers on a static example. */
export function OffersTour({ head, texts, isInShop = false, narrowHeight, onStop }: OffersTourProps) {
  // Above a width of 370 the first area is 431 high; at 370 or less `narrowHeight` applies.
  const { width } = useWindowDimensions();
  // The initializer runs once per mount, so the cards keep the same offer objects when the window
  // size changes.
  const [offers] = useState(() => getSampleOffers(!isInShop));
  // The position in the tuple decides the step: the fourth text belongs to the filters, though
  // they come first in the tree.
  const [first, ofHead, ofCategories, ofFilters, ofButton] = texts;
  return (
    <Tour onStop={onStop}>
      {head}
      <TourStep order={4} text={ofFilters}>
        <View style={styles.filters}>
          <Filters filterVisible onSelectFilter={ignore} summaryInfo={SAMPLE_SUMMARY} />
        </View>
      </TourStep>
      <ZOVText v4 semiBold textKey={FRUIT_NAME} style={styles.title} />
      <View style={styles.offers}>
        {offers.map((offer) => (
          <ZOVVerticalDiscountCardWrapper
            {...actions}
            key={offer.id}
            data={offer}
            categoryName={FRUIT_NAME}
            isGuidedPurchaseStore={isInShop}
          />
        ))}
      </View>
      <Category category={SAMPLE_CATEGORY} promotions={[]} isGuidedPurchaseStore={false} />

      <Place order={1} text={first} top={-TOP_BAR_HEIGHT} height={width > 370 ? 431 : narrowHeight} />
      <Place order={2} text={ofHead} top={-TOP_BAR_HEIGHT} height={TOP_BAR_HEIGHT + TABS_HEIGHT} />
      <Place order={3} text={ofCategories} top={TAB_VISIBLE_HEIGHT + 16} height={190} />
      <Place order={5} text={ofButton} top={BUTTON_TOP} height={BUTTON_HEIGHT} />
    </Tour>
  );
}

interface PlaceProps {
  /**
   * Position in the tour, independent of the place in the tree. 4 is taken by the filters.
   */
  readonly order: number;
  readonly text: string;
  /** Offset from the bottom of the top bar. */
  readonly top: number;
  readonly height: number;
}

/** Highlights an area that isn't a component of its own. */
const Place = ({ order, text, top, height }: PlaceProps) => (
  <View style={[styles.place, { top }]}>
    <TourStep order={order} text={text}>
      <View style={{ height }} />
    </TourStep>
  </View>
);

/**
 * `place` is absolute, so that the boxes don't shift the example, and lets touches through to what
 * lies beneath. `title` and `offers` determine `CARDS_TOP`.
 */
const styles = createStyles({
  filters: { height: FILTER_HEIGHT },
  title: { marginTop: 28, marginHorizontal: 16, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  offers: { flexDirection: 'row', gap: 16, paddingTop: 16, paddingLeft: 16 },
  place: { position: 'absolute', right: 0, left: 0, pointerEvents: 'none' },
});
