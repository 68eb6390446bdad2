import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/state';
import { fetchJourney } from '@/features/creditCard/offer/actions';
import { ZOVNurBanner } from '@/features/creditCard/offer/components/ZOVNurBanner';

/** The card's offer as a picture alone. No id of the home modules stands for it yet. */
export function NurBannerSection() {
  const dispatch = useAppDispatch();
  const isActive = useAppSelector(({ nurOffer }) => nurOffer.imagesJourney.isActive);

  useEffect(() => void dispatch(fetchJourney()), [dispatch]);

  return isActive ? <ZOVNurBanner page="homepageUrl" /> : null;
}
