import { useMemo, useState } from 'react';

import type { SortBy } from '@/core/enums/ZOVSearchEnum';
import type { ProductFilter } from '@/models/ProductFilter';

import type { SelectedFilter } from './actions';

/** A value of a filter, as the filter's modal offers it. */
export interface FilterValueOption extends SelectedFilter {
  readonly title: string;
  readonly number: number;
  readonly enable: boolean;
}

export interface SearchCriteria {
  /** The ticked values. */
  readonly filters: readonly FilterValueOption[];
  /** Null leaves the order to the search service. */
  readonly sort: SortBy | null;
}

const none: SearchCriteria = { filters: [], sort: null };

type Named = Pick<SelectedFilter, 'id' | 'name'>;
const isSame = (a: Named) => (b: Named) => a.id === b.id && a.name === b.name;

/** The filters and the order that the customer has chosen for a term's results. Another term begins without. */
export function useSearchCriteria(term: string) {
  const [chosen, setChosen] = useState({ term, criteria: none });
  const change = (next: (now: SearchCriteria) => Partial<SearchCriteria>) =>
    setChosen((last) => {
      const now = last.term === term ? last.criteria : none;
      return { term, criteria: { ...now, ...next(now) } };
    });
  return {
    criteria: chosen.term === term ? chosen.criteria : none,
    /** Takes the option as it is to become. */
    setFilter: (option: FilterValueOption) =>
      change(({ filters }) => {
        const others = filters.filter((one) => !isSame(option)(one));
        return { filters: option.isSelected ? [...others, option] : others };
      }),
    setSort: (sort: SortBy | null) => change(() => ({ sort })),
    /** Unticks all; the order stays. */
    clear: () => change(() => ({ filters: none.filters })),
  };
}

/** The groups that a search answers with, for the filter's modal. */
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
