/*
 * Defines the actions of the product pages, from the search by barcode or id to the discount check
 * and the instalments. Most requests have a success and a failure action, which
 * ProductDetailReducer turns into data and flags. The creators use as const so that each type
 * stays a literal, which lets the reducer tell the payloads apart by action type.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { ProductFields } from '@/core/models/CategoryProduct';
import type { cleanError, searchStoreProductById } from '@/core/shop/requests';
import type { InstallmentOption, InstallmentPrices } from '@/features/catalogue/products/ProductService';

import type { ScannedProduct } from './ScannedProduct';

/**
 * The request that this and the next type answer, ACTION_SEARCH_PRODUCT_BY_ID, is defined in the
 * shop's core requests.
 */
export const ACTION_SEARCH_PRODUCT_BY_ID_SUCCESS = 'PRODUCT.ACTION_SEARCH_PRODUCT_BY_ID_SUCCESS';
export const ACTION_SEARCH_PRODUCT_BY_ID_FAILED = 'PRODUCT.ACTION_SEARCH_PRODUCT_BY_ID_FAILED';
export const ACTION_CLEAN_STORE_PRODUCT = 'PRODUCT.ACTION_CLEAN_STORE_PRODUCT';
export const ACTION_SEARCH_FOR_PRODUCT_STORE = 'PRODUCT.ACTION_SEARCH_FOR_PRODUCT_STORE';
export const STORE_BLOCK_LOADER = 'PRODUCT.STORE_BLOCK_LOADER';
/**
 * The reducer has no case for this type, so the request alone changes no state; the loading flag
 * needs its own action.
 */
export const ACTION_SEARCH_FOR_PRODUCT = 'PRODUCT.ACTION_SEARCH_FOR_PRODUCT';
export const ACTION_SEARCH_FOR_PRODUCT_SUCCESS = 'PRODUCT.ACTION_SEARCH_FOR_PRODUCT_SUCCESS';
export const ACTION_SEARCH_FOR_PRODUCT_FAILED = 'PRODUCT.ACTION_SEARCH_FOR_PRODUCT_FAILED';
export const ACTION_LOADING = 'PRODUCT.ACTION_LOADING';
/**
 * This request changes no state either; isLoadingNur is raised by the search by id that comes
 * before it.
 */
export const ACTION_CHECK_PRODUCT_IS_NUR = 'PRODUCT.ACTION_CHECK_PRODUCT_IS_NUR';
export const ACTION_CHECK_PRODUCT_IS_NUR_SUCCESS = 'PRODUCT.ACTION_CHECK_PRODUCT_IS_NUR_SUCCESS';
export const ACTION_CHECK_PRODUCT_IS_NUR_FAILED = 'PRODUCT.ACTION_CHECK_PRODUCT_IS_NUR_FAILED';
export const ACTION_PRODUCT_INSTALLMENT_OPTIONS = 'PRODUCT.ACTION_PRODUCT_INSTALLMENT_OPTIONS';
export const ACTION_PRODUCT_INSTALLMENT_OPTIONS_SUCCESS = 'PRODUCT.ACTION_PRODUCT_INSTALLMENT_OPTIONS_SUCCESS';
export const ACTION_PRODUCT_INSTALLMENT_OPTIONS_FAILED = 'PRODUCT.ACTION_PRODUCT_INSTALLMENT_OPTIONS_FAILED';

/**
 * Replaces the store product and ends its loading, but leaves the discount check marked as
 * running.
 */
export const searchStoreProductByIdSuccess = (product: ProductFields) =>
  ({ type: ACTION_SEARCH_PRODUCT_BY_ID_SUCCESS, payload: product }) as const;
/**
 * Carries no error, since the state records only that the search failed.
 */
export const searchStoreProductByIdFailed = () => ({ type: ACTION_SEARCH_PRODUCT_BY_ID_FAILED }) as const;
/**
 * Empties the store product only; flags, discount and instalments keep their values.
 */
export const cleanStoreProductDetail = () => ({ type: ACTION_CLEAN_STORE_PRODUCT }) as const;

/** Finds a product by its barcode and opens its page in the store. */
export const searchProductStore = (ean: string) => ({ type: ACTION_SEARCH_FOR_PRODUCT_STORE, payload: ean }) as const;
/**
 * Sets a flag apart from isLoadingStoreProduct, so a search neither raises nor lowers it.
 */
export const storeBlockLoader = (isLoading: boolean) => ({ type: STORE_BLOCK_LOADER, payload: isLoading }) as const;

/** Finds a product by its barcode for the product information page. */
export const searchProduct = (ean: string) =>
  ({ type: ACTION_SEARCH_FOR_PRODUCT, payload: ean, isLoading: false }) as const;
/**
 * Fills product rather than storeProduct, so the two pages do not overwrite each other.
 */
export const showDetailSuccess = (product: ScannedProduct) =>
  ({ type: ACTION_SEARCH_FOR_PRODUCT_SUCCESS, payload: product }) as const;
/**
 * Raises the error flag but does not end loading, which takes a separate loading(false).
 */
export const showDetailFailed = () => ({ type: ACTION_SEARCH_FOR_PRODUCT_FAILED }) as const;
export const loading = (isLoading: boolean) => ({ type: ACTION_LOADING, payload: isLoading }) as const;

/** Checks whether the product costs less with the brand's credit card. */
export const checkProductIsNur = (sku: number | string) =>
  ({ type: ACTION_CHECK_PRODUCT_IS_NUR, payload: { sku } }) as const;
/**
 * Accepts undefined, which the reducer stores as false.
 */
export const checkProductIsNurSuccess = (isNur: boolean | undefined) =>
  ({ type: ACTION_CHECK_PRODUCT_IS_NUR_SUCCESS, payload: { isNur } }) as const;
/**
 * Leaves the product without a discount, just like a negative answer, and does not raise the error
 * flag.
 */
export const checkProductIsNurFailed = () => ({ type: ACTION_CHECK_PRODUCT_IS_NUR_FAILED }) as const;

/**
 * Wraps the whole set of prices under the name productPrice, so the price itself is at
 * payload.productPrice.productPrice.
 */
export const searchInstallmentOptions = (prices: InstallmentPrices) =>
  ({ type: ACTION_PRODUCT_INSTALLMENT_OPTIONS, payload: { productPrice: prices } }) as const;
/**
 * The given options replace the stored list; they are not added to it.
 */
export const searchInstallmentOptionsSuccess = (installments: readonly InstallmentOption[]) =>
  ({ type: ACTION_PRODUCT_INSTALLMENT_OPTIONS_SUCCESS, payload: { installments } }) as const;
export const searchInstallmentOptionsFailed = () => ({ type: ACTION_PRODUCT_INSTALLMENT_OPTIONS_FAILED }) as const;

/**
 * The import type refers to this very module, so the union is derived from its own exports. The
 * search by id and cleanError are added by hand because they are defined elsewhere but handled by
 * the same reducer.
 */
export type ProductDetailAction =
  | ActionsOf<typeof import('./actions')>
  | ReturnType<typeof searchStoreProductById | typeof cleanError>;
