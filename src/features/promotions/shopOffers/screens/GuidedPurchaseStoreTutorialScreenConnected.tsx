/*
 * Shows the tour of the offers with the shop's delivery header and five texts, and goes to the
 * offers screen when the tour stops. Here the header gets no onPress, unlike on the offers screen.
 */
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { storeTopBar } from '@/components/shop/storeTopBar';
import { ZOVStoreHeaderSearch } from '@/components/shop/ZOVStoreHeaderSearch';
import { pushToGuidedPurchaseStore } from '@/core/navigation/ecomStack';
import { OffersTour } from '@/features/promotions/personalOffers/tour/OffersTour';

import { DeliveryHeader } from '../components/DeliveryHeader';

const TutorialScreen = () => (
  <OffersTour
    isInShop
    head={<DeliveryHeader />}
    texts={[
      'guided-purchase-store:tutorial:part-1',
      'guided-purchase-store:tutorial:part-2',
      'guided-purchase-store:tutorial:part-3',
      'guided-purchase-store:tutorial:part-4',
      'guided-purchase-store:tutorial:part-5',
    ]}
    narrowHeight={349}
    onStop={pushToGuidedPurchaseStore}
  />
);

/**
 * Copies the shared top bar and replaces its title with the search, so that other screens with
 * storeTopBar keep their own title.
 */
export const GuidedPurchaseStoreTutorialScreenConnected = withBaseScreen(TutorialScreen, {
  topBar: { ...storeTopBar, title: { component: () => <ZOVStoreHeaderSearch /> } },
  layout: { hasTabBar: false },
});
