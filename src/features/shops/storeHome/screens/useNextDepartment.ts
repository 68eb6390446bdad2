import { useCallback } from 'react';
import { useStore } from 'react-redux';

import type { RootState } from '@/core/state';
import { fetchSubCategoriesWithSubProducts } from '@/features/catalogue/categories/actions';
import { selectIsLoadingSubCategories, selectNextDepartment } from '@/features/catalogue/categories/selectors';

/** Returns a function that loads the next department of the grocery store, unless one is loading. */
export function useNextDepartment() {
  const store = useStore<RootState>();
  return useCallback(() => {
    const state = store.getState();
    const next = selectNextDepartment(state);
    if (next && !selectIsLoadingSubCategories(state)) store.dispatch(fetchSubCategoriesWithSubProducts(next));
  }, [store]);
}
