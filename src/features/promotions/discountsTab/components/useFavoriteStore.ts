import { useCallback, useEffectEvent, useLayoutEffect } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/state';
import { fetchCustomerInfo } from '@/features/account/customer/actions';
import {
  selectFavoriteStore,
  selectHasNoFavoriteStore,
  selectIsFavoriteStoreLoading,
} from '@/features/account/customer/selectors';

/** Returns the number of the favourite store: null if the customer has none, or while it is unknown. */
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
  // Layout effect: a normal one would let the failed state flash up before loading starts.
  useLayoutEffect(() => {
    if (isFocused) ensureStore();
  }, [isFocused]);
  return { store, isUnknown, isLoadingStore, loadStore };
}
