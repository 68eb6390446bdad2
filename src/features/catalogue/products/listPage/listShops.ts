import type { StyleVariable } from '@/theme/styleVariables';

import { listOrders, type SortOrder } from '../sortOrders';

/** Differences between the shops' product lists. */
export interface ListShop {
  readonly color: StyleVariable;
  readonly sortOptions: readonly SortOrder[];
  readonly hasAds: boolean;
  /** Whether the list can be filtered, not only sorted. */
  readonly hasFilterGroups: boolean;
  /** Whether the subcategory panel has the shop's colour. */
  readonly hasColoredPanel: boolean;
  /** Whether analytics gets a category's products again when the customer returns to them. */
  readonly reportsReturn: boolean;
  /** Must match the first page, which the shop's home loads: another size would skip products. */
  readonly offersPerPage: number;
}

export const groceryLists: ListShop = {
  color: '$ecommercePrimaryColor',
  sortOptions: listOrders.grocery,
  hasAds: true,
  hasFilterGroups: true,
  hasColoredPanel: false,
  reportsReturn: true,
  offersPerPage: 15,
};

/** Without `color`: these lists use that of the current shop. */
export const departmentLists: Omit<ListShop, 'color'> = {
  sortOptions: listOrders.departments,
  hasAds: false,
  hasFilterGroups: false,
  hasColoredPanel: true,
  reportsReturn: false,
  offersPerPage: 12,
};
