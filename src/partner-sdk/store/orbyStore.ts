/*
 * Builds the store from the bag, balance and feature reducers, runs their sagas, empties the
 * member's data when the member is cleared, and keeps the features on the device.
 */
import { applyMiddleware, combineReducers, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { all, call } from 'typed-redux-saga';

import { onMemberCleared } from '../services/member';
import { bag, clearCart } from './bag';
import { bagSaga } from './bagSaga';
import { balance, balanceSaga, clearBalance } from './balance';
import { configFeatureReducer, configFeatureSaga } from './configFeature';
import { persistFeatures } from './persistFeatures';

/**
 * These keys are part of the state's shape: selectMultItens and persistFeatures read the features
 * under configFeatureReducer.
 */
const rootReducer = combineReducers({ bag, balance, configFeatureReducer });
export type OrbyState = ReturnType<typeof rootReducer>;

function* rootSaga() {
  yield* all([call(bagSaga), call(balanceSaga), call(configFeatureSaga)]);
}

const sagas = createSagaMiddleware();
/** Store of the programme. Lives as long as the app, across visits. */
export const orbyStore = createStore(rootReducer, undefined, applyMiddleware(sagas));
// Has to follow createStore, since redux-saga throws if a saga is run before its middleware is
// mounted.
sagas.run(rootSaga);
/** Runs a saga of one of the programme's parts. */
export const runSaga = (saga: () => Generator) => void sagas.run(saga);

onMemberCleared(() => {
  orbyStore.dispatch(clearCart());
  orbyStore.dispatch(clearBalance());
});

export const persistor = persistFeatures(orbyStore);
