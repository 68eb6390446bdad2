import type { StyleVariable } from '@/theme/styleVariables';

import { listOrders, type SortOrder } from '../sortOrders';

/** What the lists of products do differently in a store. */
export interface ListShop {
  readonly color: StyleVariable;
  readonly sortOptions: readonly SortOrder[];
  readonly hasAds: boolean;
  /** The filters narrow the list, not only sort it. */
  readonly hasFilterGroups: boolean;
  /** The subcategories lie on the store's colour. */
  readonly hasColoredPanel: boolean;
  /** As large as the first page that the store's home asks for: others would skip products. */
  readonly offersPerPage: number;
}

export const groceryLists: ListShop = {
  color: '$ecommercePrimaryColor',
  sortOptions: listOrders.grocery,
  hasAds: true,
  hasFilterGroups: true,
  hasColoredPanel: false,
  offersPerPage: 15,
};

/** They wear the colour of the store that runs. */
export const departmentLists: Omit<ListShop, 'color'> = {
  sortOptions: listOrders.departments,
  hasAds: false,
  hasFilterGroups: false,
  hasColoredPanel: true,
  offersPerPage: 12,
};
