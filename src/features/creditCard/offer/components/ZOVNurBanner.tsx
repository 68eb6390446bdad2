import { useEffect } from 'react';

import type { ZOVNurBannerPageEnum } from '@/core/enums/ZOVNurBannerPageEnum';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { fetchHideBanners } from '../../proposal/actions';
import type { JourneyBannerProps } from './CampaignBanner';
import { ZOVNurBannerFirstPurchase, ZOVNurBannerPreApproved } from './journeyBanners';

interface Props extends Pick<JourneyBannerProps, 'style'> {
  /** Page that it stands on, which must have fetched the customer's journey. */
  readonly page?: ZOVNurBannerPageEnum;
}

/** Banner of the store's own card. Takes no space without an offer. */
export function ZOVNurBanner({ page, style }: Props) {
  const dispatch = useAppDispatch();
  const isPreApproved = useAppSelector(({ nurOffer }) => nurOffer.isPreApproved);
  const urlImage = useAppSelector(({ nurOffer }) => page && nurOffer.imagesJourney[page]);

  // The home may have no section that fetches this.
  useEffect(() => void dispatch(fetchHideBanners()), [dispatch]);

  if (!urlImage) return null;
  return isPreApproved ? (
    <ZOVNurBannerPreApproved urlImage={urlImage} style={style} />
  ) : (
    <ZOVNurBannerFirstPurchase urlImage={urlImage} style={style} />
  );
}
