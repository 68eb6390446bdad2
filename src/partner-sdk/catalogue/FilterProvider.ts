/*
 * Shares the selected filters and the search term, and loads what can still be filtered for a
 * given query. The two sides are independent: changing the filters loads nothing, and a load
 * leaves them alone, so callers must keep labels and query in step.
 */
import { useCallback, useRef, useState } from 'react';

import { createProvider } from '../providers/createProvider';
import { fetchCatalogue, dimensionOf, type Dimension, type SearchResponse } from './searchResponse';

/** A filter with the query that applies it. */
export interface Refinement {
  /**
   * Acts as the identity of a filter: erasing by label removes every entry that has it.
   */
  readonly label: string;
  readonly url: string;
}

type Crumbs = NonNullable<NonNullable<SearchResponse['Breadcrumbs']>['refinementCrumbs']>;

/** Category that holds the prizes. The others hold goods that the partners sell. */
const PRIZES = 'Troque orby';

/** Selected filters, and the filters still available for the current query. */
export const [FilterProvider, useFilter] = createProvider(() => {
  const [filters, setFilters] = useState<readonly Refinement[]>([]);
  const [searchTerm, setSearchTerm] = useState('');
  const [filterNavigation, setNavigation] = useState<readonly Dimension[]>([]);
  const [refinementCrumbs, setCrumbs] = useState<Crumbs>([]);
  const [loadingFilterSearch, setLoading] = useState(false);
  const [hasFilterFailed, setFailed] = useState(false);
  // Number of the newest request. It is a ref because changing it must not render and running
  // requests need the current value.
  const latest = useRef(0);

  // The functional update reads the latest list, so two calls in a row both count and the callback
  // keeps its identity.
  const updateFilter = useCallback(
    (label: string, url: string) => setFilters((chosen) => [...chosen, { label, url }]),
    [],
  );
  const eraseFilter = useCallback(
    (label: string) => setFilters((chosen) => chosen.filter((one) => one.label !== label)),
    [],
  );
  const cleanFilter = useCallback(() => setFilters([]), []);

  /** Loads the filters available for a query. */
  const searchWithinExchangeCategory = useCallback(async (url: string) => {
    const request = ++latest.current;
    setLoading(true);
    setFailed(false);
    try {
      let response = await fetchCatalogue(url === 'search?' ? 'search' : url);
      // If the response offers the prize category, a second request narrows the query to it, and
      // the filters come from that answer alone. Otherwise the first response is used.
      const prizes = dimensionOf(response, 'product.category')?.refinements.find(({ label }) => label === PRIZES);
      if (prizes) response = await fetchCatalogue(`search${prizes.link}`);
      // A newer request has started, so this answer is dropped. Loading stays true, because the
      // newer request ends it.
      if (request !== latest.current) return;
      setNavigation(response.Navigations ?? []);
      setCrumbs(response.Breadcrumbs?.refinementCrumbs ?? []);
    } catch {
      if (request !== latest.current) return;
      // The earlier filters and crumbs remain in state, so consumers have to check this flag
      // before using them.
      setFailed(true);
    }
    setLoading(false);
  }, []);

  return {
    filters,
    setFilters,
    updateFilter,
    eraseFilter,
    cleanFilter,
    searchTerm,
    setSearchTerm,
    filterNavigation,
    refinementCrumbs,
    loadingFilterSearch,
    hasFilterFailed,
    searchWithinExchangeCategory,
  };
});
