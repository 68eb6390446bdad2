import { useCallback, useState } from 'react';

import { createProvider } from '../providers/createProvider';
import { useParams } from '../providers/ParamsProvider';
import { apiClient } from '../services/clients';
import { fetchCatalogue, type CatalogueRefinement, dimensionOf } from './searchAnswer';

export interface PrizeCategory {
  readonly active?: boolean;
  readonly displayName: string;
  readonly searchLink: string;
  readonly ImageUrl?: string;
}

interface Doors {
  readonly childCategories: readonly PrizeCategory[];
  readonly priceCarousel: readonly CatalogueRefinement[];
  readonly partnersCarousel: readonly CatalogueRefinement[];
  readonly partnersTitle: string;
  readonly loading: boolean;
  readonly hasFailed: boolean;
}

const nothing: Doors = {
  childCategories: [],
  priceCarousel: [],
  partnersCarousel: [],
  partnersTitle: '',
  loading: false,
  hasFailed: false,
};

/** Entry points to the catalogue: categories, price ranges and partners. */
export const [ProductCategoriesProvider, useproductCategories] = createProvider(() => {
  const { partner } = useParams();
  const [doors, setDoors] = useState(nothing);

  const getProductCategories = useCallback(async () => {
    const root = `${partner.toLowerCase()}-categories`;
    try {
      const { data } = await apiClient.get<{ readonly childCategories?: readonly PrizeCategory[] } | undefined>(
        `products/categories?maxLevel=2&rootCategory=${root}`,
      );
      const childCategories = (data?.childCategories ?? []).filter(({ active }) => active === true);
      setDoors((before) => ({ ...before, childCategories }));
    } catch {
      // Price ranges and partners still work without the categories.
    }
  }, [partner]);

  const getPriceAndPartners = useCallback(async () => {
    setDoors((before) => ({ ...before, loading: true, hasFailed: false }));
    try {
      const answer = await fetchCatalogue('search');
      const sellers = dimensionOf(answer, 'sku.orby_seller');
      setDoors((before) => ({
        ...before,
        loading: false,
        priceCarousel: dimensionOf(answer, 'orby.pointsPriceRange')?.refinements ?? [],
        partnersCarousel: sellers?.refinements ?? [],
        partnersTitle: sellers?.displayName ?? '',
      }));
    } catch {
      setDoors((before) => ({ ...before, loading: false, hasFailed: true }));
    }
  }, []);

  return { ...doors, getProductCategories, getPriceAndPartners };
});
