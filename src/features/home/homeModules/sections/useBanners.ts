import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useStore } from 'react-redux';
import type { Action } from 'redux';

import { useIsReachable } from '@/core/device/useIsReachable';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import type { Banner } from '@/features/promotions/banners/BannerService';

/**
 * Returns the banners of a section, undefined until the first response. Fetches them on the first focus, and again on
 * later ones or when the phone is back online while the list is empty, since the last request may have failed.
 */
export function useBanners(select: (state: RootState) => readonly Banner[] | undefined, fetchBanners: () => Action) {
  const banners = useAppSelector(select);
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const isReachable = useIsReachable();
  const isFirstVisit = useRef(true);

  useFocusEffect(
    useCallback(() => {
      if (isFirstVisit.current || select(getState())?.length === 0) dispatch(fetchBanners());
      isFirstVisit.current = false;
      // oxlint-disable-next-line react/exhaustive-deps -- fetches again when the phone is back online
    }, [dispatch, fetchBanners, getState, isReachable, select]),
  );
  return banners;
}
