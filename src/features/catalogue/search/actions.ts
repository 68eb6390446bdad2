import type { ActionsOf } from '@/core/ActionsOf';
import { type SortBy, ZOVSearchEnum } from '@/core/enums/ZOVSearchEnum';
import type { CategoryProduct } from '@/core/models/CategoryProduct';
import type { FilterSection } from '@/core/models/FilterSection';
import type { ProductFilter, ProductFilterValue } from '@/core/models/ProductFilter';
import type { ProductSuggestion } from '@/core/models/ProductSuggestion';
import type { FromShowcase } from '@/core/navigation/shopParams';

import type { SearchResponse } from './SearchService';

export const ON_LOAD = 'PRODUCTS.ON_LOAD';
export const ACTION_FETCH_PRODUCTS = 'PRODUCTS.FETCH_PRODUCTS';
export const ACTION_FETCH_PRODUCTS_SUCCESS = 'PRODUCTS.FETCH_PRODUCTS_SUCCESS';
export const ACTION_FETCH_PRODUCTS_FAILED = 'PRODUCTS.FETCH_PRODUCTS_FAILED';
export const ACTION_FETCH_PRODUCTS_SUGGESTIONS = 'PRODUCTS.FETCH_PRODUCTS_SUGGESTIONS';
export const ACTION_FETCH_SUGGESTIONS_SUCCESS = 'PRODUCTS.FETCH_SUGGESTIONS_SUCCESS';
export const ACTION_FETCH_PRODUCTS_SUGGESTIONS_SUCCESS = 'PRODUCTS.FETCH_PRODUCTS_SUGGESTIONS_SUCCESS';
export const ACTION_SET_SUGGESTED_PRODUCTS_LOADING = 'PRODUCTS.SET_SUGGESTED_PRODUCTS_LOADING';
export const ACTION_FETCH_PRODUCTS_WITHOUT_SEARCH_TERM = 'PRODUCTS.FETCH_PRODUCTS_WITHOUT_SEARCH_TERM';
export const ACTION_REMOVE_SELECTED_ITEM_FROM_SUGGESTION = 'PRODUCTS.REMOVE_SELECTED_ITEM_FROM_SUGGESTION';
export const ACTION_CLEAN_SEARCH_SUGGESTIONS = 'PRODUCTS._ACTION_CLEAN_SEARCH_SUGGESTIONS';
export const ACTION_FETCH_PAGED_PRODUCTS = 'PRODUCTS.FETCH_PAGED_PRODUCTS';
export const ACTION_FETCH_PAGED_PRODUCTS_SUCCESS = 'PRODUCTS.FETCH_PAGED_PRODUCTS_SUCCESS';
export const ACTION_FETCH_PAGED_PRODUCTS_FAILED = 'PRODUCTS.FETCH_PAGED_PRODUCTS_FAILED';
export const ACTION_CLEAN_PAGED_PRODUCTS_DATA = 'PRODUCTS.CLEAN_PAGED_PRODUCTS_DATA';
export const ACTION_CLEAN_SEARCH_RESULTS_DATA = 'PRODUCTS.CLEAN_SEARCH_RESULTS_DATA';
export const ACTION_CLEAN_SEARCH_FILTER = 'PRODUCTS.CLEAN_SEARCH_FILTER';
export const ACTION_CLEAN_NEXT_START_INDEX_TO_FETCH = 'PRODUCTS.ACTION_CLEAN_NEXT_START_INDEX_TO_FETCH';
export const ACTION_SET_CATEGORY_RESULT_PAGE = 'PRODUCTS.ACTION_SET_CATEGORY_RESULT_PAGE';
export const ON_SEARCH_SUCCESS = 'PRODUCTS.ON_SEARCH_SUCCESS';
export const ACTION_HAS_LOADED_ALL_PRODUCTS = 'PRODUCTS.HAS_LOADED_ALL_PRODUCTS';
export const ACTION_CATEGORY_WITHOUT_PRODUCTS = 'PRODUCTS.CATEGORY_WITHOUT_PRODUCTS';
export const ACTION_HAS_SUGGESTED_TERM = 'PRODUCTS.HAS_SUGGESTED_TERM';
export const ACTION_CLEAN_SUGGESTED_DATA = 'PRODUCTS.CLEAN_SUGGESTED_DATA';
export const ACTION_FETCH_PRODUCTS_BY_CATEGORY = 'PRODUCTS.FETCH_PRODUCTS_BY_CATEGORY';
export const ACTION_FETCH_PRODUCTS_BY_CATEGORY_SUCCESS = 'PRODUCTS.FETCH_PRODUCTS_BY_CATEGORY_SUCCESS';
export const ACTION_FETCH_PRODUCTS_BY_CATEGORY_FAILED = 'PRODUCTS.FETCH_PRODUCTS_BY_CATEGORY_FAILED';
export const ACTION_SET_ADEGA_PRODUCTS_LOADING = 'PRODUCTS.SET_IS_LOADING_ADEGA_PRODUCTS';
export const ACTION_FETCH_PRODUCT_SAMPLE_SUCCESS = 'PRODUCTS.FETCH_PRODUCT_SAMPLE_SUCCESS';
export const ACTION_FETCH_PRODUCT_SAMPLE_FAILED = 'PRODUCTS.FETCH_PRODUCT_SAMPLE_FAILED';
export const ACTION_FETCH_PRODUCT_SAMPLE_LOADING = 'PRODUCTS.FETCH_PRODUCT_SAMPLE_LOADING';

/** Filter value selected by the customer, with the id and type of its filter. */
export interface SelectedFilter extends ProductFilterValue {
  readonly parentId: string;
  readonly type?: string | null;
}

interface Search extends FromShowcase {
  readonly searchTerm: string;
  /** Page size. */
  readonly quantity?: number;
  readonly searchFilters?: readonly SelectedFilter[] | undefined;
  /** Whether to drop the results of the previous search. */
  readonly cleanLastResults?: boolean;
  readonly navigateToSearchResult?: boolean;
  /** Whether `searchTerm` is a category's name. */
  readonly isSearchByCategory?: boolean;
  /** Null for the search service's default order. */
  readonly sortBy?: SortBy | null;
  /** Whether this loads the next page of a shown result. */
  readonly isPagination?: boolean;
}

interface CategoryPage extends FromShowcase {
  /** The category's path, which may end in a query. */
  readonly categoryLink: string;
  readonly subcategory?: unknown;
  /** Last loaded page, counted from 0; undefined to load the first page. */
  readonly page?: number;
  readonly quantity?: number;
  /** A value of `listOrders`. */
  readonly filterParam?: string | undefined;
  /** Defaults to true. */
  readonly navigateToProductsList?: boolean;
  readonly selectedFilters?: unknown;
}

export interface Crumb {
  readonly name: string;
  readonly link: string;
}

export interface SearchSuccess {
  readonly productsFromLinx: readonly { readonly id: string; readonly trackingId?: string | undefined }[];
  readonly filters: readonly ProductFilter[];
  readonly pagination?: SearchResponse['pagination'];
  readonly fetchProductsAction: ReturnType<typeof fetchProducts>;
  /** Selected filters in the search service's format. */
  readonly selectedFilters?: string | null | undefined;
}

type ProductsByCategory = Readonly<Record<string, readonly CategoryProduct[]>>;

/** Dispatched when the search screen opens. */
export const onLoad = () => ({ type: ON_LOAD }) as const;

/** Searches products and opens the results, unless `navigateToSearchResult` is false. */
export const fetchProducts = ({
  searchTerm,
  quantity,
  searchFilters,
  cleanLastResults,
  navigateToSearchResult = true,
  isSearchByCategory = false,
  sortBy = ZOVSearchEnum.SORT_BY.RELEVANCE,
  analyticsShowcaseData,
  isPagination,
}: Search) =>
  ({
    type: ACTION_FETCH_PRODUCTS,
    payload: {
      searchTerm,
      quantity,
      searchFilters,
      cleanLastResults,
      navigateToSearchResult,
      isSearchByCategory,
      sortBy,
      analyticsShowcaseData,
      isPagination,
      isSearch: true,
    },
  }) as const;
export const fetchProductsSuccess = (results: readonly CategoryProduct[], filters: readonly ProductFilter[]) =>
  ({ type: ACTION_FETCH_PRODUCTS_SUCCESS, payload: { results, filters } }) as const;
export const fetchProductsFailed = () => ({ type: ACTION_FETCH_PRODUCTS_FAILED }) as const;

/** Dispatched when the search service has responded; the prices are loaded next. */
export const onSearchSuccess = (result: SearchSuccess) => ({ type: ON_SEARCH_SUCCESS, payload: result }) as const;
export const hasLoadedAllProducts = () => ({ type: ACTION_HAS_LOADED_ALL_PRODUCTS }) as const;
/** Marks a search without results, which shows all products instead. */
export const categoryWithoutProducts = (suggestedTerm?: string) =>
  ({ type: ACTION_CATEGORY_WITHOUT_PRODUCTS, payload: suggestedTerm }) as const;
/** Stores the term that the search service used instead of the entered one; null when it was unchanged. */
export const hasSuggestedTerm = (term: string | null) => ({ type: ACTION_HAS_SUGGESTED_TERM, payload: term }) as const;
export const cleanSuggestedData = () => ({ type: ACTION_CLEAN_SUGGESTED_DATA }) as const;
export const cleanSearchResultData = () => ({ type: ACTION_CLEAN_SEARCH_RESULTS_DATA }) as const;
export const cleanSearchFilter = () => ({ type: ACTION_CLEAN_SEARCH_FILTER }) as const;
/** Makes the next search load the first page. */
export const cleanNextStartIndexToFetch = () => ({ type: ACTION_CLEAN_NEXT_START_INDEX_TO_FETCH }) as const;
export const setCategoryResultPage = ({ isCategory }: { readonly isCategory: boolean }) =>
  ({ type: ACTION_SET_CATEGORY_RESULT_PAGE, payload: { isCategory } }) as const;

/** Loads suggested terms and products for the text entered so far. */
export const fetchSuggestions = (searchTerm: string, quantity?: number) =>
  ({ type: ACTION_FETCH_PRODUCTS_SUGGESTIONS, payload: { searchTerm, quantity, isSearch: false } }) as const;
/** Like `fetchSuggestions`, but leaves the entered term out of the suggested terms. */
export const fetchSuggestionsWithoutSearchTerm = (searchTerm: string, quantity = 0) =>
  ({ type: ACTION_FETCH_PRODUCTS_WITHOUT_SEARCH_TERM, payload: { searchTerm, quantity, isSearch: false } }) as const;
export const fetchSuggestionsSuccess = (terms: readonly ProductSuggestion[]) =>
  ({ type: ACTION_FETCH_SUGGESTIONS_SUCCESS, payload: terms }) as const;
export const fetchProductsSuggestionsSuccess = (products: readonly CategoryProduct[]) =>
  ({ type: ACTION_FETCH_PRODUCTS_SUGGESTIONS_SUCCESS, payload: products }) as const;
export const setSuggestedProductsLoading = (isLoading: boolean) =>
  ({ type: ACTION_SET_SUGGESTED_PRODUCTS_LOADING, payload: isLoading }) as const;
export const removeSelectedItemFromSuggestion = (name: string) =>
  ({ type: ACTION_REMOVE_SELECTED_ITEM_FROM_SUGGESTION, payload: name }) as const;
export const cleanSuggestions = () => ({ type: ACTION_CLEAN_SEARCH_SUGGESTIONS }) as const;

/** Loads a page of a category's products. */
export const fetchPagedProducts = (page: CategoryPage) =>
  ({ type: ACTION_FETCH_PAGED_PRODUCTS, payload: page }) as const;
export const fetchPagedProductsSuccess = (
  productsList: readonly CategoryProduct[],
  filters: readonly FilterSection[],
  crumbs: readonly Crumb[],
) => ({ type: ACTION_FETCH_PAGED_PRODUCTS_SUCCESS, payload: { productsList, filters, crumbs } }) as const;
export const fetchPagedProductsFailed = (error: unknown) =>
  ({ type: ACTION_FETCH_PAGED_PRODUCTS_FAILED, payload: error }) as const;
/** Clears the list of the previous category. */
export const cleanPagedProductsData = () => ({ type: ACTION_CLEAN_PAGED_PRODUCTS_DATA }) as const;

/** Loads the first products of the wine store's next category. */
export const fetchProductByCategory = () => ({ type: ACTION_FETCH_PRODUCTS_BY_CATEGORY }) as const;
export const fetchProductByCategorySuccess = ({
  key,
  products,
}: {
  /** The category's name. */
  readonly key: string;
  readonly products: readonly CategoryProduct[];
}) => ({ type: ACTION_FETCH_PRODUCTS_BY_CATEGORY_SUCCESS, payload: { key, products } }) as const;
export const fetchProductByCategoryFailed = (error: unknown) =>
  ({ type: ACTION_FETCH_PRODUCTS_BY_CATEGORY_FAILED, payload: error }) as const;
export const setAdegaProductsIsLoading = (isLoading: boolean) =>
  ({ type: ACTION_SET_ADEGA_PRODUCTS_LOADING, payload: isLoading }) as const;
export const fetchProductSamplesSuccess = (samples: ProductsByCategory) =>
  ({ type: ACTION_FETCH_PRODUCT_SAMPLE_SUCCESS, payload: samples }) as const;
export const fetchProductSamplesFailed = (error: unknown) =>
  ({ type: ACTION_FETCH_PRODUCT_SAMPLE_FAILED, payload: error }) as const;
export const setProductSamplesInLoading = (isLoading: boolean) =>
  ({ type: ACTION_FETCH_PRODUCT_SAMPLE_LOADING, payload: isLoading }) as const;

export type SearchAction = ActionsOf<typeof import('./actions')>;
