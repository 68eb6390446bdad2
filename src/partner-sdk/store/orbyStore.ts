import { applyMiddleware, combineReducers, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { all, call } from 'typed-redux-saga';

import { onMemberCleared } from '../services/member';
import { bag, clearCart } from './bag';
import { bagSaga } from './bagSaga';
import { balance, balanceSaga, clearBalance } from './balance';
import { configFeatureReducer, configFeatureSaga } from './configFeature';
import { persistFeatures } from './persistFeatures';

const rootReducer = combineReducers({ bag, balance, configFeatureReducer });
export type OrbyState = ReturnType<typeof rootReducer>;

function* rootSaga() {
  yield* all([call(bagSaga), call(balanceSaga), call(configFeatureSaga)]);
}

const sagas = createSagaMiddleware();
/** The programme's own state. It outlives a visit, but not the app. */
export const orbyStore = createStore(rootReducer, undefined, applyMiddleware(sagas));
sagas.run(rootSaga);
/** For the sagas of the programme's other parts. */
export const runSaga = (saga: () => Generator) => void sagas.run(saga);

onMemberCleared(() => {
  orbyStore.dispatch(clearCart());
  orbyStore.dispatch(clearBalance());
});

export const persistor = persistFeatures(orbyStore);
