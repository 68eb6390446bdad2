/*
 * Draws a still copy of the offers from sample data and lays a tour of five steps over it. The
 * fourth step wraps the real filter row, while the others are empty boxes placed by numbers that
 * follow the layout. The handlers of the picture do nothing; stopping the tour is what leads on to
 * the offers screen. A change to the heights or margins of the picture therefore has to be carried
 * over to the boxes.
 */
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { TOP_BAR_HEIGHT } from '@/components/screen/ScreenParams';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { Tour, TourStep } from '@/components/tour/Tour';
import { replaceToGuidedPurchaseFidelity } from '@/core/navigation/guidedPurchaseFidelityStack';
import { FILTER_HEIGHT, TAB_VISIBLE_HEIGHT, TABS_HEIGHT } from '@/features/guidedPurchase/categoryLayout';
import { Category } from '@/features/guidedPurchase/components/Category';
import { Filters } from '@/features/guidedPurchase/components/filters/Filters';
import { DISCOUNT_CARD } from '@/features/guidedPurchase/components/ZOVVerticalDiscountCard';
import { ZOVVerticalDiscountCardWrapper } from '@/features/guidedPurchase/components/ZOVVerticalDiscountCardWrapper';
import { sheet } from '@/theme/sheet';

import { FavoriteStoreHeader } from '../components/FavoriteStoreHeader';
import { SearchButton } from '../components/SearchButton';
import { FRUIT_NAME, getSampleOffers, SAMPLE_CATEGORY, SAMPLE_SUMMARY } from '../sampleOffers';

const ignore = () => {};
/**
 * Replaces the tutorial, so going back from the offers does not return to it. The mark that
 * useTutorialSeen stores before opening the tour keeps the offers screen from sending the customer
 * here again.
 */
const stop = () => replaceToGuidedPurchaseFidelity();

/**
 * Below TAB_VISIBLE_HEIGHT come the title's top margin of 28, its line height of 24 and the cards'
 * top padding of 16, together 68. These repeat the values in the styles and must change with them.
 */
const CARDS_TOP = TAB_VISIBLE_HEIGHT + 28 + 24 + 16;
/** The card's button with the room around it. */
const BUTTON_HEIGHT = 64;
/**
 * The button fills the lowest 64 of the card: on a card 300 high its box would start 236 below
 * CARDS_TOP.
 */
const BUTTON_TOP = CARDS_TOP + DISCOUNT_CARD.height - BUTTON_HEIGHT;

const actions = {
  fetchProducts: ignore,
  fetchProductsFiltered: ignore,
  resetPromotionsProductsFilter: ignore,
  navigateToEcom: ignore,
  handleButtonAction: ignore,
};

/** Shows on a still picture of the offers what is where. */
function TutorialScreen() {
  const { width } = useWindowDimensions();
  // The function itself is passed, so React uses it for the initial state and a change of the
  // window size keeps the same offers and keys.
  const [offers] = useState(getSampleOffers);
  // The places come last so that they lie over the picture. The first two start at minus
  // TOP_BAR_HEIGHT to take in the top bar, and the second adds that height again, so it ends
  // TABS_HEIGHT below the bar. A window 370 wide still gets the lower first box of 375.
  return (
    <Tour onStop={stop}>
      <FavoriteStoreHeader />
      <TourStep order={4} text="fidelity:guided-purchase:tutorial:part-4">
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
            isGuidedPurchaseStore={false}
          />
        ))}
      </View>
      <Category category={SAMPLE_CATEGORY} promotions={[]} isGuidedPurchaseStore={false} />

      <Place
        order={1}
        text="fidelity:guided-purchase:tutorial:part-1"
        top={-TOP_BAR_HEIGHT}
        height={width > 370 ? 431 : 375}
      />
      <Place
        order={2}
        text="fidelity:guided-purchase:tutorial:part-2"
        top={-TOP_BAR_HEIGHT}
        height={TOP_BAR_HEIGHT + TABS_HEIGHT}
      />
      <Place order={3} text="fidelity:guided-purchase:tutorial:part-3" top={TAB_VISIBLE_HEIGHT + 16} height={190} />
      <Place order={5} text="fidelity:guided-purchase:tutorial:part-5" top={BUTTON_TOP} height={BUTTON_HEIGHT} />
    </Tour>
  );
}

interface PlaceProps {
  order: number;
  text: string;
  /** From the lower edge of the top bar. */
  top: number;
  /**
   * The box is empty, so its height comes from this value alone.
   */
  height: number;
}

/** A part of the picture that is no section of its own. */
const Place = ({ order, text, top, height }: PlaceProps) => (
  <View style={[styles.place, { top }]}>
    <TourStep order={order} text={text}>
      <View style={{ height }} />
    </TourStep>
  </View>
);

/**
 * The places span the full width and let touches through to what lies under them.
 */
const styles = sheet({
  filters: { height: FILTER_HEIGHT },
  title: { marginTop: 28, marginHorizontal: 16, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  offers: { flexDirection: 'row', gap: 16, paddingTop: 16, paddingLeft: 16 },
  place: { position: 'absolute', right: 0, left: 0, pointerEvents: 'none' },
});

/**
 * The search button is there for the look of the top bar; its press handler does nothing.
 */
export const GuidedPurchaseFidelityTutorialScreenConnected = withBaseScreen(TutorialScreen, () => ({
  topBar: {
    title: { text: 'fidelity:guided-purchase:title' },
    hideBackButton: true,
    hideShadow: true,
    rightButtons: [{ component: () => <SearchButton onPress={ignore} /> }],
  },
  layout: { hasTabBar: false, forceSafeAreaViewInset: { bottom: 'always' } },
}));
