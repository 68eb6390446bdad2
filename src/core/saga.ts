import type { Action } from 'redux';
import { call, put, race, type SagaGenerator, take } from 'typed-redux-saga';

import { SessionEnded } from './http/SessionEnded';

type Report = (error: unknown, worker: string) => void;
let report: Report = () => {};

/** Sets the error reporter of all sagas. */
export const reportSagaErrorsTo = (reporter: Report) => {
  report = reporter;
};

/**
 * Wraps a saga worker so that an error can't end its watcher. The error is reported, and the failure action dispatched
 * if there is one: `yield* takeLeading(COUPON_REQUESTED, guarded(applyCoupon, couponFailed))`
 */
export function guarded<A extends unknown[]>(
  worker: (...args: A) => Generator<unknown, unknown, unknown>,
  failed?: (error: unknown) => Action,
) {
  return function* guardedWorker(...args: A) {
    try {
      yield* call(worker, ...args);
    } catch (error) {
      // The customer signed out: the data that the failure action refers to is gone.
      if (error instanceof SessionEnded) return;
      report(error, worker.name);
      if (failed) yield* put(failed(error));
    }
  };
}

/**
 * Wraps a saga worker so that any of the `restarts` cancels it: its late response would be added to the restarted list.
 * Returns that action; undefined if the worker finished. `const outdated = yield* call(cancelWhen(loadPage,
 * [FILTER_CHANGED, LIST_LEFT]), action);`
 */
export const cancelWhen = <A extends unknown[]>(
  worker: (...args: A) => Generator<unknown, unknown, unknown>,
  restarts: string | string[],
) =>
  function* currentWorker(...args: A): SagaGenerator<Action<string> | undefined> {
    const { outdated } = yield* race({ done: call(worker, ...args), outdated: take<Action<string>>(restarts) });
    return outdated;
  };
