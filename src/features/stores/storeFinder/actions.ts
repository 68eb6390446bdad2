/*
 * Defines the messages by which screens, sagas and the reducer of the store finder talk to each
 * other. Most requests come as a group: one action starts the work, and a success or failure
 * action reports how it ended. Screens dispatch the starting actions, and the outcomes carry the
 * loaded data to `StoreReducer`. The creators hold no logic and only wrap their arguments in a
 * payload.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { Store } from '@/core/models/Store';
import type { StoreDeliveryModel } from '@/core/models/StoreDeliveryModel';

import type { PickUpStore } from './PickUpStore';

/**
 * Type strings must be unique across the app, since Redux passes every action to all reducers. The
 * prefix keeps them apart from those of other features.
 */
export const FETCH_AVAILABLE_STORE_START = 'STORE.FETCH_AVAILABLE_STORE_START';
export const FETCH_AVAILABLE_STORE_SUCCESS = 'STORE.FETCH_AVAILABLE_STORE_SUCCESS';
export const FETCH_AVAILABLE_STORE_FAILED = 'STORE.FETCH_AVAILABLE_STORE_FAILED';
export const FETCH_AVAILABLE_STORE_FAIL = 'STORE.FETCH_AVAILABLE_STORE_FAIL';
export const FETCH_NEAREST_STORES = 'STORE.FETCH_NEAREST_STORES';
export const FETCH_NEAREST_STORES_SUCCESS = 'STORE.FETCH_NEAREST_STORES_SUCCESS';
export const FETCH_NEAREST_STORES_FAILED = 'STORE.FETCH_NEAREST_STORES_FAILED';
export const CHANGE_STORE = 'STORE.CHANGE_STORE';
export const CHECK_DETAILED_STORE = 'STORE.CHECK_DETAILED_STORE';
export const LOAD_STORE_AS_LAST_DELIVERY = 'STORE.LOAD_STORE_AS_LAST_DELIVERY';
export const LOAD_STORE_AS_LAST_DELIVERY_SUCCESS = 'STORE.LOAD_STORE_AS_LAST_DELIVERY_SUCCESS';
export const FIRST_FETCH_AVAILABLE_STORES = 'STORE.FIRST_FETCH_AVAILABLE_STORES';
export const FETCH_AVAILABLE_STORES_WITH_FILTER = 'STORE.FETCH_AVAILABLE_STORES_WITH_FILTER';
export const FETCH_AVAILABLE_STORES_WITH_FILTER_SUCCESS = 'STORE.FETCH_AVAILABLE_STORES_WITH_FILTER_SUCCESS';
export const FETCH_AVAILABLE_STORES_WITH_FILTER_FAILED = 'STORE.FETCH_AVAILABLE_STORES_WITH_FILTER_FAILED';
export const CHECK_STORE_SCHEDULE = 'STORE.CHECK_STORE_SCHEDULE';
export const CHECK_STORE_SCHEDULE_FAILED = 'STORE.CHECK_STORE_SCHEDULE_FAILED';
export const STORE_WITHOUT_SCHEDULE = 'STORE.STORE_WITHOUT_SCHEDULE';
export const CLEAN_STORES_WITHOUT_SCHEDULE = 'STORE.CLEAN_STORES_WITHOUT_SCHEDULE';

/** Loads all pick-up stores of the open shop. */
export const fetchAvailableStore = () => ({ type: FETCH_AVAILABLE_STORE_START }) as const;
/**
 * The payload replaces the whole list, so it must hold the stores of all pages. Its first entry
 * becomes the current store if none is chosen yet.
 */
export const fetchAvailableStoreSuccess = (stores: readonly PickUpStore[]) =>
  ({ type: FETCH_AVAILABLE_STORE_SUCCESS, payload: stores }) as const;
export const fetchAvailableStoreFailed = () => ({ type: FETCH_AVAILABLE_STORE_FAILED }) as const;

/**
 * `as const` keeps `type` a literal instead of a plain string. The reducer's switch needs that to
 * know which payload belongs to which case.
 */
export const fetchNearestStores = () => ({ type: FETCH_NEAREST_STORES }) as const;
/**
 * Expects the stores sorted already, nearest first, because the reducer stores them in the order
 * given.
 */
export const fetchNearestStoresSuccess = (stores: readonly Store[]) =>
  ({ type: FETCH_NEAREST_STORES_SUCCESS, payload: stores }) as const;
export const fetchNearestStoresFailed = () => ({ type: FETCH_NEAREST_STORES_FAILED }) as const;

/** Sets the customer's pick-up store. */
export const changeStore = (store: PickUpStore) => ({ type: CHANGE_STORE, payload: store }) as const;
/** Selects the store whose details are opened next. */
export const checkDetailedStore = (store: Store) => ({ type: CHECK_DETAILED_STORE, payload: store }) as const;

/** Switches the delivery to pick-up if the open shop has a store for it. */
export const loadStoreAsDelivery = () => ({ type: LOAD_STORE_AS_LAST_DELIVERY }) as const;
/**
 * `StoreReducer` has no case for this type, so the store slice stays as it is.
 */
export const loadStoreAsDeliverySuccess = (option: StoreDeliveryModel) =>
  ({ type: LOAD_STORE_AS_LAST_DELIVERY_SUCCESS, payload: option }) as const;

/** A page of search results; `page` starts at 0. */
interface Search {
  /** Part of the store's name or city. */
  readonly filter?: string | undefined;
  readonly page?: number;
}
/**
 * Starts a new search and drops earlier results. The default argument allows a call without
 * arguments, which leaves both `page` and `filter` undefined.
 */
export const firstFetchAvailableStores = ({ page, filter }: Search = {}) =>
  ({ type: FIRST_FETCH_AVAILABLE_STORES, payload: { page, filter } }) as const;
/**
 * Continues a search, so `filter` must be the one used for the pages before. With another filter,
 * results of two searches would end up in one list.
 */
export const fetchAvailableStoresWithFilter = ({ filter, page }: Search) =>
  ({ type: FETCH_AVAILABLE_STORES_WITH_FILTER, payload: { filter, page } }) as const;
/**
 * Carries only the new page, which the reducer adds to the earlier ones.
 */
export const fetchAvailableStoresWithFilterSuccess = (found: {
  readonly stores: readonly PickUpStore[];
  readonly hasMorePage: boolean;
}) => ({ type: FETCH_AVAILABLE_STORES_WITH_FILTER_SUCCESS, payload: found }) as const;
export const fetchAvailableStoresWithFilterFailed = () =>
  ({ type: FETCH_AVAILABLE_STORES_WITH_FILTER_FAILED }) as const;

/** Sets the pick-up store if it has a free slot. */
export const checkStoreSchedule = (store: PickUpStore) => ({ type: CHECK_STORE_SCHEDULE, payload: { store } }) as const;
export const checkStoreScheduleFailed = () => ({ type: CHECK_STORE_SCHEDULE_FAILED }) as const;
/**
 * Ends the check without changing the current store and adds this store to the unavailable ones.
 */
export const storeWithoutSchedule = (store: PickUpStore) =>
  ({ type: STORE_WITHOUT_SCHEDULE, payload: { store } }) as const;
export const cleanStoresWithoutSchedule = () => ({ type: CLEAN_STORES_WITHOUT_SCHEDULE }) as const;

/**
 * Built from this module's own exports, so the union follows the creators and needs no second
 * list.
 */
export type StoreAction = ActionsOf<typeof import('./actions')>;

/**
 * Has the prefix of the address actions, yet `StoreReducer` handles it too and replaces
 * `currentStore`.
 */
export const UPDATE_DELIVERY_ADDRESS_STORE = 'ADDRESS.UPDATE_DELIVERY_ADDRESS_STORE';

/** Sets the pick-up store after a change of the delivery address. */
export const updateDeliveryAddressStore = (store: PickUpStore) =>
  ({ type: UPDATE_DELIVERY_ADDRESS_STORE, payload: store }) as const;
