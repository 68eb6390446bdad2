import type { Reducer } from 'redux';
import type { Saga, SagaMiddleware } from 'redux-saga';

/** What one area adds to the store. */
export interface Hub {
  // oxlint-disable-next-line typescript/no-explicit-any -- each slice has its own state and actions
  readonly reducers: Readonly<Record<string, Reducer<any, any>>>;
  readonly runSagas: (middleware: SagaMiddleware) => void;
}

export const runAll =
  (...sagas: readonly Saga[]): Hub['runSagas'] =>
  (middleware) => {
    for (const saga of sagas) middleware.run(saga);
  };
