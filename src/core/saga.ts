import type { Action } from 'redux';
import { call, put, race, type SagaGenerator, take } from 'typed-redux-saga';

import { SessionEnded } from './http/SessionEnded';

type Report = (error: unknown, worker: string) => void;
let report: Report = () => {};

/** Set at start to the crash reporter. */
export const reportSagaErrorsTo = (reporter: Report) => {
  report = reporter;
};

/**
 * A saga worker that can't kill its watcher: an error is reported and ends in the failure action, if one is given.
 * `yield* takeLeading(COUPON_REQUESTED, guarded(applyCoupon, couponFailed))`
 */
export function guarded<A extends unknown[]>(
  worker: (...args: A) => Generator<unknown, unknown, unknown>,
  failed?: (error: unknown) => Action,
) {
  return function* guardedWorker(...args: A) {
    try {
      yield* call(worker, ...args);
    } catch (error) {
      // The customer signed out: the store no longer holds the data that the failure action is about.
      if (error instanceof SessionEnded) return;
      report(error, worker.name);
      if (failed) yield* put(failed(error));
    }
  };
}

/**
 * A worker that is dropped as soon as one of the `restarts` comes: its late answer would join the list that began anew.
 * Gives that action; nothing when the worker came to its end.
 * `const outdated = yield* call(cancelWhen(loadPage, [FILTER_CHANGED, LIST_LEFT]), action);`
 */
export const cancelWhen = <A extends unknown[]>(
  worker: (...args: A) => Generator<unknown, unknown, unknown>,
  restarts: string | string[],
) =>
  function* currentWorker(...args: A): SagaGenerator<Action<string> | undefined> {
    const { outdated } = yield* race({ done: call(worker, ...args), outdated: take<Action<string>>(restarts) });
    return outdated;
  };
