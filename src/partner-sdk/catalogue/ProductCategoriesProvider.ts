/*
 * Loads the entry points to the catalogue from two independent requests and keeps them in one
 * object. Both go through load, which counts running requests, merges the result and turns a
 * failure into a set of changes. Nothing loads until a consumer calls the two getters.
 */
import { useCallback, useState } from 'react';

import { createProvider } from '../providers/createProvider';
import { useParams } from '../providers/ParamsProvider';
import { apiClient } from '../services/clients';
import { fetchCatalogue, type CatalogueRefinement, dimensionOf } from './searchResponse';

export interface PrizeCategory {
  /**
   * Only an explicit true shows the category; a missing value hides it.
   */
  readonly active?: boolean;
  readonly displayName: string;
  readonly searchLink: string;
  readonly ImageUrl?: string;
}

interface CatalogueEntries {
  readonly childCategories: readonly PrizeCategory[];
  readonly priceCarousel: readonly CatalogueRefinement[];
  readonly partnersCarousel: readonly CatalogueRefinement[];
  readonly partnersTitle: string;
  /** Whether price ranges and partners failed to load. */
  readonly hasFailed: boolean;
}

/**
 * Doubles as the state before loading, so consumers can read the lists without checking for
 * undefined.
 */
const initialEntries: CatalogueEntries = {
  childCategories: [],
  priceCarousel: [],
  partnersCarousel: [],
  partnersTitle: '',
  hasFailed: false,
};

/** Entry points to the catalogue: categories, price ranges and partners. */
export const [ProductCategoriesProvider, useproductCategories] = createProvider(() => {
  const { partner } = useParams();
  const [entries, setEntries] = useState(initialEntries);
  // A count and not a flag, because both requests may run at once: 2 falls to 1 when the first
  // ends, and loading stays true until 0.
  const [runningRequests, setRunning] = useState(0);

  // Never rejects because of a failed request: the caller's fallback is merged instead, so the
  // count always goes down again. The functional merge keeps fields that the other request wrote
  // meanwhile.
  const load = useCallback(
    async (request: () => Promise<Partial<CatalogueEntries>>, afterFailure: Partial<CatalogueEntries>) => {
      setRunning((count) => count + 1);
      const changes = await request().catch(() => afterFailure);
      setEntries((before) => ({ ...before, ...changes }));
      setRunning((count) => count - 1);
    },
    [],
  );

  const getProductCategories = useCallback(
    () =>
      load(async () => {
        const { data } = await apiClient.get<{ readonly childCategories?: readonly PrizeCategory[] } | undefined>(
          `products/categories?maxLevel=2&rootCategory=${partner.toLowerCase()}-categories`,
        );
        // A response without data or categories becomes an empty list, while a failed request
        // changes nothing and keeps the earlier categories.
        return { childCategories: (data?.childCategories ?? []).filter(({ active }) => active === true) };
        // Price ranges and partners still work without the categories.
      }, {}),
    [load, partner],
  );

  const getPriceAndPartners = useCallback(() => {
    // A successful load doesn't return hasFailed, so it has to be reset here or the error would
    // outlive a good retry. Lists loaded earlier stay in place.
    setEntries((before) => ({ ...before, hasFailed: false }));
    return load(
      async () => {
        // One unfiltered search feeds both rows, which is why they fail together. A dimension that
        // is absent from the response only empties its own row.
        const response = await fetchCatalogue('search');
        const sellers = dimensionOf(response, 'sku.orby_seller');
        return {
          priceCarousel: dimensionOf(response, 'orby.pointsPriceRange')?.refinements ?? [],
          partnersCarousel: sellers?.refinements ?? [],
          partnersTitle: sellers?.displayName ?? '',
        };
      },
      { hasFailed: true },
    );
  }, [load]);

  return { ...entries, loading: runningRequests > 0, getProductCategories, getPriceAndPartners };
});
