import { useCallback } from 'react';
import type { Action } from 'redux';

import { type RootState, useAppSelector } from '@/core/state';
import type { Banner } from '@/features/promotions/banners/BannerService';

import { useFetchUntilLoaded } from '../useFetchUntilLoaded';

/** Fetches the banners of a section, and returns them; undefined until the first response. */
export function useBanners(select: (state: RootState) => readonly Banner[] | undefined, fetchBanners: () => Action) {
  // A failed request leaves an empty list.
  const hasLoaded = useCallback((state: RootState) => select(state)?.length !== 0, [select]);
  useFetchUntilLoaded(hasLoaded, fetchBanners);
  return useAppSelector(select);
}
