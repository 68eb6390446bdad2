/*
 * Keeps the state of the store finder: nearby stores, the full pick-up list, the paged search and
 * the customer's chosen store. A request action clears old flags or lists, and a matching success
 * or failure action then records the outcome. A schedule check holds one store id in
 * `checkedStore` until the store is chosen, found to have no slot, or the check fails. No branch
 * changes the old state in place; each returns a new object or the same reference. After a restart
 * only the fields of `Loading` are reset.
 */
import type { Store } from '@/core/models/Store';
import { RESTORED } from '@/core/persistence';

import {
  CHANGE_STORE,
  CHECK_DETAILED_STORE,
  CHECK_STORE_SCHEDULE,
  CHECK_STORE_SCHEDULE_FAILED,
  CLEAN_STORES_WITHOUT_SCHEDULE,
  FETCH_AVAILABLE_STORE_FAILED,
  FETCH_AVAILABLE_STORE_START,
  FETCH_AVAILABLE_STORE_SUCCESS,
  FETCH_AVAILABLE_STORES_WITH_FILTER,
  FETCH_AVAILABLE_STORES_WITH_FILTER_FAILED,
  FETCH_AVAILABLE_STORES_WITH_FILTER_SUCCESS,
  FETCH_NEAREST_STORES,
  FETCH_NEAREST_STORES_FAILED,
  FETCH_NEAREST_STORES_SUCCESS,
  FIRST_FETCH_AVAILABLE_STORES,
  STORE_WITHOUT_SCHEDULE,
  type StoreAction,
  UPDATE_DELIVERY_ADDRESS_STORE,
  type updateDeliveryAddressStore,
} from './actions';
import type { PickUpStore } from './PickUpStore';

/** Loading states, and lists that are outdated after a restart: these fields are reset then. */
interface Loading {
  /** Stores near the customer, nearest first. */
  readonly storesFidelity: readonly Store[];
  /** `storesFidelity` is up to date. */
  readonly storesFidelityLoaded: boolean;
  /**
   * Set when a request fails and cleared when the next one starts. The list loaded earlier stays
   * in `storesFidelity` in both cases.
   */
  readonly storesFidelityFailed: boolean;
  /** Search results loaded so far. */
  readonly storesDriveThruWithFilter: readonly PickUpStore[];
  /** The first search has ended. */
  readonly storesDriveThruLoaded: boolean;
  readonly storesDriveThruWithFilterFailed: boolean;
  /**
   * Comes from the last page that loaded. It starts as true because no page has yet said that it
   * is the last.
   */
  readonly hasMorePage: boolean;
  readonly isFetchingNextPage: boolean;
  /** A list of pick-up stores, or the first page of a search, is being loaded. */
  readonly isLoading: boolean;
  readonly storesDriveThruFailed: boolean;
  /** Id of the store whose free slots are being checked. */
  readonly checkedStore: number | null;
}

/**
 * Fields declared here, outside `Loading`, keep their values when the state is restored. Where a
 * new field is declared therefore decides whether it outlives a restart.
 */
export interface StoreState extends Loading {
  /** All pick-up stores of the open shop. */
  readonly storesDriveThru: readonly PickUpStore[];
  /** The customer's pick-up store. */
  readonly currentStore: PickUpStore | null;
  readonly detailedStore: Store | null;
  /** Pick-up stores without a free slot. */
  readonly unavailableStores: readonly PickUpStore[];
}

/**
 * Merges this slice into the app-wide state type. The key `store` must match the reducer key in
 * index.ts, or selectors would read a field that does not exist at run time.
 */
declare module '@/core/state' {
  interface RootState {
    store: StoreState;
  }
}

const nothingLoaded: Loading = {
  storesFidelity: [],
  storesFidelityLoaded: false,
  storesFidelityFailed: false,
  storesDriveThruWithFilter: [],
  storesDriveThruLoaded: false,
  storesDriveThruWithFilterFailed: false,
  hasMorePage: true,
  isFetchingNextPage: false,
  isLoading: false,
  storesDriveThruFailed: false,
  checkedStore: null,
};

const initial: StoreState = {
  ...nothingLoaded,
  storesDriveThru: [],
  currentStore: null,
  detailedStore: null,
  unavailableStores: [],
};

/**
 * `RESTORED` comes from the persistence layer and not from this feature's actions, so its shape is
 * added by hand.
 */
type HandledAction = StoreAction | ReturnType<typeof updateDeliveryAddressStore> | { readonly type: typeof RESTORED };

export function StoreReducer(state = initial, action: HandledAction): StoreState {
  switch (action.type) {
    case FETCH_NEAREST_STORES:
      return { ...state, storesFidelityLoaded: false, storesFidelityFailed: false };
    case FETCH_NEAREST_STORES_SUCCESS:
      return { ...state, storesFidelity: action.payload, storesFidelityLoaded: true };
    case FETCH_NEAREST_STORES_FAILED:
      return { ...state, storesFidelityFailed: true };

    case FETCH_AVAILABLE_STORE_START:
      return { ...state, isLoading: true, storesDriveThru: [], storesDriveThruFailed: false };
    // Keeps a store that was already chosen and otherwise takes the first one loaded. With no
    // choice and an empty list, `currentStore` stays null.
    case FETCH_AVAILABLE_STORE_SUCCESS: {
      const currentStore = state.currentStore ?? action.payload[0] ?? null;
      return {
        ...state,
        isLoading: false,
        storesDriveThru: action.payload,
        currentStore,
        storesDriveThruFailed: false,
      };
    }
    case FETCH_AVAILABLE_STORE_FAILED:
      return { ...state, isLoading: false, storesDriveThru: [], storesDriveThruFailed: true };

    // Empties the results because the success branch below appends. Without this, stores of the
    // previous filter would stay in front of the new ones.
    case FIRST_FETCH_AVAILABLE_STORES:
      return {
        ...state,
        isLoading: true,
        isFetchingNextPage: false,
        storesDriveThruWithFilter: [],
        storesDriveThruWithFilterFailed: false,
      };
    // Sets `isFetchingNextPage` and not `isLoading`, so the pages already loaded stay on screen
    // while the next one arrives.
    case FETCH_AVAILABLE_STORES_WITH_FILTER:
      return { ...state, isLoading: false, isFetchingNextPage: true, storesDriveThruWithFilterFailed: false };
    case FETCH_AVAILABLE_STORES_WITH_FILTER_SUCCESS:
      return {
        ...state,
        storesDriveThruWithFilter: [...state.storesDriveThruWithFilter, ...action.payload.stores],
        storesDriveThruLoaded: true,
        hasMorePage: action.payload.hasMorePage,
        isLoading: false,
        isFetchingNextPage: false,
      };
    // Keeps the previous pages: only the next one is missing.
    case FETCH_AVAILABLE_STORES_WITH_FILTER_FAILED:
      return {
        ...state,
        storesDriveThruLoaded: true,
        storesDriveThruWithFilterFailed: true,
        isLoading: false,
        isFetchingNextPage: false,
      };

    // Only the id is kept, which is enough for a list to mark the matching row. Three outcomes
    // clear it: `CHECK_STORE_SCHEDULE_FAILED`, `STORE_WITHOUT_SCHEDULE` and `CHANGE_STORE`.
    case CHECK_STORE_SCHEDULE:
      return { ...state, checkedStore: action.payload.store.id };
    case CHECK_STORE_SCHEDULE_FAILED:
      return { ...state, checkedStore: null };
    case STORE_WITHOUT_SCHEDULE:
      return { ...state, checkedStore: null, unavailableStores: [...state.unavailableStores, action.payload.store] };
    // Returns the same reference when there is nothing to clear, so subscribers do not render
    // again for no reason.
    case CLEAN_STORES_WITHOUT_SCHEDULE:
      return state.unavailableStores.length > 0 ? { ...state, unavailableStores: [] } : state;

    // Copies the store, so that effects also run when the same one is selected again.
    case CHANGE_STORE:
      return { ...state, checkedStore: null, currentStore: { ...action.payload } };
    // Unlike `CHANGE_STORE`, this keeps the payload's own reference and leaves a running schedule
    // check alone.
    case UPDATE_DELIVERY_ADDRESS_STORE:
      return { ...state, currentStore: action.payload };
    case CHECK_DETAILED_STORE:
      return { ...state, detailedStore: action.payload };

    // `nothingLoaded` is spread last so that it wins over `state`. A flag such as `isLoading:
    // true`, saved in the middle of a request, would otherwise show a loading state that no
    // request ends.
    case RESTORED:
      return { ...state, ...nothingLoaded };
    default:
      return state;
  }
}
