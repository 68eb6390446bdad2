import { ZOVSearchFilterUnityTypeEnum as Unit } from '@/core/enums/ZOVSearchFilterUnityTypeEnum';
import { getText } from '@/core/getText';
import type { ProductFilterValue } from '@/core/models/ProductFilter';
import { IS_RU } from '@/environments/brand';

import type { SelectedFilter } from './actions';
import type { Facet, FacetValue } from './SearchService';

/** Group of filters as shown on the screens. */
export interface FilterGroup {
  readonly id: string;
  readonly name: string;
  readonly type?: string | null | undefined;
  readonly values: readonly ProductFilterValue[];
}

const NEXT = '&filter=';
const CONTINUOUS = 'continuous';
const WHOLE_PRICE_PERCENT = 100;

function labelOf({ unN, min, max, label }: FacetValue) {
  if (unN === Unit.PERCENT) return getText('search-filters:discount-percentage:text', { percentage: min?.value });
  if (unN === Unit.REAL) {
    return getText('search-filters:price-sign:text', { minPrice: min?.value, maxPrice: max?.value });
  }
  return label ?? '';
}

/** Includes nested values. A product with 50 % off also matches 30 %, so each discount step counts those after it. */
const flatten = (values: readonly FacetValue[], isDiscount = false): ProductFilterValue[] =>
  values.flatMap((value, at) => [
    {
      id: value.id || value.unityId || '',
      name: labelOf(value),
      count: isDiscount ? values.slice(at).reduce((sum, { size }) => sum + Number(size), 0) : value.size,
      min: value.min?.value,
      max: isDiscount ? WHOLE_PRICE_PERCENT : value.max?.value,
      isSelected: value.selected,
    },
    ...flatten(value.filters ?? []),
  ]);

/** Moves one group behind `anchor`, or to the front if `anchor` is missing. Mutates the list. */
export function sortFilters<Group extends { readonly id: unknown }>(groups: Group[], moved: unknown, anchor: unknown) {
  const from = groups.findIndex(({ id }) => id === moved);
  const [group] = from < 0 ? [] : groups.splice(from, 1);
  if (group) groups.splice(groups.findIndex(({ id }) => id === anchor) + 1, 0, group);
  return groups;
}

/** Returns the filters for a result; undefined when the search service sent none. */
export function createFiltersList(
  facets: readonly Facet[] | null | undefined,
  blockedIds: readonly string[],
  discountId: string | undefined,
  categoryId: string | undefined,
): FilterGroup[] | undefined {
  if (!facets?.length) return undefined;
  const groups = facets
    .filter(({ id }) => !blockedIds.includes(id))
    .map(({ id, attribute, type, values }) => ({
      id,
      name: attribute,
      type,
      values: flatten(values, id === discountId).toSorted((a, b) => b.count - a.count),
    }));
  return sortFilters(groups, discountId, categoryId);
}

function expressionOf({ parentId, id, type, min, max }: SelectedFilter) {
  return type === CONTINUOUS ? `c:${parentId}:${id}:${min}:${max}` : `d:${parentId}:${id}`;
}

/**
 * Converts the selected values to the search service's format. In "ru" each starts with a separator, since the store's
 * department precedes them.
 */
export const formatFilters = (selected?: readonly SelectedFilter[] | null) =>
  (selected ?? []).map((value, at) => (IS_RU || at > 0 ? NEXT : '') + expressionOf(value)).join('');

/** Combines the filter that every search of a department contains with the selected values. */
export function departmentFilters(department: string, selected?: readonly SelectedFilter[] | null) {
  const ticked = formatFilters(selected);
  const isJoined = !department || !ticked || ticked.startsWith(NEXT) || department.endsWith(NEXT);
  return department + (isJoined ? '' : NEXT) + ticked;
}
