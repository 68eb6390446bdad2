import { type Action, applyMiddleware, combineReducers, legacy_createStore as createStore, type Reducer } from 'redux';
import createSagaMiddleware from 'redux-saga';

import { getAuthorizationToken, onSessionLost } from '@/core/http/token';
import type { Hub } from '@/core/hub';
import { persist, readPersisted } from '@/core/persistence';
import type { RootState } from '@/core/state';
import { ACTION_REMOVE_LOGGED_USER, removeLoggedUser } from '@/features/account/user/actions';

const RESTORED = '@@persistence/RESTORED';

/** The only slices that survive the end of the app. */
const PERSISTED = [
  'user',
  'address',
  'expressCashier',
  'notification',
  'store',
  'home',
  'navigatedScreens',
  'appSettings',
  'guidedPurchase',
  'guidedPurchaseStore',
  'guidedPurchaseStoreOld',
  'guidedPurchaseFidelity',
];

interface Restored extends Action<typeof RESTORED> {
  readonly slices: Partial<RootState>;
}

function rootReducer(joined: readonly Hub[]): Reducer<RootState, Action> {
  const reducers = Object.assign({}, ...joined.map((hub) => hub.reducers)) as Hub['reducers'];
  const combined = combineReducers(reducers) as unknown as Reducer<RootState, Action>;
  return (state, action) => {
    if (action.type === RESTORED) return combined({ ...state, ...(action as Restored).slices } as RootState, action);
    if (action.type !== ACTION_REMOVE_LOGGED_USER || !state) return combined(state, action);
    // A sign-out: every slice but the settings starts afresh.
    const { appSettings } = state as { appSettings?: unknown };
    return combined((appSettings ? { appSettings } : {}) as RootState, action);
  };
}

/** What the last run kept. Most of it is a customer's, and counts only while the device still holds their session. */
async function readLastRun(initial: object): Promise<Partial<RootState>> {
  const [slices, token] = await Promise.all([readPersisted(PERSISTED, initial), getAuthorizationToken()]);
  const hasCustomer = !!(slices as Partial<RootState>).user?.user;
  return hasCustomer && !token ? readPersisted(['appSettings'], initial) : slices;
}

/** The store of the whole app. It is complete once `restored` has settled, which never fails. */
export function createAppStore(joined: readonly Hub[]) {
  const middleware = createSagaMiddleware();
  const store = createStore(rootReducer(joined), undefined, applyMiddleware(middleware));
  for (const { runSagas } of joined) runSagas(middleware);
  onSessionLost(() => store.dispatch(removeLoggedUser()));

  let persistence: ReturnType<typeof persist> | undefined;
  const restored = readLastRun(store.getState()).then((slices) => {
    store.dispatch({ type: RESTORED, slices } satisfies Restored);
    persistence = persist(store, PERSISTED);
  });
  return {
    appStore: store,
    persistor: {
      restored,
      /** Writes at once what changed, before the app goes away. */
      flush: () => persistence?.flush() ?? Promise.resolve(),
      stop: () => persistence?.stop(),
    },
  };
}
