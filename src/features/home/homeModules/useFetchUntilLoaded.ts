import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useStore } from 'react-redux';
import type { Action } from 'redux';

import { useIsReachable } from '@/core/device/useIsReachable';
import { type RootState, useAppDispatch } from '@/core/state';

/**
 * Fetches on the first focus, and again on later ones or when the phone is back online while nothing has loaded, since
 * the last request may have failed. The home stays mounted until the app ends.
 */
export function useFetchUntilLoaded(hasLoaded: (state: RootState) => boolean, request: () => Action) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const isReachable = useIsReachable();
  const isFirstVisit = useRef(true);

  useFocusEffect(
    useCallback(() => {
      if (isFirstVisit.current || !hasLoaded(getState())) dispatch(request());
      isFirstVisit.current = false;
      // oxlint-disable-next-line react/exhaustive-deps -- fetches again when the phone is back online
    }, [dispatch, getState, hasLoaded, isReachable, request]),
  );
}
