/*
 * Checks the calculated layout of the category list: how categories are grouped into rows, where
 * each row starts and which tab a scroll position selects. The tests share one set of seven
 * categories, which gives six rows, and differ in which collapsed category is open. Expected
 * heights follow the brand, since the sizes do.
 */
import { DiscountCategory } from '@/core/models/DiscountCategory';
import { IS_RU } from '@/environments/brand';

import {
  formatCategories,
  getCategoryHeight,
  getCategoryOffset,
  isGroup,
  rowAt,
  tabFor,
  tabsOf,
} from './categoryLayout';

const HEIGHT = IS_RU ? 470.5 : 470;
const GROUP = IS_RU ? 115 : 114;
const category = (id: number, isOpen = true) => Object.assign(new DiscountCategory({ name: `c${id}`, isOpen }), { id });

// 999 is the wholesale category. The customer has never bought in 3, 4 and 6.
const rows = formatCategories(
  [999, 1, 2]
    .map((id) => category(id))
    .concat(
      [3, 4].map((id) => category(id, false)),
      category(5),
      category(6, false),
    ),
);
/**
 * Sets the open id only on the group that contains it. With 4, the group of 3 and 4 is open and
 * the group of 6 stays closed; with null both are closed.
 */
const groupsWith = (openId: number | null) =>
  rows.filter(isGroup).map((group) => ({
    ...group,
    selectedCategoryId: group.collapsedCategories.some(({ id }) => id === openId) ? openId : null,
  }));

test('adjacent categories without purchases share a row', () => {
  expect(rows.map((row) => (isGroup(row) ? row.collapsedCategories.map(({ id }) => id) : row.id))).toEqual([
    999,
    1,
    2,
    [3, 4],
    5,
    [6],
  ]);
  // Ids and indexes count rows, not categories: category 6 is the seventh category but stands in
  // row 5.
  expect(rows.filter(isGroup).map(({ id, originalIndex }) => [id, originalIndex])).toEqual([
    ['3', 3],
    ['5', 5],
  ]);
});

test('an open category makes its group higher and moves the rows below', () => {
  const offset = (openId: number | null, index: number) => getCategoryOffset(groupsWith(openId), index, rows);
  expect(offset(null, 0)).toBe(93);
  // The header, the higher wholesale row and two ordinary rows lie above the first group.
  expect(offset(null, 3)).toBe(93 + 483 + 2 * HEIGHT);
  expect(offset(null, 4) - offset(null, 3)).toBe(GROUP);
  // Opening 4 adds a whole category less the overlap of 10, so row 4 moves down by 460 where a
  // category is 470 high.
  expect(offset(4, 4) - offset(null, 4)).toBe(HEIGHT - 10);
  expect(getCategoryHeight(rows[3]!, 999)).toBe(483 + GROUP - 10);
});

test('the scroll position selects the tab', () => {
  const closed = tabsOf(rows, groupsWith(null));
  expect(closed.map(({ name }) => name)).toEqual(['c999', 'c1', 'c2', undefined, 'c5', undefined]);
  expect(tabsOf(rows, groupsWith(4))[3]?.name).toBe('c4');

  const selected = (y: number, isAtEnd = false) => {
    const row = rowAt(y, closed, isAtEnd);
    return row === undefined ? undefined : tabFor(row, closed);
  };
  const top = (index: number) => closed[index]!.offset;
  // Row 1 counts as reached 200 points before its top. With its top at 576, position 375 still
  // gives tab 0 and 376 gives tab 1.
  expect([selected(0), selected(92), selected(top(1) - 201), selected(top(1) - 200)]).toEqual([0, 0, 0, 1]);
  // A closed group keeps the previous tab selected. So does a position below the last category.
  expect([selected(top(3) - 150), selected(top(5) + 1000)]).toEqual([2, undefined]);
  // The same last row has no name while its group is closed, so the end of the list selects tab 4
  // before it.
  expect(selected(top(5), true)).toBe(4);
});
