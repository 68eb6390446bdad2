import { useCallback } from 'react';

import { ZOVSearchEnum } from '@/core/enums/ZOVSearchEnum';
import { useAppDispatch } from '@/core/state';

import { fetchProducts } from './actions';

/** Opens what the wine store has of a category, which is a search there. */
export function useCategorySearch() {
  const dispatch = useAppDispatch();
  return useCallback(
    (category: string | number) => {
      dispatch(
        fetchProducts({
          searchTerm: String(category),
          quantity: ZOVSearchEnum.RESULTS_PER_PAGE,
          cleanLastResults: true,
          isSearchByCategory: true,
        }),
      );
    },
    [dispatch],
  );
}
