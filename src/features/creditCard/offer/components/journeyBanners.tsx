import { pushToNurPreApproved } from '@/core/navigation/fidelityStack';
import { useAppSelector } from '@/core/state';

import { CampaignBanner, type JourneyBannerProps } from './CampaignBanner';

/** For customers who may send a proposal for the card. */
export function ZOVNurBannerPreApproved(props: JourneyBannerProps) {
  const isPreApproved = useAppSelector(({ nurOffer }) => nurOffer.isPreApproved);
  return <CampaignBanner {...props} isOffered={isPreApproved} onPress={pushToNurPreApproved} />;
}

/** For customers who may pay with the card before it arrives. */
export function ZOVNurBannerFirstPurchase(props: JourneyBannerProps) {
  // Where a page has both banners, the other one is shown.
  const isFirst = useAppSelector(({ nurOffer }) => nurOffer.isFirstPurchase && !nurOffer.isPreApproved);
  return <CampaignBanner {...props} isOffered={isFirst} isFirstPurchase />;
}
