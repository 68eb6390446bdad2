import type { Reducer } from 'redux';
import type { Saga, SagaMiddleware } from 'redux-saga';

import { delay } from '@/utils/delay';

import type { PersistedFields } from './persistence';

/** What one area adds to the store. */
export interface Hub {
  // oxlint-disable-next-line typescript/no-explicit-any -- each slice has its own state and actions
  readonly reducers: Readonly<Record<string, Reducer<any, any>>>;
  /** Starts the sagas. The promise, for code that a browser must fetch, resolves once they run. */
  readonly runSagas: (middleware: Pick<SagaMiddleware, 'run'>) => void | Promise<void>;
  /** Slices that are persisted between runs of the app. */
  readonly persisted?: readonly string[];
  /** The persisted fields of a slice; all fields when it isn't listed. */
  readonly persistedFields?: PersistedFields;
  /** Storage keys with customer data, which a sign-out deletes. */
  readonly customerKeys?: readonly string[];
  /** Asked of the back-end at a sign-out, while the customer's session still works. */
  readonly beforeSignOut?: () => Promise<unknown>;
  /** The first screen depends on its sagas: they start at once, those of other areas later. */
  readonly decidesStart?: boolean;
}

/** Takes the sagas from a function, so that their modules load when they start. */
export const runAll =
  (getSagas: () => readonly Saga[]): Hub['runSagas'] =>
  (middleware) => {
    for (const saga of getSagas()) middleware.run(saga);
  };

const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 30_000;

/**
 * For a large area: in a browser its sagas are a lazy chunk, whose loading is retried until it succeeds.
 */
export const runLazySagas =
  (fetchSagas: () => Promise<readonly Saga[]>): Hub['runSagas'] =>
  async (middleware) => {
    let sagas: readonly Saga[] | undefined;
    for (let pause = FIRST_PAUSE_MS; !sagas; pause = Math.min(2 * pause, LONGEST_PAUSE_MS)) {
      sagas = await fetchSagas().catch(() => undefined);
      if (!sagas) await delay(pause);
    }
    for (const saga of sagas) middleware.run(saga);
  };
