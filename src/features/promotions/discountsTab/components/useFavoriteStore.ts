import { useCallback, useEffectEvent, useLayoutEffect } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/state';
import { fetchCustomerInfo } from '@/features/account/customer/actions';
import {
  selectFavoriteStore,
  selectHasNoFavoriteStore,
  selectIsFavoriteStoreLoading,
} from '@/features/account/customer/selectors';

/** The number of the store whose offers are shown: null where there is none, and while that is unknown. */
export function useFavoriteStore(isFocused: boolean) {
  const dispatch = useAppDispatch();
  const store = useAppSelector(selectFavoriteStore).number ?? null;
  const hasNone = useAppSelector(selectHasNoFavoriteStore);
  const isLoadingStore = useAppSelector(selectIsFavoriteStoreLoading);
  const isUnknown = store === null && !hasNone;
  const loadStore = useCallback(() => void dispatch(fetchCustomerInfo()), [dispatch]);

  const ensureStore = useEffectEvent(() => {
    if (isUnknown && !isLoadingStore) loadStore();
  });
  // Before anything is painted: otherwise it would look like a failure for a moment.
  useLayoutEffect(() => {
    if (isFocused) ensureStore();
  }, [isFocused]);
  return { store, isUnknown, isLoadingStore, loadStore };
}
