import { useCallback } from 'react';

import { ZOVSearchEnum } from '@/core/enums/ZOVSearchEnum';
import type { ShowcaseData } from '@/core/navigation/shopParams';
import { useAppDispatch } from '@/core/state';

import { fetchProducts } from './actions';

/** Returns a function that opens a category of the wine store, which is a search by its name. */
export function useCategorySearch() {
  const dispatch = useAppDispatch();
  return useCallback(
    (category: string | number, analyticsShowcaseData?: ShowcaseData) => {
      dispatch(
        fetchProducts({
          searchTerm: String(category),
          quantity: ZOVSearchEnum.RESULTS_PER_PAGE,
          cleanLastResults: true,
          isSearchByCategory: true,
          analyticsShowcaseData,
        }),
      );
    },
    [dispatch],
  );
}
