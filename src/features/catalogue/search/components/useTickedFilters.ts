import { useMemo, useRef, useState } from 'react';

import type { ProductFilter } from '@/models/ProductFilter';

import type { SelectedFilter } from '../actions';

/** A value of a filter, as the filter's modal offers it. */
export interface FilterValueOption extends SelectedFilter {
  readonly title: string;
  readonly number: number;
  readonly enable: boolean;
}

type Ticks = Readonly<Record<string, FilterValueOption>>;

const keyOf = ({ id, name }: Pick<SelectedFilter, 'id' | 'name'>) => `${id}:${name}`;

/**
 * What the customer has ticked, by which the groups that a search answers with are marked. `current()` knows a change at
 * once: the modal reports several in one press.
 */
export function useTickedFilters(groups: readonly ProductFilter[]) {
  const [ticks, setTicks] = useState<Ticks>({});
  const latest = useRef(ticks);
  const change = (next: Ticks) => {
    latest.current = next;
    setTicks(next);
  };

  const sections = useMemo(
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
          isSelected: !!ticks[keyOf(value)]?.isSelected,
        })),
      })),
    [groups, ticks],
  );
  return {
    sections,
    isAny: Object.values(ticks).some(({ isSelected }) => isSelected),
    current: (): readonly FilterValueOption[] => Object.values(latest.current).filter(({ isSelected }) => isSelected),
    set: (option: FilterValueOption) => change({ ...latest.current, [keyOf(option)]: option }),
    clear: () => change({}),
  };
}
