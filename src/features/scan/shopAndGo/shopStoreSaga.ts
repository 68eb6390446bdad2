import { call, put, takeLatest } from 'typed-redux-saga';

import { ToastrService } from '@/components/popups/ToastrService';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { beginShopAndGo } from '@/core/navigation/scanAndGoStack';
import { guarded } from '@/core/saga';
import { StoreService } from '@/features/stores/storeFinder/StoreService';

import {
  GET_STORE_INFO,
  type getStoreInfoShopAndGo,
  getStoreInfoShopAndGoSuccess,
  getStoreShopAndGoInfoFailed,
} from './storeActions';
import { knowsShopAndGo } from './tutorialFlag';

const service = new StoreService();

function* enterStore({ payload: { storeId } }: ReturnType<typeof getStoreInfoShopAndGo>) {
  const isKnown = yield* call(knowsShopAndGo);
  const store = yield* call(() => service.getStoreById({ department: ZOVEcomTypeEnum.STORE, storeId }));
  yield* put(getStoreInfoShopAndGoSuccess({ ...store, storeId }));
  yield* call(beginShopAndGo, isKnown);
}

function sayNoEntry(error: unknown) {
  ToastrService.show('shop-and-go:access:error');
  return getStoreShopAndGoInfoFailed(error);
}

export function* shopStoreSaga() {
  yield* takeLatest(GET_STORE_INFO, guarded(enterStore, sayNoEntry));
}
