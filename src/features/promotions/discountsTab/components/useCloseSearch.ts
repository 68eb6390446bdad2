import { useCallback } from 'react';

import { useAppDispatch } from '@/core/state';

import { resetSearch, searchPromotions } from '../actions';

/** Ends the search, also the one whose answer is on its way. */
export function useCloseSearch() {
  const dispatch = useAppDispatch();
  return useCallback(() => {
    dispatch(resetSearch());
    dispatch(searchPromotions(''));
  }, [dispatch]);
}
