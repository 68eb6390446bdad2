/** Parameters and values of the search service. */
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
/** Interaction with a search result, as reported to the search service. */
export type SearchInteraction = typeof ZOVSearchEnum.PRODUCT_VIEW | typeof ZOVSearchEnum.ADD_TO_CART;

/** Sort order of search results. */
export type SortBy = (typeof ZOVSearchEnum.SORT_BY)[keyof typeof ZOVSearchEnum.SORT_BY];
