/*
 * Ties the catalogue list to the shared search term, filters and sorting. `begin` and `search`
 * first reset or replace that state and then load through `show`, whereas `forget` resets it and
 * clears the list without loading anything.
 */
import { useCallback } from 'react';

import { PAGE_SIZE, useCatalog } from './CatalogProvider';
import { useFilter } from './FilterProvider';
import { queryForTerm } from './searchAnswer';
import { type SortType, useSort } from './SortProvider';

/** Changes the query, its filters and its sorting. Each change loads the first page again. */
export function useCatalogueChoice() {
  const { searchUrl, setSearchUrl, getCatalog, cleanCatalog } = useCatalog();
  const { searchTerm, setSearchTerm, cleanFilter, setFilters } = useFilter();
  const { sortType, cleanSort } = useSort();

  // The defaults apply only to omitted arguments, so an empty term stays empty and isn't replaced
  // by the current one.
  const show = useCallback(
    (url: string, order: Pick<SortType, 'value'> = sortType, term = searchTerm) => {
      setSearchUrl(url);
      return getCatalog(url, 0, PAGE_SIZE, order.value, term);
    },
    [sortType, searchTerm, setSearchUrl, getCatalog],
  );
  /** Starts a new query with one filter, or without any. */
  const begin = useCallback(
    (label = '', link = '') => {
      setSearchTerm('');
      cleanSort();
      setFilters(label ? [{ label, url: link }] : []);
      // Order and term are passed explicitly because `show` still holds the values of the last
      // render, which the setters above haven't changed. A link of `?N=12` gives `search?N=12`;
      // without one, the query is `search`.
      return show(`search${link}`, { value: '' }, '');
    },
    [setSearchTerm, cleanSort, setFilters, show],
  );
  const search = useCallback(
    (term: string) => {
      setSearchTerm(term);
      cleanFilter();
      cleanSort();
      return show(queryForTerm(term), { value: '' }, term);
    },
    [setSearchTerm, cleanFilter, cleanSort, show],
  );
  const forget = useCallback(() => {
    setSearchTerm('');
    cleanFilter();
    cleanSort();
    cleanCatalog();
  }, [setSearchTerm, cleanFilter, cleanSort, cleanCatalog]);

  return { searchUrl, show, begin, search, forget };
}
