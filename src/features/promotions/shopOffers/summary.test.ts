/*
 * Checks which offers the two selections for the shop's home pick, in what order and up to what
 * limit. The helpers build offers with ids such as "15-1", so an expected list shows category and
 * position at once.
 */
import { DiscountCategory } from '@/core/models/DiscountCategory';
import { Offer } from '@/core/models/Offer';

import { getSummaryProducts, getValidCategories } from './summary';

/**
 * The selections skip offers without promoValues, so these need data that passes that filter.
 */
const offersOf = (categoryId: number, count: number) =>
  Array.from({ length: count }, (_, i) => {
    const id = `${categoryId}-${i + 1}`;
    return new Offer({ id, categoryId, dynamicType: { code: 'DT02' }, price: { initialValue: 2, value: 1 } });
  });
const entriesOf = (ids: readonly number[], count: number) =>
  Object.fromEntries(ids.map((id) => [id, { promotions: offersOf(id, count) }]));
const categoriesOf = (ids: readonly number[], isOpen = true) =>
  ids.map((id) => Object.assign(new DiscountCategory({ name: `Nº ${id}`, isOpen }), { id }));
const idsOf = (items: ReturnType<typeof getSummaryProducts>) => items.map(({ offer }) => offer.id);

test('the strip shows four products per category with purchases, and twenty at most', () => {
  // Starting with 15 shows that the strip follows the category list and not the numbers. Five
  // categories of four fill the 20 places, so 16 is left out.
  const bought = [15, 11, 12, 13, 14, 16];
  const categories = [...categoriesOf([10], false), ...categoriesOf(bought)];
  const items = getSummaryProducts(categories, entriesOf([10, ...bought], 6));
  expect(idsOf(items)).toEqual([15, 11, 12, 13, 14].flatMap((id) => [1, 2, 3, 4].map((i) => `${id}-${i}`)));
  expect(items[0]).toMatchObject({ categoryId: 15, categoryName: 'Nº 15' });
});

test('the strip of personal offers shows the first offer of each category', () => {
  // Covers id 0, an empty entry, a null entry, and category 5, which has offers but is not in the
  // list.
  const held = { ...entriesOf([12, 0, 5], 2), 7: { promotions: [] }, 8: null };
  expect(idsOf(getValidCategories(categoriesOf([0, 12]), held))).toEqual(['0-1', '5-1', '12-1']);
  const many = Array.from({ length: 14 }, (_, i) => i + 1);
  expect(getValidCategories(categoriesOf(many), entriesOf(many, 1))).toHaveLength(10);
});
