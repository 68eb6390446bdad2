import { useCallback } from 'react';

import { PAGE_SIZE, useCatalog } from './CatalogProvider';
import { useFilter } from './FilterProvider';
import { queryForTerm } from './searchResponse';
import { type SortType, useSort } from './SortProvider';

/** Changes the query, its filters and its sorting. Each change loads the first page again. */
export function useCatalogueQuery() {
  const { searchUrl, setSearchUrl, getCatalog, cleanCatalog } = useCatalog();
  const { searchTerm, setSearchTerm, filters, cleanFilter, setFilters } = useFilter();
  const { sortType, cleanSort } = useSort();

  const run = useCallback(
    (url: string, order: Pick<SortType, 'value'> = sortType, term = searchTerm) => {
      setSearchUrl(url);
      return getCatalog(url, 0, PAGE_SIZE, order.value, term);
    },
    [sortType, searchTerm, setSearchUrl, getCatalog],
  );
  /** Starts a new query with one filter, or without any. */
  const start = useCallback(
    (label = '', link = '') => {
      setSearchTerm('');
      cleanSort();
      setFilters(label ? [{ label, url: link }] : []);
      return run(`search${link}`, { value: '' }, '');
    },
    [setSearchTerm, cleanSort, setFilters, run],
  );
  /** Starts a new query with a term. An empty one finds all prizes that match the selected filters. */
  const search = useCallback(
    (term: string) => {
      setSearchTerm(term);
      if (!term && filters.length > 0) return run(searchUrl, sortType, term);
      cleanFilter();
      cleanSort();
      return run(queryForTerm(term), { value: '' }, term);
    },
    [setSearchTerm, filters, cleanFilter, cleanSort, run, searchUrl, sortType],
  );
  const reset = useCallback(() => {
    setSearchTerm('');
    cleanFilter();
    cleanSort();
    cleanCatalog();
  }, [setSearchTerm, cleanFilter, cleanSort, cleanCatalog]);

  return { searchUrl, run, start, search, reset };
}
