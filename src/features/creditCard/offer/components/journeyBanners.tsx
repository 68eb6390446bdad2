import { pushToNurPreApproved } from '@/core/navigation/fidelityStack';
import { useAppSelector } from '@/core/state';

import { CampaignBanner, type JourneyBannerProps } from './CampaignBanner';

/** Shown to customers who may send a proposal for the card. */
export function ZOVNurBannerPreApproved(props: JourneyBannerProps) {
  const isPreApproved = useAppSelector(({ nurOffer }) => nurOffer.isPreApproved);
  return <CampaignBanner {...props} isOffered={isPreApproved} onPress={pushToNurPreApproved} />;
}

/** Shown to customers who may pay with the card before it arrives. */
export function ZOVNurBannerFirstPurchase(props: JourneyBannerProps) {
  // On a page with both banners, the other one has priority.
  const isFirst = useAppSelector(({ nurOffer }) => nurOffer.isFirstPurchase && !nurOffer.isPreApproved);
  return <CampaignBanner {...props} isOffered={isFirst} isFirstPurchase />;
}
