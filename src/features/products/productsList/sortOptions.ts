/** The orders of a category's products and of the offers, and what the back-end calls them. */
export const sortOptions = [
  { title: 'filter:text:sort:price-1', value: 'priceDesc' },
  { title: 'filter:text:sort:price-2', value: 'priceAsc' },
  { title: 'filter:text:sort:az', value: 'sort_name asc' },
  { title: 'filter:text:sort:za', value: 'sort_name desc' },
  { title: 'filter:text:sort:promotion', value: 'offer' },
] as const;
