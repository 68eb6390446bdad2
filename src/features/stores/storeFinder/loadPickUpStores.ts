import { call, put } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { selectRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';
import { checkIsDepartment } from '@/utils/checkIsDepartment';

import { fetchAvailableStoreSuccess } from './actions';
import { type PickUpStore, toPickUpStore } from './PickUpStore';
import { StoreService } from './StoreService';

/** A list that is wanted whole should need one request. */
const STORES_PER_REQUEST = 100;

const service = new StoreService();
/** All pick-up stores of the shop that is open. */
export function* loadAll() {
  const running = yield* select(selectRunning);
  const department = checkIsDepartment(running) ? running : ZOVEcomTypeEnum.STORE;
  const stores: PickUpStore[] = [];
  for (let page = 0, isLast = false; !isLast; page++) {
    const { content } = yield* call(() =>
      service.getStores(department, undefined, undefined, undefined, page, STORES_PER_REQUEST),
    );
    stores.push(...content.content.map((store) => toPickUpStore(store, department)));
    isLast = content.last !== false || content.content.length === 0;
  }
  return stores;
}

export function* loadPickUpStores() {
  yield* put(fetchAvailableStoreSuccess(yield* loadAll()));
}
