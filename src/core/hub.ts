import type { Reducer } from 'redux';
import type { Saga, SagaMiddleware } from 'redux-saga';

import { delay } from '@/utils/delay';

import type { PersistedFields } from './persistence';
import type { ProvidedSelectors } from './provided';

/** An area's contribution to the store. */
export interface Hub {
  // oxlint-disable-next-line typescript/no-explicit-any -- each slice has its own state and actions
  readonly reducers: Readonly<Record<string, Reducer<any, any>>>;
  /** Starts the sagas. If their code loads lazily, returns a promise that resolves when they run. */
  readonly runSagas: (middleware: Pick<SagaMiddleware, 'run'>) => void | Promise<void>;
  /** Slices that are persisted. */
  readonly persisted?: readonly string[];
  /** Persisted fields by slice. All fields of a slice are persisted if it isn't listed. */
  readonly persistedFields?: PersistedFields;
  /** Storage keys with customer data, which are deleted on sign-out. */
  readonly customerKeys?: readonly string[];
  /** Requests to send on sign-out, while the session is still valid. */
  readonly beforeSignOut?: () => Promise<unknown>;
  /** Selectors for what earlier areas need to know of this one. */
  readonly provides?: ProvidedSelectors;
  /** Whether the first screen depends on its sagas: they start at once, those of other areas later. */
  readonly decidesStart?: boolean;
}

/** Starts sagas from a function, so that their modules load only then. */
export const runAll =
  (getSagas: () => readonly Saga[]): Hub['runSagas'] =>
  (middleware) => {
    for (const saga of getSagas()) middleware.run(saga);
  };

const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 30_000;

/** Starts sagas whose code loads lazily in a browser. Retries until loading succeeds. */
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
