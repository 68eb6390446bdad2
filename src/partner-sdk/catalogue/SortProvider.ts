/*
 * Holds the selected sort order for all components below the provider and defines the options to
 * choose from.
 */
import { useCallback, useState } from 'react';

import { createProvider } from '../providers/createProvider';

export interface SortType {
  readonly name: string;
  /** Sort key in the catalogue; empty for the default order. */
  readonly value: string;
}

const unsorted: SortType = { name: '', value: '' };

/**
 * Both pairs use the same suffixes: `|0` for ascending and `|1` for descending.
 */
export const sortOptions: readonly SortType[] = [
  { name: 'Zure Relevante (Padrão)', value: '' },
  { name: 'Preço: Menor ao maior', value: 'sku.activePrice|0' },
  { name: 'Preço: Maior ao menor', value: 'sku.activePrice|1' },
  { name: 'Alfabética: A a Z', value: 'product.orby_transformedDisplayName|0' },
  { name: 'Alfabética: Z a A', value: 'product.orby_transformedDisplayName|1' },
];

export const [SortProvider, useSort] = createProvider(() => {
  const [sortType, setSortType] = useState(unsorted);
  // Has no dependencies, so its identity is stable across renders.
  const cleanSort = useCallback(() => setSortType(unsorted), []);
  return { sortType, setSortType, cleanSort };
});
