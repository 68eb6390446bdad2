/*
 * Actions for loading the store that a scanned code names: one request, answered by a success or a
 * failure.
 */
import type { ActionsOf } from '@/core/ActionsOf';

export const GET_STORE_INFO = 'SCAN_SHOP_STORE.GET_STORE_INFO';
export const GET_STORE_INFO_SUCCESS = 'SCAN_SHOP_STORE.GET_STORE_INFO_SUCCESS';
export const GET_STORE_INFO_FAILED = 'SCAN_SHOP_STORE.GET_STORE_INFO_FAILED';

/**
 * Ids come as number or text, so compare them as strings: 101 and "101" are the same store.
 */
type StoreId = string | number;

/** The store that the customer is in. */
export interface StoreInfo {
  /**
   * Optional, as there is no store before the first successful scan.
   */
  readonly storeId?: StoreId;
  readonly name?: string;
}

/** Starts shop and go in this store. */
export const getStoreInfoShopAndGo = ({ storeId }: { readonly storeId: StoreId }) =>
  ({ type: GET_STORE_INFO, payload: { storeId } }) as const;
export const getStoreInfoShopAndGoSuccess = (storeInfo: StoreInfo) =>
  ({ type: GET_STORE_INFO_SUCCESS, payload: storeInfo }) as const;
export const getStoreShopAndGoInfoFailed = (error: unknown) =>
  ({ type: GET_STORE_INFO_FAILED, payload: error }) as const;

export type ShopStoreAction = ActionsOf<typeof import('./storeActions')>;
