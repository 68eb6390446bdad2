/*
 * Defines the actions of the special pages and the data they carry. Each creator returns its
 * object `as const`, so `type` stays a literal and the reducer can tell the payloads apart in its
 * `switch`. A special is opened with `fetchS3` or `fetchS3Adega`; after that, `updateS3`, the
 * filter actions and the sort action start its list again, and `fetchSpecialProducts` asks for one
 * more page.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { SortBy } from '@/core/enums/ZOVSearchEnum';
import type { CategoryProduct } from '@/core/models/CategoryProduct';
import type { FilterOption, FilterSection } from '@/core/models/FilterSection';
import type { ProductFilterValue } from '@/core/models/ProductFilter';
import type { FromShowcase } from '@/core/navigation/shopParams';

/**
 * The prefix keeps these types distinct from those of other features, since Redux reducers see the
 * actions of the whole app.
 */
export const ACTION_FETCH_S3 = 'SPECIAL_PRODUCTS.FETCH_S3';
/**
 * A type of its own lets the wine store's opening be told apart, though the reducer handles both
 * alike.
 */
export const ACTION_FETCH_S3_ADEGA = 'SPECIAL_PRODUCTS.FETCH_S3_ADEGA';
export const ACTION_FETCH_S3_SUCCESS = 'SPECIAL_PRODUCTS.FETCH_S3_SUCCESS';
export const ACTION_FETCH_S3_FAILED = 'SPECIAL_PRODUCTS.FETCH_S3_FAILED';
export const ACTION_UPDATE_S3 = 'SPECIAL_PRODUCTS.UPDATE_S3';
export const ACTION_FETCH_SPECIAL_PRODUCTS = 'SPECIAL_PRODUCTS.FETCH_SPECIAL_PRODUCTS';
export const ACTION_FETCH_SPECIAL_PRODUCTS_SUCCESS = 'SPECIAL_PRODUCTS.FETCH_SPECIAL_PRODUCTS_SUCCESS';
export const ACTION_FETCH_SPECIAL_PRODUCTS_FAILED = 'SPECIAL_PRODUCTS.FETCH_SPECIAL_PRODUCTS_FAILED';
export const ACTION_HAS_LOADED_ALL_PRODUCTS = 'SPECIAL_PRODUCTS.HAS_LOADED_ALL_PRODUCTS';
export const ACTION_CATEGORIE_HAS_NO_PRODUCTS = 'SPECIAL_PRODUCTS.CATEGORIE_HAS_NO_PRODUCTS';
export const ACTION_CLEAR_DATA = 'SPECIAL_PRODUCTS.CLEAR_DATA';
export const ACTION_FILTER_PRODUCTS = 'SPECIAL_PRODUCTS.FILTER_PRODUCTS';
export const ACTION_CLEAR_FILTERS = 'SPECIAL_PRODUCTS.CLEAR_FILTERS';
export const ACTION_SORT_PRODUCTS = 'SPECIAL_PRODUCTS.SORT_PRODUCTS';
export const ACTION_SET_BANNER_IN_LOADING = 'SPECIAL_PRODUCTS.SET_BANNER_IN_LOADING';

interface Special extends FromShowcase {
  /** Term of the special's products. */
  readonly category: string;
  /**
   * The reducer stores an empty name if this is missing.
   */
  readonly bannerName?: string | undefined;
}

/** A tab of a special, with the tags under it. */
export interface SpecialMenu {
  readonly label: string;
  /**
   * A tab without its own term opens its first tag instead.
   */
  readonly term?: string;
  /**
   * May be empty, in which case no row of tags is shown.
   */
  readonly submenus: readonly { readonly label: string; readonly term: string }[];
}

/** Filter value for the list. */
export interface SpecialFilter extends ProductFilterValue, FilterOption {
  /**
   * Ties the value to its group even outside it, as in the flat list of selected filters.
   */
  readonly parentId: string;
  readonly type?: string | null | undefined;
}
type Filters = readonly FilterSection<SpecialFilter>[];

/** Opens a special, a themed page of products. */
export const fetchS3 = (special: Special) => ({ type: ACTION_FETCH_S3, payload: special }) as const;
/** Opens a special in the wine store. */
export const fetchS3Adega = (special: Special) => ({ type: ACTION_FETCH_S3_ADEGA, payload: special }) as const;
/**
 * The reducer takes `categories` only while it has no tabs yet.
 */
export const fetchS3Success = (bannerImg: string, categories: readonly SpecialMenu[]) =>
  ({ type: ACTION_FETCH_S3_SUCCESS, payload: { bannerImg, categories } }) as const;
/**
 * The reducer doesn't keep the error; it only ends the banner's loading.
 */
export const fetchS3Failed = (error: unknown) => ({ type: ACTION_FETCH_S3_FAILED, payload: error }) as const;
/** Shows the products of another term. */
export const updateS3 = (term: string) => ({ type: ACTION_UPDATE_S3, payload: term }) as const;
/** Loads the next page of the selected term. */
export const fetchSpecialProducts = (term?: string | null) =>
  ({ type: ACTION_FETCH_SPECIAL_PRODUCTS, payload: term }) as const;
/**
 * The products are added to those already loaded, whereas `filters` replaces the previous groups.
 */
export const fetchSpecialProductsSuccess = (products: readonly CategoryProduct[], filters: Filters) =>
  ({ type: ACTION_FETCH_SPECIAL_PRODUCTS_SUCCESS, payload: { products, filters } }) as const;
/**
 * The reducer sets its failure flag from the type alone and doesn't read the quantity.
 */
export const fetchSpecialProductsFailed = () =>
  ({ type: ACTION_FETCH_SPECIAL_PRODUCTS_FAILED, payload: { quantity: 0 } }) as const;
/**
 * Makes the screen treat the list as complete, so scrolling has nothing more to load.
 */
export const hasLoadedAllProducts = () => ({ type: ACTION_HAS_LOADED_ALL_PRODUCTS }) as const;
/** Marks a term without products. */
export const categorieHasAllProducts = () => ({ type: ACTION_CATEGORIE_HAS_NO_PRODUCTS }) as const;
/**
 * Dispatched when the special's screen unmounts.
 */
export const clearData = () => ({ type: ACTION_CLEAR_DATA }) as const;
/** Takes all groups and the pressed value, both with the new `isSelected`. */
export const filterSpecialProducts = (filters: Filters, item: SpecialFilter) =>
  ({ type: ACTION_FILTER_PRODUCTS, payload: { filters, item } }) as const;
/**
 * The reducer ignores the value; it drops all selected filters and keeps the sort order.
 */
export const clearFilters = (value?: unknown) => ({ type: ACTION_CLEAR_FILTERS, payload: value }) as const;
/**
 * Sorting restarts the list from page 1, because pages loaded in another order can't be continued.
 */
export const sortSpecialProducts = (option: SortBy) => ({ type: ACTION_SORT_PRODUCTS, payload: option }) as const;
/**
 * While this is true, the screen shows a skeleton in place of the list, its banner and its tabs.
 */
export const setBannerInLoading = (isLoading: boolean) =>
  ({ type: ACTION_SET_BANNER_IN_LOADING, payload: isLoading }) as const;

/**
 * Refers to this module by its type only, so the import leaves nothing behind at run time.
 */
export type SpecialProductAction = ActionsOf<typeof import('./actions')>;
