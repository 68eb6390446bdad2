/*
 * Defines the actions and payload shapes through which screens, sagas and reducers exchange
 * category data. Loading follows a request, success and failure pattern: categoriesSaga takes the
 * request, and a loader such as loadCategories puts the success action with the data. Departments
 * without products take a side path through nextCategory or hasLoadedAllCategories, which carry
 * the id of the empty one. CategoryAction gathers the creators' return types, so a reducer's
 * switch gets the right payload in each case.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { Category } from '@/core/models/Category';
import type { CategoryProduct } from '@/core/models/CategoryProduct';
import type { FilterSection } from '@/core/models/FilterSection';
import type { SubCategory } from '@/core/models/SubCategory';
import type { clearCozivoSubcatsShowCase } from '@/core/shop/requests';

/**
 * One takeLatest handles this together with CREATE_SUCCESS and SELECT_SUCCESS, so a newer action
 * of the three cancels a load that is still running.
 */
export const ACTION_FETCH_CATEGORIES = 'CATEGORY.FETCH_CATEGORIES';
export const ACTION_FETCH_CATEGORIES_SUCCESS = 'CATEGORY.FETCH_CATEGORIES_SUCCESS';
export const ACTION_FETCH_CATEGORIES_FAILED = 'CATEGORY.FETCH_CATEGORIES_FAILED';
export const ACTION_FETCH_CATEGORIES_ADEGA = 'CATEGORY.FETCH_CATEGORIES_ADEGA';
/**
 * Besides delivering the banners, this action starts loadAdegaProducts, so each dispatch with
 * usable banners also requests products.
 */
export const ACTION_FETCH_CATEGORIES_ADEGA_SUCCESS = 'CATEGORY.FETCH_CATEGORIES_ADEGA_SUCCESS';
export const ACTION_FETCH_CATEGORIES_ADEGA_FAILED = 'CATEGORY.FETCH_CATEGORIES_ADEGA_FAILED';
export const ACTION_FETCH_SUB_CATEGORIES = 'CATEGORY.FETCH_SUB_CATEGORIES';
export const ACTION_FETCH_SUB_CATEGORIES_SUCCESS = 'CATEGORY.FETCH_SUB_CATEGORIES_SUCCESS';
export const ACTION_FETCH_SUB_CATEGORIES_FAILED = 'CATEGORY.FETCH_SUB_CATEGORIES_FAILED';
/**
 * Runs the same loader as ACTION_FETCH_SUB_CATEGORIES but outside its throttle, so skipping an
 * empty department does not wait for the interval. Both payloads must therefore hold the
 * department under `category`.
 */
export const ACTION_NEXT_CATEGORY = 'CATEGORY.ACTION_NEXT_CATEGORY';
export const ACTION_HAS_LOADED_ALL_CATEGORIES = 'CATEGORY.ACTION_HAS_LOADED_ALL_CATEGORIES';
export const ACTION_FETCH_SAME_HOUR_CATEGORIES = 'CATEGORY.ACTION_FETCH_SAME_HOUR_CATEGORIES';
export const ACTION_FETCH_SAME_HOUR_CATEGORIES_SUCCESS = 'CATEGORY.ACTION_FETCH_SAME_HOUR_CATEGORIES_SUCCESS';
export const ACTION_FETCH_SAME_HOUR_CATEGORIES_FAILED = 'CATEGORY.ACTION_FETCH_SAME_HOUR_CATEGORIES_FAILED';
export const ACTION_FETCH_COZIVO_CATEGORY = 'CATEGORY.ACTION_FETCH_COZIVO_CATEGORY';
export const ACTION_FETCH_COZIVO_CATEGORY_SUCCESS = 'CATEGORY.ACTION_FETCH_COZIVO_CATEGORY_SUCCESS';
export const ACTION_FETCH_COZIVO_CATEGORY_FAILED = 'CATEGORY.ACTION_FETCH_COZIVO_CATEGORY_FAILED';
export const ACTION_FETCH_ORDER_COZIVO_SUBCAT_PRODUCTS_SHOWCASE =
  'CATEGORY.ACTION_FETCH_ORDER_COZIVO_SUBCAT_PRODUCTS_SHOWCASE';
export const ACTION_FETCH_COZIVO_SUBCAT_PRODUCTS_SUCCESS =
  'CATEGORY.ACTION_FETCH_ORDER_COZIVO_SUBCAT_PRODUCTS_SHOWCASE_SUCESS';
export const ACTION_FETCH_COZIVO_SUBCAT_PRODUCTS_FAILED =
  'CATEGORY.ACTION_FETCH_ORDER_COZIVO_SUBCAT_PRODUCTS_SHOWCASE_FAILED';
export const ACTION_CLEAN_COZIVO_SUBCAT_PRODUCTS = 'CATEGORY.ACTION_CLEAN_COZIVO_SUBCAT_PRODUCTS';
export const ACTION_SAVE_COZIVO_SUBCATS_SHOWCASE = 'CATEGORY.ACTION_SAVE_COZIVO_SUBCATS_SHOWCASE';
export const ACTION_RESET_COZIVO_CATEGORY_PAGE = 'CATEGORY.ACTION_RESET_COZIVO_CATEGORY_PAGE';
export const ACTION_SERVING_STORE_CHANGED = 'CATEGORY.SERVING_STORE_CHANGED';

/** A category that the wine store shows as a banner. */
export interface AdegaCategory {
  readonly link: string;
  /**
   * Required here because loadAdegaCategories drops a banner that lacks its link or its picture
   * path.
   */
  readonly mediaPath: string;
  /**
   * Last segment of `link`: "/adega/tintos" gives "tintos".
   */
  readonly categoryName: string;
}

/** A department of the store's home with its first products. */
export interface CategoryBlock {
  /**
   * `parentLink` holds the uiLink of the department that the subcategory was loaded for.
   */
  readonly subCategoriesList: readonly (SubCategory & { readonly parentLink?: string | null | undefined })[];
  readonly productsList: readonly CategoryProduct[];
  /**
   * Matches the id of a Category, which is how a block finds its department's name.
   */
  readonly categoryId: number;
  readonly filters: readonly FilterSection[];
}

export type CategoryRecord = Pick<Category, 'id' | 'link' | 'name' | 'icon' | 'uiLink'>;
export type CategoryWithProducts = CategoryRecord & {
  /**
   * Stays empty when the request for this category failed; the category itself is still listed.
   */
  readonly products: readonly CategoryProduct[];
  readonly subCategory?: readonly { readonly name: string; readonly uiLink: string }[] | null;
};

/** A subcategory of the meal-kit store; `products` is set once `loaded` is true. */
export interface Showcase {
  readonly id: number | string;
  readonly name: string;
  readonly uiLink: string;
  readonly products?: readonly CategoryProduct[];
  /**
   * A subcategory whose request failed does not get this flag, so the next load asks for it again,
   * while those with the flag are not requested twice.
   */
  readonly loaded?: boolean;
  readonly totalElements?: number;
}

interface CategoryWithShowcases {
  readonly id: number | string;
  readonly subCategory: readonly Showcase[];
}

/** Content of a category page in the meal-kit store. */
export interface CozivoPage {
  readonly products?: readonly CategoryProduct[];
  /**
   * Other fields of the answer pass through as unknown, so they need a type check or a cast before
   * use.
   */
  readonly [field: string]: unknown;
}

/** Reloads the departments, which otherwise load whenever a cart is created or selected. */
export const fetchCategories = () => ({ type: ACTION_FETCH_CATEGORIES }) as const;
/**
 * An empty list is a valid success: loadCategories passes [] when the answer has no content.
 */
export const fetchCategoriesSuccess = (categories: readonly Category[]) =>
  ({ type: ACTION_FETCH_CATEGORIES_SUCCESS, payload: categories }) as const;
export const fetchCategoriesFailed = (error: unknown) =>
  ({ type: ACTION_FETCH_CATEGORIES_FAILED, payload: error }) as const;

export const fetchCategoriesAdega = () => ({ type: ACTION_FETCH_CATEGORIES_ADEGA }) as const;
export const fetchCategoriesAdegaSuccess = (categories: readonly AdegaCategory[]) =>
  ({ type: ACTION_FETCH_CATEGORIES_ADEGA_SUCCESS, payload: categories }) as const;
export const fetchCategoriesAdegaFailed = (error: unknown) =>
  ({ type: ACTION_FETCH_CATEGORIES_ADEGA_FAILED, payload: error }) as const;

/**
 * Just two fields, so a full Category and a smaller record both fit, and code typed with it cannot
 * rely on the rest of the model.
 */
export type Department = Pick<Category, 'id' | 'uiLink'>;

/** Loads a department's subcategories and first products. */
export const fetchSubCategoriesWithSubProducts = (category: Department) =>
  ({ type: ACTION_FETCH_SUB_CATEGORIES, payload: { category } }) as const;
/**
 * The arguments are positional but the payload is keyed by name. Keep the order of subcategories,
 * products, id and filters at the call.
 */
export const fetchSubCategoriesWithSubProductsSuccess = (
  subCategoriesList: CategoryBlock['subCategoriesList'],
  productsList: CategoryBlock['productsList'],
  categoryId: CategoryBlock['categoryId'],
  filters: CategoryBlock['filters'],
) =>
  ({
    type: ACTION_FETCH_SUB_CATEGORIES_SUCCESS,
    payload: { subCategoriesList, productsList, categoryId, filters },
  }) as const;
/**
 * Carries the error but no department id. A failed department is thus not recorded as loaded or
 * empty, and the next attempt asks for the same one.
 */
export const fetchSubCategoriesWithSubProductsFailed = (error: unknown) =>
  ({ type: ACTION_FETCH_SUB_CATEGORIES_FAILED, payload: error }) as const;
/** Continues with `category`, since the department `emptyId` has no products. */
export const nextCategory = (category: Department, emptyId: Category['id']) =>
  ({ type: ACTION_NEXT_CATEGORY, payload: { category, emptyId } }) as const;
/** Ends the loading of departments: `emptyId` is the last one and has no products. */
export const hasLoadedAllCategories = (emptyId: Category['id']) =>
  ({ type: ACTION_HAS_LOADED_ALL_CATEGORIES, payload: { emptyId } }) as const;
/** Drops the loaded departments, since products and prices depend on the store. */
export const servingStoreChanged = (storeId: string | number | undefined) =>
  ({ type: ACTION_SERVING_STORE_CHANGED, payload: { storeId } }) as const;

export const fetchCategoriesSameHour = () => ({ type: ACTION_FETCH_SAME_HOUR_CATEGORIES }) as const;
export const fetchCategoriesSameHourSuccess = (categories: readonly CategoryWithProducts[]) =>
  ({ type: ACTION_FETCH_SAME_HOUR_CATEGORIES_SUCCESS, payload: { categories } }) as const;
/**
 * Has no payload, unlike the failures of departments and banners, so a reducer learns that loading
 * failed but not why.
 */
export const fetchCategoriesSameHourFailed = () => ({ type: ACTION_FETCH_SAME_HOUR_CATEGORIES_FAILED }) as const;

/** `category` is the category's path. */
export const fetchCategorieOrderCozivo = (category: string) =>
  ({ type: ACTION_FETCH_COZIVO_CATEGORY, payload: { category } }) as const;
export const fetchCategorieOrderCozivoSuccess = (category: CozivoPage) =>
  ({ type: ACTION_FETCH_COZIVO_CATEGORY_SUCCESS, payload: { category } }) as const;
export const fetchCategorieOrderCozivoFailed = () => ({ type: ACTION_FETCH_COZIVO_CATEGORY_FAILED }) as const;

/** Loads the first products of each subcategory. */
export const fetchOrderCozivoSubcatProductsShowcase = (category: CategoryWithShowcases) =>
  ({ type: ACTION_FETCH_ORDER_COZIVO_SUBCAT_PRODUCTS_SHOWCASE, payload: { category } }) as const;
export const fetchOrderCozivoSubcatProductsSucess = (subCategoriesWithProducts: readonly Showcase[]) =>
  ({ type: ACTION_FETCH_COZIVO_SUBCAT_PRODUCTS_SUCCESS, payload: { subCategoriesWithProducts } }) as const;
export const fetchOrderCozivoSubcatProductsFailed = () =>
  ({ type: ACTION_FETCH_COZIVO_SUBCAT_PRODUCTS_FAILED }) as const;
export const cleanCozivoOrderSubcatProducts = () => ({ type: ACTION_CLEAN_COZIVO_SUBCAT_PRODUCTS }) as const;
/**
 * Takes the whole category, subcategories included, so the saga that handles the reset needs no
 * lookup by id.
 */
export const resetCozivoOrderCategoryPage = (category: CategoryWithShowcases) =>
  ({ type: ACTION_RESET_COZIVO_CATEGORY_PAGE, payload: { category } }) as const;
/** Caches the loaded subcategories for the next time the category opens. */
export const saveCozivoSubcatsShowcase = (showcase: {
  readonly categoryId: number | string;
  readonly subCategoriesWithProducts: readonly Showcase[];
}) => ({ type: ACTION_SAVE_COZIVO_SUBCATS_SHOWCASE, payload: { ...showcase } }) as const;
/**
 * The module imports its own type, so a creator exported above joins the union without an edit
 * here. clearCozivoSubcatsShowCase lives in the shop code and has to be added by hand. The `as
 * const` on each creator keeps `type` a literal, without which a switch could not narrow the
 * payload.
 */
export type CategoryAction = ActionsOf<typeof import('./actions')> | ReturnType<typeof clearCozivoSubcatsShowCase>;
