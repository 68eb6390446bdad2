import { Platform } from 'react-native';

import type { KnownCategory } from '@/core/models/DiscountCategory';
import { WHOLESALE_CATEGORY_ID } from '@/core/models/Offer';
import { brandSelect } from '@/environments/brand';

import { DISCOUNT_CARD } from '../card/offerCardSize';

// All sizes are in points, and fixed: the list computes its layout without measuring.

/** Scroll offset at which the tabs appear and the header collapses. Also the top of the first row. */
export const TAB_VISIBLE_HEIGHT = 93;
/** Height of the filter bar above the rows. */
export const FILTER_HEIGHT = 48;
/** A row counts as reached this far before its top. */
export const CATEGORY_PADDING = 200;
export const OFFER_CARD_WIDTH = DISCOUNT_CARD.width + 16;
/** Height of the tabs, which overlap the list. */
export const TABS_HEIGHT = 45;
const CATEGORY_HEIGHT = DISCOUNT_CARD.height + brandSelect({ ru: 106.5, ke: 106 });
const WHOLESALE_CATEGORY_HEIGHT = DISCOUNT_CARD.height + 119;
const COLLAPSED_CATEGORIES_HEIGHT = brandSelect({ ru: 115, ke: 114 });
/** How far an open category overlaps the bottom of its group. */
const COLLAPSED_CATEGORIES_OVERLAP = 10;

/** Renders fewer rows ahead on such phones. */
export const IS_OLD_ANDROID = Platform.OS === 'android' && Number(Platform.Version) < 26;

/** Adjacent categories in which the customer has never bought. */
export interface CategoryGroup {
  readonly id: string;
  /** Index of the row. */
  readonly originalIndex: number;
  readonly collapsedCategories: readonly KnownCategory[];
}
/** Group with the id of its open category, if any. */
export interface GroupState extends CategoryGroup {
  readonly selectedCategoryId: number | null;
}
export type CategoryRow = KnownCategory | CategoryGroup;

export const isGroup = (row: CategoryRow): row is CategoryGroup => 'collapsedCategories' in row;

/** Returns a row for each category that the customer buys from, and one for each group between them. */
export function formatCategories(categories: readonly KnownCategory[]) {
  const rows: CategoryRow[] = [];
  for (const category of categories) {
    const last = rows.at(-1);
    if (category.isOpen) rows.push(category);
    else if (last && isGroup(last)) {
      rows[rows.length - 1] = { ...last, collapsedCategories: [...last.collapsedCategories, category] };
    } else rows.push({ id: String(rows.length), originalIndex: rows.length, collapsedCategories: [category] });
  }
  return rows;
}

const heightOfCategory = (id: number | string | null | undefined) =>
  id === WHOLESALE_CATEGORY_ID ? WHOLESALE_CATEGORY_HEIGHT : CATEGORY_HEIGHT;

/** `categoryId` is the id of the row itself, or of the group's open category. */
export function getCategoryHeight(row: CategoryRow, categoryId?: number | string | null) {
  if (!isGroup(row)) return heightOfCategory(categoryId);
  if (categoryId == null) return COLLAPSED_CATEGORIES_HEIGHT;
  return heightOfCategory(categoryId) + COLLAPSED_CATEGORIES_HEIGHT - COLLAPSED_CATEGORIES_OVERLAP;
}

const heightOf = (row: CategoryRow, groups: readonly GroupState[]) =>
  getCategoryHeight(row, isGroup(row) ? groups.find(({ id }) => id === row.id)?.selectedCategoryId : row.id);

/** Returns the offset of a row, without the separator lines. */
export const getCategoryOffset = (groups: readonly GroupState[], index: number, rows: readonly CategoryRow[]) =>
  rows.slice(0, index).reduce((offset, row) => offset + heightOf(row, groups), TAB_VISIBLE_HEIGHT);

export const isValidIndex = (index: number, list: readonly unknown[]) => index >= 0 && index < list.length;

interface Indexed {
  readonly scrollToIndex: (target: { readonly index: number; readonly animated: boolean }) => void;
}

export function scrollToIndex(
  index: number,
  list: readonly unknown[],
  reference: { readonly current: Indexed | null } | undefined,
  delayMs = 0,
) {
  if (!isValidIndex(index, list)) return;
  setTimeout(() => reference?.current?.scrollToIndex({ index, animated: true }), delayMs);
}

/** Returns the tab of each row. A group without an open category has no name, and so no visible tab. */
export function tabsOf(rows: readonly CategoryRow[], groups: readonly GroupState[]) {
  return rows.map((row, index) => {
    const offset = getCategoryOffset(groups, index, rows);
    if (!isGroup(row)) return { name: row.name, offset };
    const open = groups.find(({ id }) => id === row.id)?.selectedCategoryId;
    return { name: row.collapsedCategories.find(({ id }) => id === open)?.name, offset };
  });
}
type Tab = ReturnType<typeof tabsOf>[number];

/** Returns the index of the row at a scroll offset; undefined at the last row, unless the list is at its end. */
export function rowAt(offset: number, tabs: readonly Tab[], isAtEnd: boolean) {
  if (isAtEnd) return tabs.length - 1;
  if (offset < TAB_VISIBLE_HEIGHT) return 0;
  const next = tabs.findIndex((tab) => offset < tab.offset - CATEGORY_PADDING);
  return next > 0 ? next - 1 : undefined;
}

/** Returns the tab to select for a row: its own, or the one before it if it has none. */
export const tabFor = (row: number, tabs: readonly Tab[]) => {
  if (tabs[row]?.name) return row;
  return row > 0 ? row - 1 : Math.min(row + 1, tabs.length - 1);
};
