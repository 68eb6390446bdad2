import { createProvider } from '../providers/createProvider';

/** A choice that narrows the catalogue, and the query that applies it. */
export interface Refinement {
  readonly label: string;
  readonly url: string;
}

export interface Filters {
  filters: readonly Refinement[];
  searchTerm: string;
  updateFilter(label: string, url: string): void;
  eraseFilter(label: string): void;
  cleanFilter(): void;
  setFilters(filters: readonly Refinement[]): void;
  setSearchTerm(term: string): void;
}

export const [FilterProvider, useFilter] = createProvider((): Partial<Filters> => ({}));
