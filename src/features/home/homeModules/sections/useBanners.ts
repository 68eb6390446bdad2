import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useStore } from 'react-redux';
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
  const { getState } = useStore<RootState>();
  const isReachable = useIsReachable();
  const isFirstVisit = useRef(true);

  useFocusEffect(
    useCallback(() => {
      if (isFirstVisit.current || select(getState())?.length === 0) dispatch(fetchBanners());
      isFirstVisit.current = false;
      // oxlint-disable-next-line react/exhaustive-deps -- a phone that is online again asks once more
    }, [dispatch, fetchBanners, getState, isReachable, select]),
  );
  return banners;
}
