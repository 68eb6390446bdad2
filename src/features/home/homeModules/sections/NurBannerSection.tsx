import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/state';
import { fetchJourney } from '@/features/creditCard/offer/actions';
import { ZOVNurBanner } from '@/features/creditCard/offer/components/ZOVNurBanner';

/** Card offer as a single picture. No id of the home modules uses it yet. */
export function NurBannerSection() {
  const dispatch = useAppDispatch();
  const isActive = useAppSelector(({ nurOffer }) => nurOffer.imagesJourney.isActive);

  useEffect(() => void dispatch(fetchJourney()), [dispatch]);

  return isActive ? <ZOVNurBanner page="homepageUrl" /> : null;
}
