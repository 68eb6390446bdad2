/*
 * Defines the messages between the product page, its saga and its reducer. A search carries the id
 * and answers with either a product or a bare failure.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { ScanAndGoProduct } from '@/core/models/ScanAndGoProduct';

export const SCAN_SEARCH_PRODUCT_BY_ID = 'PRODUCT.SCAN_SEARCH_PRODUCT_BY_ID';
export const SCAN_SEARCH_PRODUCT_BY_ID_SUCCESS = 'PRODUCT.SCAN_SEARCH_PRODUCT_BY_ID_SUCCESS';
export const SCAN_SEARCH_PRODUCT_BY_ID_FAILED = 'PRODUCT.SCAN_SEARCH_PRODUCT_BY_ID_FAILED';

/** Loads a product with the prices of the identified store. The description is shown as title until then. */
export const searchScangoProductById = (productId: string | number, productDescription?: string) =>
  ({ type: SCAN_SEARCH_PRODUCT_BY_ID, payload: { productId, productDescription } }) as const;
/**
 * The `as const` keeps the literal `type`, which lets the reducer's switch narrow the payload.
 */
export const searchScangoProductByIdSuccess = (product: ScanAndGoProduct) =>
  ({ type: SCAN_SEARCH_PRODUCT_BY_ID_SUCCESS, payload: product }) as const;
export const searchScangoProductByIdFailed = () => ({ type: SCAN_SEARCH_PRODUCT_BY_ID_FAILED }) as const;

/**
 * The self-import exists in types alone, so it causes no cycle at run time.
 */
export type ScanProductDetailAction = ActionsOf<typeof import('./actions')>;
