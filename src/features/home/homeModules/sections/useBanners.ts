import { useEffect } from 'react';
import type { Action } from 'redux';

import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import type { Banner } from '@/features/promotions/banners/BannerService';

/** Fetches the banners of a section, and returns them; undefined until the first response. */
export function useBanners(select: (state: RootState) => readonly Banner[] | undefined, fetchBanners: () => Action) {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(fetchBanners()), [dispatch, fetchBanners]);
  return useAppSelector(select);
}
