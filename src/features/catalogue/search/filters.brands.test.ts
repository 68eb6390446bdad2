/*
 * Checks how facets of the search service become filter groups, and how ticked values turn back
 * into a query. The helpers build small facets, so that each expectation can be worked out by hand
 * from the sizes passed in.
 */
import { IS_RU } from '@/environments/brand';

import { numbersAsText } from '../../../../test/numbersAsText';
import { createFiltersList, formatFilters } from './filters';
import type { Facet } from './SearchService';

/**
 * Makes one value per size, with its position as id. `more` is spread last, so it can add to or
 * replace the fields of each value.
 */
const facet = (id: string, sizes: readonly number[] = [1], more: object = {}): Facet => ({
  id,
  attribute: id,
  values: sizes.map((size, at) => ({ id: String(at), label: `${id} ${at}`, size, ...more })),
});
const list = (facets: readonly Facet[] | null) => createFiltersList(facets, ['blocked'], 'discount', 'category');

test('the filters of a search: blocked ones left out, discounts behind the categories', () => {
  const ids = (...names: string[]) => list(names.map((name) => facet(name)))?.map(({ id }) => id);
  expect(ids('discount', 'brand', 'blocked', 'category', 'price')).toEqual(['brand', 'category', 'discount', 'price']);
  // With no category to follow, the discounts go to the front.
  expect(ids('brand', 'discount')).toEqual(['discount', 'brand']);
  expect(ids('category', 'brand')).toEqual(['category', 'brand']);
  expect([list([]), list(null)]).toEqual([undefined, undefined]);
});

test('values say what they stand for, and how many products they leave', () => {
  const nested = { filters: [{ unityId: 'u', label: 'Cafés', size: 9, selected: true }] };
  const range = (unN: string) => ({ unN, min: { value: 10 }, max: { value: 20 } });
  // Nested values are flattened next to their parent and then sorted by count, which puts 'Cafés'
  // (9) before its parent (2).
  const [category, discount, price] =
    list([
      facet('category', [2], nested),
      numbersAsText(facet('discount', [5, 3, 2], range('%'))),
      facet('price', [1], range('rs')),
    ]) ?? [];
  expect(category?.values).toMatchObject([
    { id: 'u', name: 'Cafés', count: 9, isSelected: true },
    { id: '0', name: 'category 0', count: 2 },
  ]);
  // Each step adds the sizes from its own position on: 5 + 3 + 2 = 10, 3 + 2 = 5, then 2. The
  // upper end is 100 for discounts, whatever `max` the facet has.
  expect(discount?.values.map(({ name, count, max }) => [name, count, max])).toEqual([
    ['A partir de 10%', 10, 100],
    ['A partir de 10%', 5, 100],
    ['A partir de 10%', 2, 100],
  ]);
  expect(price?.values).toMatchObject([{ name: 'R$10 - R$20', min: 10, max: 20 }]);
});

test('ticked values go back to the search service', () => {
  const value = { id: '12', name: '', count: 1, parentId: '3' };
  const range = { ...value, id: '5', parentId: '7', type: 'continuous', min: 10, max: 20 };
  // Without the type 'continuous' a value is written as `d:` with no range. Only the separator
  // before the first value depends on the brand.
  expect(formatFilters([value, range])).toBe(`${IS_RU ? '&filter=' : ''}d:3:12&filter=c:7:5:10:20`);
  expect([formatFilters([]), formatFilters()]).toEqual(['', '']);
});
