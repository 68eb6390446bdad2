/*
 * Keeps the state of the product search, its suggestions, the category's list and the wine store's
 * products in one slice. Loaded pages are appended to the earlier ones, and each success moves a
 * page counter on by one. A new list therefore has to be cleaned before its first page arrives.
 * The search and the category's list share `hasLoadedAllProducts`, so starting either one resets
 * it.
 */
import type { CategoryProduct } from '@/core/models/CategoryProduct';
import type { FilterSection } from '@/core/models/FilterSection';
import type { ProductFilter } from '@/core/models/ProductFilter';
import type { ProductSuggestion } from '@/core/models/ProductSuggestion';
import { ACTION_FETCH_CATEGORIES_ADEGA, type fetchCategoriesAdega } from '@/features/catalogue/categories/actions';
import { appendProducts } from '@/features/catalogue/products/appendProducts';

import {
  ACTION_CATEGORY_WITHOUT_PRODUCTS,
  ACTION_CLEAN_NEXT_START_INDEX_TO_FETCH,
  ACTION_CLEAN_PAGED_PRODUCTS_DATA,
  ACTION_CLEAN_SEARCH_FILTER,
  ACTION_CLEAN_SEARCH_RESULTS_DATA,
  ACTION_CLEAN_SEARCH_SUGGESTIONS,
  ACTION_CLEAN_SUGGESTED_DATA,
  ACTION_FETCH_PAGED_PRODUCTS,
  ACTION_FETCH_PAGED_PRODUCTS_FAILED,
  ACTION_FETCH_PAGED_PRODUCTS_SUCCESS,
  ACTION_FETCH_PRODUCT_SAMPLE_FAILED,
  ACTION_FETCH_PRODUCT_SAMPLE_LOADING,
  ACTION_FETCH_PRODUCT_SAMPLE_SUCCESS,
  ACTION_FETCH_PRODUCTS,
  ACTION_FETCH_PRODUCTS_BY_CATEGORY_FAILED,
  ACTION_FETCH_PRODUCTS_BY_CATEGORY_SUCCESS,
  ACTION_FETCH_PRODUCTS_FAILED,
  ACTION_FETCH_PRODUCTS_SUCCESS,
  ACTION_FETCH_PRODUCTS_SUGGESTIONS_SUCCESS,
  ACTION_FETCH_SUGGESTIONS_SUCCESS,
  ACTION_HAS_LOADED_ALL_PRODUCTS,
  ACTION_HAS_SUGGESTED_TERM,
  ACTION_REMOVE_SELECTED_ITEM_FROM_SUGGESTION,
  ACTION_SET_ADEGA_PRODUCTS_LOADING,
  ACTION_SET_CATEGORY_RESULT_PAGE,
  ACTION_SET_SUGGESTED_PRODUCTS_LOADING,
  type Crumb,
  ON_LOAD,
  type SearchAction,
} from './actions';

type Products = readonly CategoryProduct[];

export interface SearchState {
  /** Loaded pages of the search. */
  readonly searchResult: Products;
  readonly suggestionsResult: readonly ProductSuggestion[];
  readonly productsSuggestionsResult: Products;
  readonly isLoadingSuggestedProducts: boolean;
  /**
   * Filters that came with the latest page; each page replaces them.
   */
  readonly searchFilters: readonly ProductFilter[];
  readonly isLoadingSearch: boolean;
  /** Next page to load, counted from 1. */
  readonly currentPage: number;
  /** Applies to the search and to the category's list. */
  readonly hasLoadedAllProducts: boolean;
  /**
   * Stays the customer's own term when all products are searched with `*`.
   */
  readonly lastSearchTerm: string;
  /** Term that the search service used instead of the last entered one. */
  readonly suggestedTerm: string | null | undefined;
  /** Whether the search had no results, so that all products are shown. */
  readonly categoryWithoutProducts: boolean;
  readonly isCategoryResultPage: boolean;
  /** Loaded pages of the category. */
  readonly productsList: Products;
  readonly filters: readonly FilterSection[];
  readonly crumbs: readonly Crumb[];
  /** Last loaded page of the category, counted from 0. */
  readonly lastFetchedPage: number;
  readonly isFetchingMoreProducts: boolean;
  /** Products of the wine store by category name. */
  readonly adegaCategoriesWithProducts: Readonly<Record<string, Products>>;
  /**
   * Rises by one with each wine category that loads, and starts again from 0 with `noWines`.
   */
  readonly nextCategoryWithProductsToFetch: number;
  readonly isLoadingAdegaProducts: boolean;
  readonly adegaProductSamples: Readonly<Record<string, Products>>;
  readonly isLoadingAdegaProductSamples: boolean;
}

declare module '@/core/state' {
  // Merges this slice into the shared `RootState` type, so that selectors can read `state.search`.
  interface RootState {
    search: SearchState;
  }
}

/**
 * These groups serve both the initial state and the cleaning actions, so a field added to a group
 * is reset in both places.
 */
const noSuggestions = { suggestionsResult: [], productsSuggestionsResult: [], isLoadingSuggestedProducts: false };
/**
 * `lastFetchedPage` starts at -1, so that the first loaded page makes it 0.
 */
const noCategory = { productsList: [], filters: [], crumbs: [], lastFetchedPage: -1, isFetchingMoreProducts: false };
const noWines = {
  adegaCategoriesWithProducts: {},
  nextCategoryWithProductsToFetch: 0,
  isLoadingAdegaProducts: false,
  adegaProductSamples: {},
  isLoadingAdegaProductSamples: false,
};
const initial: SearchState = {
  ...noWines,
  ...noSuggestions,
  ...noCategory,
  searchResult: [],
  searchFilters: [],
  isLoadingSearch: false,
  currentPage: 1,
  hasLoadedAllProducts: false,
  lastSearchTerm: '',
  suggestedTerm: '',
  categoryWithoutProducts: false,
  isCategoryResultPage: false,
};

/**
 * Removes only the first suggestion with this name: from a, b, a, removing a leaves b, a. Without
 * the check for -1, an unknown name would remove the last suggestion, because `toSpliced` counts
 * negative positions from the end.
 */
function withoutFirst(suggestions: readonly ProductSuggestion[], name: string) {
  const at = suggestions.findIndex((suggestion) => suggestion.name === name);
  return at < 0 ? suggestions : suggestions.toSpliced(at, 1);
}

/** Term that finds all products. It doesn't replace the customer's own term. */
const EVERYTHING = '*';

/**
 * Each case returns a new object and leaves the old state as it was.
 */
export function SearchReducer(
  state = initial,
  action: SearchAction | ReturnType<typeof fetchCategoriesAdega>,
): SearchState {
  switch (action.type) {
    // Starts a search from the initial state, except for the fields picked out here. A new field
    // that has to survive the start of a search must be added to them.
    case ON_LOAD: {
      const { adegaCategoriesWithProducts, adegaProductSamples } = state;
      const { suggestionsResult, productsSuggestionsResult } = state;
      // Keeps the category's list, to which the customer returns after the search.
      const { productsList, filters, crumbs, lastFetchedPage } = state;
      return {
        ...initial,
        adegaCategoriesWithProducts,
        adegaProductSamples,
        suggestionsResult,
        productsSuggestionsResult,
        productsList,
        filters,
        crumbs,
        lastFetchedPage,
        isLoadingSearch: true,
      };
    }
    case ACTION_FETCH_PRODUCTS: {
      const { searchTerm, cleanLastResults } = action.payload;
      // `state` still holds the previous term, which makes the comparison for `currentPage`
      // possible. With page 3 next, the same term without `cleanLastResults` keeps 3; another
      // term, or cleaning, goes back to 1.
      return {
        ...state,
        isLoadingSearch: true,
        hasLoadedAllProducts: false,
        lastSearchTerm: searchTerm === EVERYTHING ? state.lastSearchTerm : searchTerm,
        searchResult: cleanLastResults ? [] : state.searchResult,
        // A link may repeat the search while its results are open.
        currentPage: !cleanLastResults && searchTerm === state.lastSearchTerm ? state.currentPage : 1,
      };
    }
    // `currentPage` names the next page to load, so it goes from 1 to 2 after the first one.
    case ACTION_FETCH_PRODUCTS_SUCCESS:
      return {
        ...state,
        searchResult: appendProducts(state.searchResult, action.payload.results),
        searchFilters: action.payload.filters,
        isLoadingSearch: false,
        currentPage: state.currentPage + 1,
      };
    // `currentPage` stays, so that the failed page is still the next one.
    case ACTION_FETCH_PRODUCTS_FAILED:
      return { ...state, isLoadingSearch: false };
    case ACTION_HAS_SUGGESTED_TERM:
      return { ...state, suggestedTerm: action.payload };
    // Sets the replacement term together with the flag; `ACTION_CLEAN_SUGGESTED_DATA` resets both.
    case ACTION_CATEGORY_WITHOUT_PRODUCTS:
      return { ...state, categoryWithoutProducts: true, suggestedTerm: action.payload };
    case ACTION_CLEAN_SUGGESTED_DATA:
      return { ...state, categoryWithoutProducts: false, suggestedTerm: '' };
    case ACTION_HAS_LOADED_ALL_PRODUCTS:
      return { ...state, hasLoadedAllProducts: true };
    // Resets only the page number; the loaded results stay.
    case ACTION_CLEAN_NEXT_START_INDEX_TO_FETCH:
      return { ...state, currentPage: 1 };
    // Leaves the suggestions, the suggested term and `hasLoadedAllProducts` alone, which
    // `ACTION_CLEAN_SEARCH_RESULTS_DATA` resets as well.
    case ACTION_CLEAN_SEARCH_FILTER:
      return {
        ...state,
        searchFilters: [],
        searchResult: [],
        isLoadingSearch: false,
        currentPage: 1,
        categoryWithoutProducts: false,
      };
    // Keeps `lastSearchTerm` and the category's list.
    case ACTION_CLEAN_SEARCH_RESULTS_DATA:
      return {
        ...state,
        ...noSuggestions,
        searchResult: [],
        isLoadingSearch: false,
        hasLoadedAllProducts: false,
        categoryWithoutProducts: false,
        suggestedTerm: '',
        currentPage: 1,
      };
    case ACTION_SET_CATEGORY_RESULT_PAGE:
      return { ...state, isCategoryResultPage: action.payload.isCategory };
    case ACTION_FETCH_SUGGESTIONS_SUCCESS:
      return { ...state, suggestionsResult: action.payload };
    case ACTION_FETCH_PRODUCTS_SUGGESTIONS_SUCCESS:
      return { ...state, productsSuggestionsResult: action.payload };
    case ACTION_SET_SUGGESTED_PRODUCTS_LOADING:
      return { ...state, isLoadingSuggestedProducts: action.payload };
    case ACTION_REMOVE_SELECTED_ITEM_FROM_SUGGESTION:
      return { ...state, suggestionsResult: withoutFirst(state.suggestionsResult, action.payload) };
    case ACTION_CLEAN_SEARCH_SUGGESTIONS:
      return { ...state, ...noSuggestions, isLoadingSearch: false };
    // The loaded products stay, so that the next page can follow them. To restart the list,
    // dispatch `ACTION_CLEAN_PAGED_PRODUCTS_DATA` first.
    case ACTION_FETCH_PAGED_PRODUCTS:
      return { ...state, isFetchingMoreProducts: true };
    // The page number is counted here, not taken from the payload: -1 becomes 0, then 1. Each page
    // must therefore arrive once and in order.
    case ACTION_FETCH_PAGED_PRODUCTS_SUCCESS: {
      const { productsList, filters, crumbs } = action.payload;
      return {
        ...state,
        productsList: appendProducts(state.productsList, productsList),
        filters,
        crumbs,
        lastFetchedPage: state.lastFetchedPage + 1,
        isFetchingMoreProducts: false,
        isLoadingSearch: false,
      };
    }
    // `lastFetchedPage` stays, so that the same page can be requested again.
    case ACTION_FETCH_PAGED_PRODUCTS_FAILED:
      return { ...state, isFetchingMoreProducts: false };
    // Clears the shared flag too: if it were left from a finished search or list, the new list
    // would count as complete.
    case ACTION_CLEAN_PAGED_PRODUCTS_DATA:
      return { ...state, ...noCategory, hasLoadedAllProducts: false };
    // Dispatched when the wine store's home opens: the loaded wines may be from another store.
    case ACTION_FETCH_CATEGORIES_ADEGA:
      return { ...state, ...noWines };
    case ACTION_SET_ADEGA_PRODUCTS_LOADING:
      return { ...state, isLoadingAdegaProducts: action.payload };
    // Products are stored under the category's key, and loading a key again replaces them. The
    // counter moves on in the same step, for example from 2 to 3.
    case ACTION_FETCH_PRODUCTS_BY_CATEGORY_SUCCESS: {
      const { key, products } = action.payload;
      return {
        ...state,
        adegaCategoriesWithProducts: { ...state.adegaCategoriesWithProducts, [key]: products },
        nextCategoryWithProductsToFetch: state.nextCategoryWithProductsToFetch + 1,
        isLoadingAdegaProducts: false,
      };
    }
    // The counter stays, so the failed category isn't skipped.
    case ACTION_FETCH_PRODUCTS_BY_CATEGORY_FAILED:
      return { ...state, isLoadingAdegaProducts: false };
    case ACTION_FETCH_PRODUCT_SAMPLE_LOADING:
      return { ...state, isLoadingAdegaProductSamples: action.payload };
    // Replaces all samples at once, unlike the categories above, which are added one by one.
    case ACTION_FETCH_PRODUCT_SAMPLE_SUCCESS:
      return { ...state, adegaProductSamples: action.payload, isLoadingAdegaProductSamples: false };
    case ACTION_FETCH_PRODUCT_SAMPLE_FAILED:
      return { ...state, isLoadingAdegaProductSamples: false };
    // Redux passes every action to each reducer; returning the same object tells subscribers that
    // nothing changed here.
    default:
      return state;
  }
}
