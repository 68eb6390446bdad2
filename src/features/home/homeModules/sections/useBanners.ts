import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { Action } from 'redux';

import { useIsReachable } from '@/core/device/useIsReachable';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import type { Banner } from '@/features/promotions/banners/BannerService';

/**
 * The banners of a section, or nothing before the first answer. They are asked for when the section appears. As long as
 * there are none, the last request may have failed: later visits ask again, and so does a phone that is online again.
 */
export function useBanners(select: (state: RootState) => readonly Banner[] | undefined, fetchBanners: () => Action) {
  const banners = useAppSelector(select);
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isReachable = useIsReachable();
  const isFirstVisit = useRef(true);

  const visit = useEffectEvent(() => {
    if (isFirstVisit.current || banners?.length === 0) dispatch(fetchBanners());
    isFirstVisit.current = false;
  });
  useEffect(() => {
    if (isFocused) visit();
  }, [isFocused, isReachable]);
  return banners;
}
