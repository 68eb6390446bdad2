import type { Reducer } from 'redux';
import type { Saga, SagaMiddleware } from 'redux-saga';

import { delay } from '@/utils/delay';

import type { PersistedFields } from './persistence';

/** What one area adds to the store. */
export interface Hub {
  // oxlint-disable-next-line typescript/no-explicit-any -- each slice has its own state and actions
  readonly reducers: Readonly<Record<string, Reducer<any, any>>>;
  /** Settles once they run, when their code must be fetched. */
  readonly runSagas: (middleware: Pick<SagaMiddleware, 'run'>) => void | Promise<void>;
  /** Those of its slices that survive the end of the app. */
  readonly persisted?: readonly string[];
  /** Of a persisted slice, the only fields that do. All of them where nothing is said. */
  readonly persistedFields?: PersistedFields;
  /** What it keeps of a customer in the device's storage, by key: a sign-out removes it. */
  readonly customerKeys?: readonly string[];
  /** Without its sagas nothing decides about the first screen. Those of the other areas may run later. */
  readonly decidesStart?: boolean;
}

/** The sagas stand in a function, so that their code loads when they start. */
export const runAll =
  (getSagas: () => readonly Saga[]): Hub['runSagas'] =>
  (middleware) => {
    for (const saga of getSagas()) middleware.run(saga);
  };

const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 30_000;

/**
 * For an area with much code: a phone has it at hand, a browser fetches it when the sagas start, and asks until it is
 * there.
 */
export const runFetched =
  (fetchSagas: () => Promise<readonly Saga[]>): Hub['runSagas'] =>
  async (middleware) => {
    let sagas: readonly Saga[] | undefined;
    for (let pause = FIRST_PAUSE_MS; !sagas; pause = Math.min(2 * pause, LONGEST_PAUSE_MS)) {
      sagas = await fetchSagas().catch(() => undefined);
      if (!sagas) await delay(pause);
    }
    for (const saga of sagas) middleware.run(saga);
  };
