import type { StyleVariable } from '@/theme/styleVariables';

interface SortOption {
  readonly title: string;
  /** What the back-end calls it. */
  readonly value: string;
}

/** What the lists of products do differently in a store. */
export interface ListShop {
  readonly color: StyleVariable;
  readonly sortOptions: readonly SortOption[];
  readonly hasAds: boolean;
  /** The filters narrow the list, not only sort it. */
  readonly hasFilterGroups: boolean;
  /** The subcategories lie on the store's colour. */
  readonly hasColoredPanel: boolean;
  /** As large as the first page that the store's home asks for: others would skip products. */
  readonly offersPerPage: number;
}

const priciest: SortOption = { title: 'filter:text:sort:price-1', value: 'priceDesc' };
const cheapest: SortOption = { title: 'filter:text:sort:price-2', value: 'priceAsc' };
const byName: readonly SortOption[] = [
  { title: 'filter:text:sort:az', value: 'sort_name asc' },
  { title: 'filter:text:sort:za', value: 'sort_name desc' },
];

export const groceryLists: ListShop = {
  color: '$ecommercePrimaryColor',
  sortOptions: [priciest, cheapest, ...byName, { title: 'filter:text:sort:promotion', value: 'offer' }],
  hasAds: true,
  hasFilterGroups: true,
  hasColoredPanel: false,
  offersPerPage: 15,
};

/** They wear the colour of the store that runs. */
export const departmentLists: Omit<ListShop, 'color'> = {
  sortOptions: [cheapest, priciest, ...byName],
  hasAds: false,
  hasFilterGroups: false,
  hasColoredPanel: true,
  offersPerPage: 12,
};
