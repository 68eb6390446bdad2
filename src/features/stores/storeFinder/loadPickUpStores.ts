/*
 * Loads the complete pick-up list by requesting page after page, then stores it with one action.
 * An error on any page leaves the generator before that action, so a partial list is never
 * published.
 */
import { call, put } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { checkIsDepartment } from '@/core/shop/checkIsDepartment';
import { selectRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';

import { fetchAvailableStoreSuccess } from './actions';
import { type PickUpStore, toPickUpStores } from './PickUpStore';
import { StoreService } from './StoreService';

/** High enough to load a full list in one request. */
const STORES_PER_REQUEST = 100;

const service = new StoreService();
/** Returns all pick-up stores of the open shop. */
export function* loadAll() {
  const running = yield* select(selectRunning);
  // Falls back to `STORE` when the running shop is not a department.
  const department = checkIsDepartment(running) ? running : ZOVEcomTypeEnum.STORE;
  const stores: PickUpStore[] = [];
  for (let page = 0, isLast = false; !isLast; page++) {
    const { content } = yield* call(() =>
      service.getStores(department, undefined, undefined, undefined, page, STORES_PER_REQUEST),
    );
    const found = toPickUpStores(content.content, department);
    stores.push(...found);
    // Only an explicit `last: false` asks for another page. A page without stores also ends the
    // loop, which could otherwise run forever. Flags of false, false, true give three requests.
    isLast = content.last !== false || found.length === 0;
  }
  return stores;
}

export function* loadPickUpStores() {
  yield* put(fetchAvailableStoreSuccess(yield* loadAll()));
}
