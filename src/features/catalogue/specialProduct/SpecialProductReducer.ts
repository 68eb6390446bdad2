/*
 * Keeps the state of one special's page: banner and tabs, the products loaded so far, and the
 * chosen filters and sort order. Opening a special starts almost from `initial`, while a new term,
 * filter or sort order spreads `restarted` over the state, which empties the list and returns to
 * page 1 but keeps banner and tabs. Each loaded page is then appended and moves `currentPage` on
 * by one. A failed page leaves that number alone, so the same page can be asked for again.
 */
import { type SortBy, ZOVSearchEnum } from '@/core/enums/ZOVSearchEnum';
import type { CategoryProduct } from '@/core/models/CategoryProduct';
import type { FilterSection } from '@/core/models/FilterSection';
import { appendProducts } from '@/features/catalogue/products/appendProducts';

import {
  ACTION_CATEGORIE_HAS_NO_PRODUCTS,
  ACTION_CLEAR_DATA,
  ACTION_CLEAR_FILTERS,
  ACTION_FETCH_S3,
  ACTION_FETCH_S3_ADEGA,
  ACTION_FETCH_S3_FAILED,
  ACTION_FETCH_S3_SUCCESS,
  ACTION_FETCH_SPECIAL_PRODUCTS,
  ACTION_FETCH_SPECIAL_PRODUCTS_FAILED,
  ACTION_FETCH_SPECIAL_PRODUCTS_SUCCESS,
  ACTION_FILTER_PRODUCTS,
  ACTION_HAS_LOADED_ALL_PRODUCTS,
  ACTION_SET_BANNER_IN_LOADING,
  ACTION_SORT_PRODUCTS,
  ACTION_UPDATE_S3,
  type SpecialFilter,
  type SpecialMenu,
  type SpecialProductAction,
} from './actions';

export interface SpecialProductState {
  /** Loaded pages of the selected term. */
  readonly products: readonly CategoryProduct[];
  /** The tabs, with their tags. */
  readonly categories: readonly SpecialMenu[];
  /**
   * Groups that came with the last loaded page; each success replaces them.
   */
  readonly filters: readonly FilterSection<SpecialFilter>[];
  /**
   * Kept apart from `filters`, so the selection outlasts the groups being replaced by a newly
   * loaded page.
   */
  readonly selectedFilters: readonly SpecialFilter[];
  readonly sortOption: SortBy;
  /** The term whose products are shown. */
  readonly selectedSubCategory: string | null;
  readonly bannerImg: string;
  readonly hasLoadedAllProducts: boolean;
  readonly isLoadingInitialProducts: boolean;
  readonly isFetchingMoreProducts: boolean;
  readonly categorieHasNoProducts: boolean;
  /** Whether the banner and the tabs are still loading. */
  readonly bannerIsLoading: boolean;
  /** Banner that opened the page, for analytics. */
  readonly bannerName: string;
  /** Next page to load, counted from 1. */
  readonly currentPage: number;
  /** Whether the last page failed to load. */
  readonly hasFailed: boolean;
}

/**
 * Adds this slice to the type of the root state from here, so selectors can read
 * `state.specialProduct` with its type.
 */
declare module '@/core/state' {
  interface RootState {
    specialProduct: SpecialProductState;
  }
}

/** State of a list that reloads from its first page. */
const restarted = {
  products: [],
  currentPage: 1,
  isLoadingInitialProducts: true,
  isFetchingMoreProducts: false,
  hasLoadedAllProducts: false,
  categorieHasNoProducts: false,
  hasFailed: false,
};

/**
 * Not loading yet, unlike `restarted`, because no term has been selected.
 */
const initial: SpecialProductState = {
  ...restarted,
  isLoadingInitialProducts: false,
  categories: [],
  filters: [],
  selectedFilters: [],
  sortOption: ZOVSearchEnum.SORT_BY.RELEVANCE,
  selectedSubCategory: null,
  bannerImg: '',
  bannerIsLoading: false,
  bannerName: '',
};

/**
 * Compares by value, because filters are copied with a new `isSelected` and a copy is never the
 * same object.
 */
export const isSameFilter = (a: SpecialFilter, b: SpecialFilter) => a.id === b.id && a.name === b.name;

export function SpecialProductReducer(state = initial, action: SpecialProductAction): SpecialProductState {
  switch (action.type) {
    case ACTION_FETCH_S3:
    case ACTION_FETCH_S3_ADEGA:
      // Resets the list, since another special may still be open. The filter page keeps its sort order.
      return { ...initial, sortOption: state.sortOption, bannerName: action.payload.bannerName ?? '' };
    case ACTION_FETCH_S3_SUCCESS: {
      const { bannerImg, categories } = action.payload;
      // Tabs already in the state win over the loaded ones. Loading again for another term
      // therefore updates the banner but leaves the row of tabs as it was.
      return {
        ...state,
        bannerImg,
        categories: state.categories.length > 0 ? state.categories : categories,
        bannerIsLoading: false,
      };
    }
    case ACTION_FETCH_S3_FAILED:
      return { ...state, bannerIsLoading: false };
    case ACTION_SET_BANNER_IN_LOADING:
      return { ...state, bannerIsLoading: action.payload };
    case ACTION_FETCH_SPECIAL_PRODUCTS:
      return { ...state, isFetchingMoreProducts: true };
    case ACTION_FETCH_SPECIAL_PRODUCTS_SUCCESS:
      // The first success finds `currentPage` at 1, adds its products and leaves 2 as the next
      // page to load.
      return {
        ...state,
        products: appendProducts(state.products, action.payload.products),
        filters: action.payload.filters,
        currentPage: state.currentPage + 1,
        isFetchingMoreProducts: false,
        isLoadingInitialProducts: false,
        hasFailed: false,
      };
    case ACTION_FETCH_SPECIAL_PRODUCTS_FAILED:
      // Products already loaded stay, and so does `currentPage`.
      return { ...state, isFetchingMoreProducts: false, isLoadingInitialProducts: false, hasFailed: true };
    case ACTION_HAS_LOADED_ALL_PRODUCTS:
      // Ends both loading flags itself, so it doesn't depend on a success action coming first.
      return {
        ...state,
        hasLoadedAllProducts: true,
        isFetchingMoreProducts: false,
        isLoadingInitialProducts: false,
      };
    case ACTION_CATEGORIE_HAS_NO_PRODUCTS:
      return { ...state, categorieHasNoProducts: true };
    case ACTION_UPDATE_S3:
      // `restarted` must come after `state` to overwrite it. The filters belong to the old term
      // and are dropped, while the sort order stays.
      return { ...state, ...restarted, selectedSubCategory: action.payload, filters: [], selectedFilters: [] };
    case ACTION_SORT_PRODUCTS:
      return { ...state, ...restarted, sortOption: action.payload };
    case ACTION_FILTER_PRODUCTS: {
      const { filters, item } = action.payload;
      // Removes the old entry before adding the new one, so a value can't be listed twice. With A
      // and B selected, switching B off leaves A, and switching C on gives A, B, C.
      const others = state.selectedFilters.filter((one) => !isSameFilter(one, item));
      return { ...state, ...restarted, filters, selectedFilters: item.isSelected ? [...others, item] : others };
    }
    case ACTION_CLEAR_FILTERS:
      return { ...state, ...restarted, filters: [], selectedFilters: [] };
    case ACTION_CLEAR_DATA:
      // Also returns the sort order to relevance, which opening another special does not.
      return initial;
    default:
      return state;
  }
}
