/*
 * Finds the store for a given number, first in the state and then over the network, and falls back
 * to a bare Store that carries just the number. The caller therefore gets a store even after a
 * failed request, except when the session has ended: that error is passed on.
 */
import { call } from 'typed-redux-saga';

import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { SessionEnded } from '@/core/http/SessionEnded';
import { Store } from '@/core/models/Store';
import { select } from '@/core/state';

import type { ExpressStore } from '../actions';
import { selectExpressCashier } from '../selectors';

/** Looks a store up by its number. */
class StoreService extends BaseService {
  constructor() {
    super(API.STORE);
  }

  fetchStoreByNum(number: number) {
    return this.get<object | undefined>(`stores?stores_num=${number}`);
  }
}

const service = new StoreService();

async function fetchStore(number: number) {
  try {
    const store = new Store(await service.fetchStoreByNum(number));
    // An answer for another number counts as not found, so the appointment can't show a wrong
    // store's name.
    return store.number === number ? store : undefined;
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    return undefined;
  }
}

/** Returns the appointment's store. If its name can't be loaded, the appointment is shown without it. */
export function* storeOfAppointment(number: number) {
  const { selectedStore, stores } = yield* select(selectExpressCashier);
  const known = [selectedStore, ...(stores ?? [])].find((store) => store?.number === number && store.name);
  const store: ExpressStore = known ?? (yield* call(fetchStore, number)) ?? Object.assign(new Store(), { number });
  return store;
}
