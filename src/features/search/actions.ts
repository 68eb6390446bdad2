export const ACTION_FETCH_PRODUCTS = 'PRODUCTS.FETCH_PRODUCTS';
export const ACTION_FETCH_PAGED_PRODUCTS = 'PRODUCTS.FETCH_PAGED_PRODUCTS';
export const ACTION_CLEAN_PAGED_PRODUCTS_DATA = 'PRODUCTS.CLEAN_PAGED_PRODUCTS_DATA';

interface Search {
  readonly searchTerm: string;
  readonly quantity: number;
  readonly cleanLastResults: boolean;
  readonly isSearchByCategory: boolean;
}

/** Searches products and opens the result. */
export const fetchProducts = (search: Search) => ({ type: ACTION_FETCH_PRODUCTS, payload: search }) as const;
/** Opens the products of a category, given by its path. */
export const fetchPagedProducts = (category: { readonly categoryLink: string }) =>
  ({ type: ACTION_FETCH_PAGED_PRODUCTS, payload: category }) as const;
/** Forgets the list of the category opened before. */
export const cleanPagedProductsData = () => ({ type: ACTION_CLEAN_PAGED_PRODUCTS_DATA }) as const;
