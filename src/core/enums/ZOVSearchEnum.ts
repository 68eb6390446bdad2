/** What the search service is asked with. */
export const ZOVSearchEnum = {
  RESULTS_PER_PAGE: 10,
  SHOW_ONLY_AVALIABLE: false,
  ALLOW_REDIRECT: true,
  SORT_BY: { RELEVANCE: 'relevance', ASC_PRICE: 'ascPrice', DESC_PRICE: 'descPrice', DESC_SOLD: 'descSold' },
  SEARCH_ALL_PRODUCTS: 'search:all',
  SOURCE: 'app',
  PRODUCT_VIEW: 'PRODUCT_VIEW',
  ADD_TO_CART: 'ADD_TO_CART',
} as const;
/** What a customer did with a product that a search found. */
export type SearchInteraction = typeof ZOVSearchEnum.PRODUCT_VIEW | typeof ZOVSearchEnum.ADD_TO_CART;

/** An order of the search service's answers. */
export type SortBy = (typeof ZOVSearchEnum.SORT_BY)[keyof typeof ZOVSearchEnum.SORT_BY];
