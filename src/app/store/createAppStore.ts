import { type Action, applyMiddleware, combineReducers, legacy_createStore as createStore, type Reducer } from 'redux';

import { registerBeforeSignOut } from '@/core/app/beforeSignOut';
import { onSessionLost, readAuthorization } from '@/core/http/token';
import type { Hub } from '@/core/hub';
import { persist, type PersistedFields, readPersisted, RESTORED } from '@/core/persistence';
import { registerProvided } from '@/core/provided';
import type { RootState } from '@/core/state';
import { registerCustomerKeys } from '@/core/storage/customerKeys';
import {
  ACTION_FETCH_LOGGED_USER_SUCCESS,
  ACTION_REMOVE_LOGGED_USER,
  type fetchLoggedUserSuccess,
  removeLoggedUser,
} from '@/features/account/customer/actions';

import { createSagas } from './sagas';

interface Restored extends Action<typeof RESTORED> {
  readonly slices: Partial<RootState>;
}

function rootReducer(joined: readonly Hub[]): Reducer<RootState, Action> {
  const reducers = Object.assign({}, ...joined.map((hub) => hub.reducers)) as Hub['reducers'];
  const combined = combineReducers(reducers) as unknown as Reducer<RootState, Action>;
  return (state, action) => {
    if (action.type === RESTORED) return combined({ ...state, ...(action as Restored).slices } as RootState, action);
    const kept = state && getSlicesToKeep(state, action);
    // All other slices are reset.
    return combined(kept ? (pick(state, kept) as unknown as RootState) : state, action);
  };
}

/** Returns the slices to keep when the customer signs out or another one signs in; undefined for other actions. */
function getSlicesToKeep({ user }: RootState, action: Action) {
  if (action.type === ACTION_REMOVE_LOGGED_USER) return ['appSettings'];
  if (action.type !== ACTION_FETCH_LOGGED_USER_SUCCESS || !user.user) return undefined;
  const { id } = (action as ReturnType<typeof fetchLoggedUserSuccess>).payload;
  // Another customer signed in, for example through a password link. The slices of the running sign-in are kept.
  return id === user.user.id ? undefined : ['appSettings', 'app', 'login', 'signUp'];
}

const pick = (state: object, names: readonly string[]) =>
  Object.fromEntries(Object.entries(state).filter(([name]) => names.includes(name)));

/** Reads the persisted slices. Customer data is dropped unless the device still holds that customer's session. */
async function readPersistedState(
  persisted: readonly string[],
  fields: PersistedFields,
  initial: object,
): Promise<Partial<RootState>> {
  const [slices, session] = await Promise.all([readPersisted(persisted, initial, fields), readAuthorization()]);
  const customer = (slices as Partial<RootState>).user?.user;
  const isCustomersSession = !!session?.token && (!session.customerId || session.customerId === String(customer?.id));
  return customer && !isCustomersSession ? readPersisted(['appSettings'], initial) : slices;
}

/**
 * Creates the app's store. It is complete once `restored` has resolved; that promise never rejects. Sagas that don't
 * decide which screen opens first start when `areNeeded` resolves, or at once without it.
 */
export function createAppStore(joined: readonly Hub[], areNeeded?: Promise<void>) {
  const sagas = createSagas(joined.length);
  const store = createStore(rootReducer(joined), undefined, applyMiddleware(sagas.middleware));
  const start = (decidesStart: boolean) =>
    sagas.start(joined.filter((hub) => !!hub.decidesStart === decidesStart).map(({ runSagas }) => runSagas));
  start(true);
  void Promise.resolve(areNeeded).then(() => start(false));
  onSessionLost(() => store.dispatch(removeLoggedUser()));
  registerCustomerKeys(joined.flatMap(({ customerKeys = [] }) => customerKeys));
  registerBeforeSignOut(joined.flatMap(({ beforeSignOut = [] }) => beforeSignOut));
  registerProvided(joined.flatMap(({ provides = [] }) => provides));

  const persisted = joined.flatMap((hub) => hub.persisted ?? []);
  const fields: PersistedFields = Object.assign({}, ...joined.map((hub) => hub.persistedFields));
  let persistence: ReturnType<typeof persist> | undefined;
  const restored = readPersistedState(persisted, fields, store.getState()).then((slices) => {
    store.dispatch({ type: RESTORED, slices } satisfies Restored);
    persistence = persist(store, persisted, fields);
  });
  return {
    appStore: store,
    persistor: {
      restored,
      /** Writes pending changes at once, before the app goes to the background. */
      flush: () => persistence?.flush() ?? Promise.resolve(),
      stop: () => persistence?.stop(),
    },
    /** Ends sagas and persistence, for tests that share a worker. */
    stop() {
      sagas.stop();
      void restored.then(() => persistence?.stop());
    },
  };
}
