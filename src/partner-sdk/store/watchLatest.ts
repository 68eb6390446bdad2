import type { Action } from 'redux';
import { call, put, takeLatest } from 'typed-redux-saga';

import { HttpError, RequestFailure } from '../services/client';
import { MemberLeft } from '../services/member';
import { report } from '../services/report';

/**
 * Runs the worker for the latest action of the type and cancels the previous run. If the worker throws, dispatches the
 * failure action; the watcher stays alive.
 */
export const watchLatest = <A extends Action>(
  type: A['type'],
  worker: (action: A) => Generator<unknown, unknown, unknown>,
  failed: () => Action,
) =>
  takeLatest(type, function* guardedWorker(action: A) {
    try {
      yield* call(worker, action);
    } catch (error) {
      // The store was cleared when the member signed out.
      if (error instanceof MemberLeft) return;
      if (!(error instanceof HttpError || error instanceof RequestFailure)) report(error, { worker: worker.name });
      yield* put(failed());
    }
  });
