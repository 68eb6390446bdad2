import { useCallback, useRef, useState } from 'react';

import { createProvider } from '../providers/createProvider';
import { useParams } from '../providers/ParamsProvider';
import { fetchCatalogue, type ListedPrize, pageQuery } from './searchResponse';

export const PAGE_SIZE = 12;
const OK = 200;
const FAILED = -1;

interface Shown {
  readonly catalogData: readonly ListedPrize[];
  readonly isLoadingCatalog: boolean;
  /** 0 before the first request, 200 after a success, any other value after a failure. */
  readonly apiCatalogStatus: number;
  /** Whether a page after the first failed to load. The pages before it stay visible. */
  readonly hasPageFailed: boolean;
  readonly offset: number;
  readonly lastRecNum: number;
  readonly totalNumRecs: number;
}

const initialState: Shown = {
  catalogData: [],
  isLoadingCatalog: false,
  apiCatalogStatus: 0,
  hasPageFailed: false,
  offset: 0,
  lastRecNum: 0,
  totalNumRecs: 0,
};

const hasPrice = ({ minActivePrice, maxActivePrice }: ListedPrize) =>
  (minActivePrice ?? maxActivePrice ?? null) !== null;

/** Current catalogue query and the prizes loaded for it. */
export const [CatalogProvider, useCatalog] = createProvider(() => {
  const { partner } = useParams();
  const [shown, setShown] = useState(initialState);
  /** "search?" when there is no query. */
  const [searchUrl, setSearchUrl] = useState('search?');
  const latest = useRef(0);

  /** Loads one page of a query. Responses to earlier calls are ignored. */
  const getCatalog = useCallback(
    async (url: string, offset = 0, limit = PAGE_SIZE, orderBy?: string, term?: string) => {
      const request = ++latest.current;
      const change = (next: (before: Shown) => Partial<Shown>) => {
        if (request === latest.current) setShown((before) => ({ ...before, ...next(before) }));
      };
      change(({ catalogData }) => ({
        isLoadingCatalog: true,
        hasPageFailed: false,
        catalogData: offset === 0 ? [] : catalogData,
      }));
      try {
        const response = await fetchCatalogue(pageQuery(url, { offset, limit, orderBy, term, partner }));
        const page = (response.Products ?? []).filter(hasPrice);
        change(({ catalogData }) => ({
          catalogData: offset === 0 ? page : [...catalogData, ...page],
          apiCatalogStatus: OK,
          offset,
          lastRecNum: response.lastRecNum ?? 0,
          totalNumRecs: response.totalNumRecs ?? 0,
        }));
      } catch {
        change(() => (offset === 0 ? { apiCatalogStatus: FAILED } : { hasPageFailed: true }));
      }
      change(() => ({ isLoadingCatalog: false }));
    },
    [partner],
  );
  /** Clears the query and its prizes. */
  const cleanCatalog = useCallback(() => {
    latest.current++;
    setShown(initialState);
    setSearchUrl('search?');
  }, []);

  return {
    ...shown,
    hasLoaded: shown.apiCatalogStatus === OK,
    hasFailed: shown.apiCatalogStatus === FAILED,
    searchUrl,
    setSearchUrl,
    getCatalog,
    cleanCatalog,
  };
});
