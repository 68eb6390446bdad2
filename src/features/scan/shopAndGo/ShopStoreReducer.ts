/*
 * Keeps the store of a shop-and-go visit. The success constant comes from `storeActions` here, not
 * from the scan store's actions.
 */
import { GET_STORE_INFO_SUCCESS, type ShopStoreAction, type StoreInfo } from './storeActions';

export interface ShopStoreState {
  readonly storeInfo: StoreInfo;
  readonly storeId: null;
}

declare module '@/core/state' {
  interface RootState {
    shopStore: ShopStoreState;
  }
}

const initial: ShopStoreState = { storeInfo: {}, storeId: null };

export function ShopStoreReducer(state = initial, action: ShopStoreAction): ShopStoreState {
  // Other actions return the same object, which spares subscribers a render.
  return action.type === GET_STORE_INFO_SUCCESS ? { ...state, storeInfo: action.payload } : state;
}
