import type { Reducer } from 'redux';
import type { Saga, SagaMiddleware } from 'redux-saga';

/** What one area adds to the store. */
export interface Hub {
  // oxlint-disable-next-line typescript/no-explicit-any -- each slice has its own state and actions
  readonly reducers: Readonly<Record<string, Reducer<any, any>>>;
  readonly runSagas: (middleware: SagaMiddleware) => void;
  /** Without its sagas nothing decides about the first screen. Those of the other areas may run later. */
  readonly decidesStart?: boolean;
}

/** The sagas stand in a function, so that their code loads when they start. */
export const runAll =
  (getSagas: () => readonly Saga[]): Hub['runSagas'] =>
  (middleware) => {
    for (const saga of getSagas()) middleware.run(saga);
  };
