/*
 * Keeps the categories of several shops in one slice: the departments of the cart's shop, those of
 * the wine store and the same-hour shop, the opened grocery departments and a nested `cozivo`
 * part. An action passes through two reducers in turn, first the one for the outer fields and then
 * the one for `cozivo`. Both return the state they were given for an action they don't handle, so
 * unrelated actions leave the slice the same object.
 */
import type { BasketGroup } from '@/core/models/BasketGroup';
import type { Category } from '@/core/models/Category';
import { type EcomCoreAction, SET_CURRENT_ECOM } from '@/core/shop/actions';
import { ACTION_CLEAR_COZIVO_SUBCATS_SHOWCASE } from '@/core/shop/requests';
import { CREATE_SUCCESS, type createSuccess } from '@/features/checkout/cart/actions';

import {
  ACTION_CLEAN_COZIVO_SUBCAT_PRODUCTS,
  ACTION_FETCH_CATEGORIES,
  ACTION_FETCH_CATEGORIES_ADEGA,
  ACTION_FETCH_CATEGORIES_ADEGA_FAILED,
  ACTION_FETCH_CATEGORIES_ADEGA_SUCCESS,
  ACTION_FETCH_CATEGORIES_FAILED,
  ACTION_FETCH_CATEGORIES_SUCCESS,
  ACTION_FETCH_COZIVO_CATEGORY,
  ACTION_FETCH_COZIVO_CATEGORY_FAILED,
  ACTION_FETCH_COZIVO_CATEGORY_SUCCESS,
  ACTION_FETCH_COZIVO_SUBCAT_PRODUCTS_FAILED,
  ACTION_FETCH_COZIVO_SUBCAT_PRODUCTS_SUCCESS,
  ACTION_FETCH_ORDER_COZIVO_SUBCAT_PRODUCTS_SHOWCASE,
  ACTION_FETCH_SAME_HOUR_CATEGORIES,
  ACTION_FETCH_SAME_HOUR_CATEGORIES_FAILED,
  ACTION_FETCH_SAME_HOUR_CATEGORIES_SUCCESS,
  ACTION_FETCH_SUB_CATEGORIES,
  ACTION_FETCH_SUB_CATEGORIES_FAILED,
  ACTION_FETCH_SUB_CATEGORIES_SUCCESS,
  ACTION_HAS_LOADED_ALL_CATEGORIES,
  ACTION_SAVE_COZIVO_SUBCATS_SHOWCASE,
  ACTION_SERVING_STORE_CHANGED,
  type AdegaCategory,
  type CategoryAction,
  type CategoryBlock,
  type CategoryWithProducts,
  type CozivoPage,
  type Showcase,
} from './actions';

interface CozivoCategories {
  readonly homeCategory: CozivoPage;
  /**
   * Covers the load of `homeCategory`. The outer field of the same name is separate.
   */
  readonly isLoadingCategories: boolean;
  /** Subcategories shown on the open category's page. */
  readonly subCategoriesWithProducts: readonly Showcase[];
  readonly isLoadingSubCategories: boolean;
  /** Loaded subcategories of categories that were opened before, by category id. */
  readonly showCaseCategories: Readonly<Record<string, readonly Showcase[]>>;
}

export interface CategoriesState {
  /** Departments of the shop that the cart belongs to. */
  readonly categories: readonly Category[];
  /**
   * Shop that `categories` belong to, taken from the last created cart. A cart with another value
   * empties them.
   */
  readonly storeType: BasketGroup['storeTypeUrl'];
  readonly categoriesAdega: readonly AdegaCategory[];
  readonly categoriesSameHour: readonly CategoryWithProducts[];
  /** Separate from `isLoadingCategories`, since the departments of the current shop load at the same time. */
  readonly sameHourStatus: 'loading' | 'failed' | 'ready';
  /** Grocery departments opened so far, with their first products. */
  readonly subCategoriesWithProducts: readonly CategoryBlock[];
  /** Store that `subCategoriesWithProducts` were loaded from. */
  readonly servingStoreId: string | number | undefined;
  readonly isLoadingCategories: boolean;
  /** Whether loading the departments failed. */
  readonly hasFailed: boolean;
  readonly adegaStatus: 'loading' | 'ready' | 'failed';
  readonly isLoadingSubCategories: boolean;
  readonly cozivo: CozivoCategories;
}

declare module '@/core/state' {
  interface RootState {
    categories: CategoriesState;
  }
}

/**
 * Comes from the cart and isn't part of the categories' own actions, so it is added to the types
 * by hand.
 */
type CartCreated = ReturnType<typeof createSuccess>;

/**
 * Both statuses start as 'loading' although nothing has been requested yet, so a page opened
 * before its first fetch shows neither an empty list nor a failure.
 */
const initial: CategoriesState = {
  categories: [],
  storeType: undefined,
  categoriesAdega: [],
  categoriesSameHour: [],
  sameHourStatus: 'loading',
  subCategoriesWithProducts: [],
  servingStoreId: undefined,
  isLoadingCategories: false,
  hasFailed: false,
  adegaStatus: 'loading',
  isLoadingSubCategories: false,
  cozivo: {
    homeCategory: {},
    isLoadingCategories: false,
    subCategoriesWithProducts: [],
    isLoadingSubCategories: false,
    showCaseCategories: {},
  },
};

function cozivoReducer(state: CozivoCategories, action: CategoryAction | EcomCoreAction): CozivoCategories {
  switch (action.type) {
    // Drops the old page, since prices depend on the chosen delivery.
    case ACTION_FETCH_COZIVO_CATEGORY:
      return { ...state, homeCategory: initial.cozivo.homeCategory, isLoadingCategories: true };
    case ACTION_FETCH_COZIVO_CATEGORY_SUCCESS:
      return { ...state, homeCategory: action.payload.category, isLoadingCategories: false };
    case ACTION_FETCH_COZIVO_CATEGORY_FAILED:
      // The page stays empty here, since the fetch has already dropped the old one.
      return { ...state, isLoadingCategories: false };
    case ACTION_FETCH_ORDER_COZIVO_SUBCAT_PRODUCTS_SHOWCASE:
      return { ...state, isLoadingSubCategories: true };
    case ACTION_FETCH_COZIVO_SUBCAT_PRODUCTS_SUCCESS:
      return {
        ...state,
        subCategoriesWithProducts: action.payload.subCategoriesWithProducts,
        isLoadingSubCategories: false,
      };
    // Keeps the shown subcategories: the next request may succeed.
    case ACTION_FETCH_COZIVO_SUBCAT_PRODUCTS_FAILED:
      return { ...state, isLoadingSubCategories: false };
    case ACTION_CLEAN_COZIVO_SUBCAT_PRODUCTS:
      // Ends the loading state too, so a cleaned page isn't left waiting.
      return { ...state, subCategoriesWithProducts: [], isLoadingSubCategories: false };
    case ACTION_SAVE_COZIVO_SUBCATS_SHOWCASE: {
      // Adds one category to those saved before. With 3 and 5 saved, saving 7 keeps both, and
      // saving 5 again replaces only 5.
      const { categoryId, subCategoriesWithProducts } = action.payload;
      return {
        ...state,
        showCaseCategories: { ...state.showCaseCategories, [categoryId]: subCategoriesWithProducts },
      };
    }
    case ACTION_CLEAR_COZIVO_SUBCATS_SHOWCASE:
    case SET_CURRENT_ECOM:
      // Both the shown and the saved subcategories go, while `homeCategory` and the loading flags
      // stay.
      return { ...state, subCategoriesWithProducts: [], showCaseCategories: {} };
    default:
      return state;
  }
}

function categoriesReducer(state: CategoriesState, action: CategoryAction | CartCreated): CategoriesState {
  switch (action.type) {
    case CREATE_SUCCESS: {
      // A cart of the same shop returns the state itself and keeps the departments. The first cart
      // changes `storeType` from undefined to its own value and so empties `categories`.
      const { storeTypeUrl: storeType } = action.payload;
      // Drops the departments of another shop: their links lead nowhere in this one.
      return storeType === state.storeType ? state : { ...state, storeType, categories: [] };
    }
    case ACTION_FETCH_CATEGORIES:
      // `hasFailed` stays as it was during a retry, and only a success clears it.
      return { ...state, isLoadingCategories: true };
    case ACTION_FETCH_CATEGORIES_ADEGA:
      return { ...state, adegaStatus: 'loading' };
    case ACTION_FETCH_SAME_HOUR_CATEGORIES:
      return { ...state, isLoadingCategories: true, sameHourStatus: 'loading' };
    case ACTION_FETCH_CATEGORIES_SUCCESS:
      return { ...state, categories: action.payload, isLoadingCategories: false, hasFailed: false };
    case ACTION_FETCH_CATEGORIES_ADEGA_SUCCESS:
      return { ...state, categoriesAdega: action.payload, isLoadingCategories: false, adegaStatus: 'ready' };
    case ACTION_FETCH_CATEGORIES_FAILED:
      // Departments that were loaded earlier stay beside the failure.
      return { ...state, isLoadingCategories: false, hasFailed: true };
    case ACTION_FETCH_CATEGORIES_ADEGA_FAILED:
      return { ...state, isLoadingCategories: false, adegaStatus: 'failed' };
    case ACTION_FETCH_SAME_HOUR_CATEGORIES_SUCCESS:
      return {
        ...state,
        categoriesSameHour: action.payload.categories,
        isLoadingCategories: false,
        sameHourStatus: 'ready',
      };
    case ACTION_FETCH_SAME_HOUR_CATEGORIES_FAILED:
      // Empties the list, unlike the failures of the other departments, which keep what was
      // loaded.
      return { ...state, categoriesSameHour: [], isLoadingCategories: false, sameHourStatus: 'failed' };
    case ACTION_FETCH_SUB_CATEGORIES:
      return { ...state, isLoadingSubCategories: true };
    case ACTION_FETCH_SUB_CATEGORIES_SUCCESS: {
      // The home and a category's page may both request the same category.
      const others = state.subCategoriesWithProducts.filter((one) => one.categoryId !== action.payload.categoryId);
      // The new block replaces the one with the same id and goes to the end: with 3 and 5 loaded,
      // another answer for 3 gives 5, 3.
      return { ...state, subCategoriesWithProducts: [...others, action.payload], isLoadingSubCategories: false };
    }
    case ACTION_FETCH_SUB_CATEGORIES_FAILED:
    case ACTION_HAS_LOADED_ALL_CATEGORIES:
      // Neither action brings a block, so both only end the loading state.
      return { ...state, isLoadingSubCategories: false };
    case ACTION_SERVING_STORE_CHANGED:
      // Empties the blocks and records the new store in one step, so blocks of the old store
      // aren't taken for those of the new one.
      return { ...state, subCategoriesWithProducts: [], servingStoreId: action.payload.storeId };
    default:
      return state;
  }
}

export function CategoriesReducer(state = initial, action: CategoryAction | EcomCoreAction): CategoriesState {
  // The cast lets in the cart's action, which the declared type leaves out: a reducer in the store
  // also receives the actions of other features.
  const next = categoriesReducer(state, action as CategoryAction | CartCreated);
  // Starts from `next`, so changes of the outer fields by the same action aren't lost.
  const cozivo = cozivoReducer(next.cozivo, action);
  // Copies the state only if the `cozivo` part changed. Otherwise the outer result is returned as
  // it is, which may still be the old object.
  return cozivo === next.cozivo ? next : { ...next, cozivo };
}
