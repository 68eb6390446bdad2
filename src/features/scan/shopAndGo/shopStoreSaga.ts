/*
 * Loads the store of a scanned code, puts it in the state and opens shop and go. A newer scan
 * cancels one that is still loading.
 */
import { call, put, takeLatest } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { startShopAndGo } from '@/core/navigation/scanAndGoStack';
import { guarded } from '@/core/saga';
import { StoreService } from '@/features/stores/storeFinder/StoreService';

import {
  GET_STORE_INFO,
  type getStoreInfoShopAndGo,
  getStoreInfoShopAndGoSuccess,
  getStoreShopAndGoInfoFailed,
} from './storeActions';
import { hasUsedShopAndGo } from './tutorialFlag';

const service = new StoreService();

function* enterStore({ payload: { storeId } }: ReturnType<typeof getStoreInfoShopAndGo>) {
  const isKnown = yield* call(hasUsedShopAndGo);
  const store = yield* call(() => service.getStoreById({ department: ZOVEcomTypeEnum.STORE, storeId }));
  // Stored before navigating, because the address check reads the store's id from the state. The
  // id of the request is spread in last and wins over one in the answer.
  yield* put(getStoreInfoShopAndGoSuccess({ ...store, storeId }));
  yield* call(startShopAndGo, isKnown);
}

export function* shopStoreSaga() {
  yield* takeLatest(GET_STORE_INFO, guarded(enterStore, getStoreShopAndGoInfoFailed));
}
