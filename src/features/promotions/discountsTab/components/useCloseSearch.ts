import { useCallback } from 'react';

import { useAppDispatch } from '@/core/state';

import { resetSearch, searchPromotions } from '../actions';

/** Closes the search and cancels a running request. */
export function useCloseSearch() {
  const dispatch = useAppDispatch();
  return useCallback(() => {
    dispatch(resetSearch());
    dispatch(searchPromotions(''));
  }, [dispatch]);
}
