/*
 * Holds the state of the product page outside a visit. A search by id raises the loading flag;
 * success stores the answer as `storeProduct`, and failure raises `error`. Both answers lower the
 * flag.
 */
import type { ScanAndGoProduct } from '@/core/models/ScanAndGoProduct';

import {
  SCAN_SEARCH_PRODUCT_BY_ID,
  SCAN_SEARCH_PRODUCT_BY_ID_FAILED,
  SCAN_SEARCH_PRODUCT_BY_ID_SUCCESS,
  type ScanProductDetailAction,
} from './actions';

/**
 * Empty objects stand for products that aren't loaded yet, so readers can ask for
 * `storeProduct.name` without a null check.
 */
const initial = {
  product: {},
  /** The product with the prices of the identified store. */
  storeProduct: {} as Partial<ScanAndGoProduct>,
  error: false,
  loading: false,
  isLoadingStoreProduct: false,
  storeBlockLoader: false,
};
export type ScanProductDetailState = Readonly<typeof initial>;

declare module '@/core/state' {
  interface RootState {
    scanProductDetail: ScanProductDetailState;
  }
}

export function ProductDetailReducer(
  state: ScanProductDetailState = initial,
  action: ScanProductDetailAction,
): ScanProductDetailState {
  switch (action.type) {
    case SCAN_SEARCH_PRODUCT_BY_ID:
      return { ...state, isLoadingStoreProduct: true };
    case SCAN_SEARCH_PRODUCT_BY_ID_SUCCESS:
      return { ...state, storeProduct: action.payload, isLoadingStoreProduct: false };
    case SCAN_SEARCH_PRODUCT_BY_ID_FAILED:
      // Leaves `storeProduct` as it was.
      return { ...state, isLoadingStoreProduct: false, error: true };
    default:
      return state;
  }
}
