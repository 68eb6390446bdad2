import { useMemo, useState } from 'react';

import type { SortBy } from '@/core/enums/ZOVSearchEnum';
import type { ProductFilter } from '@/core/models/ProductFilter';

import type { SelectedFilter } from './actions';

/** Filter value with the fields that the filter modal needs. */
export interface FilterValueOption extends SelectedFilter {
  readonly title: string;
  readonly number: number;
  readonly enable: boolean;
}

export interface SearchCriteria {
  /** Selected values. */
  readonly filters: readonly FilterValueOption[];
  /** Null for the search service's default order. */
  readonly sort: SortBy | null;
}

const none: SearchCriteria = { filters: [], sort: null };

type Named = Pick<SelectedFilter, 'id' | 'name'>;
const isSame = (a: Named) => (b: Named) => a.id === b.id && a.name === b.name;

/** Holds the filters and the sort order selected for a term's results. A new term resets them. */
export function useSearchCriteria(term: string) {
  const [chosen, setChosen] = useState({ term, criteria: none });
  const change = (next: (now: SearchCriteria) => Partial<SearchCriteria>) =>
    setChosen((last) => {
      const now = last.term === term ? last.criteria : none;
      return { term, criteria: { ...now, ...next(now) } };
    });
  return {
    criteria: chosen.term === term ? chosen.criteria : none,
    /** Takes the option with its new `isSelected`. */
    setFilter: (option: FilterValueOption) =>
      change(({ filters }) => {
        const others = filters.filter((one) => !isSame(option)(one));
        return { filters: option.isSelected ? [...others, option] : others };
      }),
    setSort: (sort: SortBy | null) => change(() => ({ sort })),
    /** Clears the filters and keeps the sort order. */
    clear: () => change(() => ({ filters: none.filters })),
  };
}

/** Returns the filter groups of a search for the filter modal. */
export const useFilterSections = (groups: readonly ProductFilter[], ticked: SearchCriteria['filters']) =>
  useMemo(
    () =>
      groups.map(({ id: parentId, name: title, type, values }) => ({
        title,
        navItemList: (values ?? []).map((value): FilterValueOption => ({
          ...value,
          title: value.name,
          number: value.count,
          enable: true,
          parentId,
          type,
          isSelected: ticked.some(isSame(value)),
        })),
      })),
    [groups, ticked],
  );
