/*
 * Keeps the state of two product pages: the information page of a scanned product and the store
 * page of a product found by id. For the store page it also follows the discount check and the
 * instalment options, each with its own loading flag. A search by id resets what was derived from
 * the previous product, and the later actions fill it in again. Both kinds of search share one
 * error flag.
 */
import type { ProductFields } from '@/core/models/CategoryProduct';
import { ACTION_CLEAN_ERROR, ACTION_SEARCH_PRODUCT_BY_ID } from '@/core/shop/requests';
import type { InstallmentOption, InstallmentPrices } from '@/features/catalogue/products/ProductService';

import {
  ACTION_CHECK_PRODUCT_IS_NUR_FAILED,
  ACTION_CHECK_PRODUCT_IS_NUR_SUCCESS,
  ACTION_CLEAN_STORE_PRODUCT,
  ACTION_LOADING,
  ACTION_PRODUCT_INSTALLMENT_OPTIONS,
  ACTION_PRODUCT_INSTALLMENT_OPTIONS_FAILED,
  ACTION_PRODUCT_INSTALLMENT_OPTIONS_SUCCESS,
  ACTION_SEARCH_FOR_PRODUCT_FAILED,
  ACTION_SEARCH_FOR_PRODUCT_STORE,
  ACTION_SEARCH_FOR_PRODUCT_SUCCESS,
  ACTION_SEARCH_PRODUCT_BY_ID_FAILED,
  ACTION_SEARCH_PRODUCT_BY_ID_SUCCESS,
  type ProductDetailAction,
  STORE_BLOCK_LOADER,
} from './actions';
import type { ScannedProduct } from './ScannedProduct';

export interface ProductDetailState {
  /** Product found by its barcode, for the product information page. */
  readonly product: Partial<ScannedProduct>;
  /** Product whose page was opened last. */
  readonly storeProduct: Partial<ProductFields>;
  /**
   * Raised by a failure of either search, and lowered only by ACTION_CLEAN_ERROR; a later success
   * leaves it as it is.
   */
  readonly error: boolean;
  /**
   * Follows the payload of ACTION_LOADING alone; the outcomes of a search do not change it.
   */
  readonly loading: boolean;
  /**
   * Raised by the search by barcode for the store as well as by the search by id, and lowered by
   * the outcome of the latter.
   */
  readonly isLoadingStoreProduct: boolean;
  readonly storeBlockLoader: boolean;
  /** Whether the check for a discount with the brand's credit card is still running. */
  readonly isLoadingNur: boolean;
  /**
   * Meaningful only once isLoadingNur is false, since it is also false while the check runs.
   */
  readonly isNur: boolean;
  readonly productInstallmentOptions: readonly InstallmentOption[];
  readonly isLoadingInstallmentOptions: boolean;
  /** Prices that the instalments were last requested for. */
  readonly installmentPrices: InstallmentPrices | undefined;
}

declare module '@/core/state' {
  interface RootState {
    productDetail: ProductDetailState;
  }
}

/**
 * The discount check counts as loading from the start, as it does after each search by id, so an
 * unchecked product is not taken for one without a discount.
 */
const initial: ProductDetailState = {
  product: {},
  storeProduct: {},
  error: false,
  loading: false,
  isLoadingStoreProduct: false,
  storeBlockLoader: false,
  isLoadingNur: true,
  isNur: false,
  productInstallmentOptions: [],
  isLoadingInstallmentOptions: false,
  installmentPrices: undefined,
};

export function ProductDetailReducer(state = initial, action: ProductDetailAction): ProductDetailState {
  switch (action.type) {
    case ACTION_SEARCH_FOR_PRODUCT_SUCCESS:
      return { ...state, product: action.payload };
    case ACTION_SEARCH_FOR_PRODUCT_FAILED:
      return { ...state, error: true };
    case ACTION_CLEAN_ERROR:
      return { ...state, error: false };
    case ACTION_LOADING:
      return { ...state, loading: action.payload };
    case ACTION_SEARCH_FOR_PRODUCT_STORE:
      return { ...state, isLoadingStoreProduct: true };
    // Clears the discount and instalments of the previous product, but storeProduct itself stays
    // until the new one arrives or it is cleaned. Dropping installmentPrices makes the next
    // request for instalments count as a new price.
    case ACTION_SEARCH_PRODUCT_BY_ID:
      return {
        ...state,
        isLoadingStoreProduct: true,
        isLoadingNur: true,
        isNur: false,
        productInstallmentOptions: [],
        installmentPrices: undefined,
      };
    case STORE_BLOCK_LOADER:
      return { ...state, storeBlockLoader: action.payload };
    case ACTION_SEARCH_PRODUCT_BY_ID_SUCCESS:
      return { ...state, storeProduct: action.payload, isLoadingStoreProduct: false };
    case ACTION_SEARCH_PRODUCT_BY_ID_FAILED:
      // The search has also raised isLoadingNur, so its failure must lower that flag, or it would
      // stay up with no product to check.
      return { ...state, isLoadingStoreProduct: false, isLoadingNur: false, error: true };
    case ACTION_CLEAN_STORE_PRODUCT:
      return { ...state, storeProduct: {} };
    case ACTION_CHECK_PRODUCT_IS_NUR_SUCCESS:
      // An answer without isNur counts as no discount.
      return { ...state, isNur: !!action.payload.isNur, isLoadingNur: false };
    case ACTION_CHECK_PRODUCT_IS_NUR_FAILED:
      return { ...state, isNur: false, isLoadingNur: false };
    case ACTION_PRODUCT_INSTALLMENT_OPTIONS: {
      // The payload's productPrice is the whole set of prices, which has a productPrice of its
      // own.
      const { productPrice: installmentPrices } = action.payload;
      // A new price with the card changes only the second tab of the instalments.
      const isSamePrice = installmentPrices.productPrice === state.installmentPrices?.productPrice;
      // With a productPrice of 100 before and after, the old options stay visible while new ones
      // load; a change from 100 to 90 empties them at once. The first request after a search by id
      // has no earlier prices and also starts empty.
      return {
        ...state,
        isLoadingInstallmentOptions: true,
        installmentPrices,
        productInstallmentOptions: isSamePrice ? state.productInstallmentOptions : [],
      };
    }
    case ACTION_PRODUCT_INSTALLMENT_OPTIONS_SUCCESS:
      return {
        ...state,
        productInstallmentOptions: action.payload.installments,
        isLoadingInstallmentOptions: false,
      };
    case ACTION_PRODUCT_INSTALLMENT_OPTIONS_FAILED:
      // Options kept during a request for the same price are dropped as well when it fails.
      return { ...state, productInstallmentOptions: [], isLoadingInstallmentOptions: false };
    default:
      // Returning the same object tells subscribers that nothing has changed.
      return state;
  }
}
