/*
 * Runs a tour of five texts with the store header as its head, and replaces itself with the
 * discounts screen when the tour stops. There is neither a back button nor a tab bar, and the
 * search button has an empty handler, so the tour's onStop is the only way onward that this code
 * defines.
 */
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { replaceToGuidedPurchaseFidelity } from '@/core/navigation/guidedPurchaseFidelityStack';
import { OffersTour } from '@/features/promotions/personalOffers/tour/OffersTour';

import { FavoriteStoreHeader } from '../components/FavoriteStoreHeader';
import { SearchButton } from '../components/SearchButton';

const TutorialScreen = () => (
  <OffersTour
    head={<FavoriteStoreHeader />}
    texts={[
      'fidelity:guided-purchase:tutorial:part-1',
      'fidelity:guided-purchase:tutorial:part-2',
      'fidelity:guided-purchase:tutorial:part-3',
      'fidelity:guided-purchase:tutorial:part-4',
      'fidelity:guided-purchase:tutorial:part-5',
    ]}
    narrowHeight={375}
    onStop={() => replaceToGuidedPurchaseFidelity()}
  />
);

export const GuidedPurchaseFidelityTutorialScreenConnected = withBaseScreen(TutorialScreen, () => ({
  topBar: {
    title: { text: 'fidelity:guided-purchase:title' },
    hideBackButton: true,
    hideShadow: true,
    rightButtons: [{ component: () => <SearchButton onPress={() => {}} /> }],
  },
  layout: { hasTabBar: false, forceSafeAreaViewInset: { bottom: 'always' } },
}));
