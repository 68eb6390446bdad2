import { useEffect } from 'react';

import type { ZOVNurBannerPageEnum } from '@/core/enums/ZOVNurBannerPageEnum';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { fetchHideBanners } from '../../proposal/actions';
import type { JourneyBannerProps } from './CampaignBanner';
import { ZOVNurBannerFirstPurchase, ZOVNurBannerPreApproved } from './journeyBanners';

interface Props extends Pick<JourneyBannerProps, 'style'> {
  /** The page that it stands on, which has asked for the customer's journey. */
  readonly page?: ZOVNurBannerPageEnum;
}

/** The offer of the store's own card. Without such an offer it takes no room. */
export function ZOVNurBanner({ page, style }: Props) {
  const dispatch = useAppDispatch();
  const isPreApproved = useAppSelector(({ nurOffer }) => nurOffer.isPreApproved);
  const urlImage = useAppSelector(({ nurOffer }) => page && nurOffer.imagesJourney[page]);

  // The home may have no section that does so.
  useEffect(() => void dispatch(fetchHideBanners()), [dispatch]);

  if (!urlImage) return null;
  return isPreApproved ? (
    <ZOVNurBannerPreApproved urlImage={urlImage} style={style} />
  ) : (
    <ZOVNurBannerFirstPurchase urlImage={urlImage} style={style} />
  );
}
