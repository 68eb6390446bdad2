import type { Action } from 'redux';
import { call, put, takeLatest } from 'typed-redux-saga';

import { Refusal, RequestFailure } from '../services/client';
import { MemberLeft } from '../services/member';
import { report } from '../services/report';

/**
 * Runs the worker for the latest action of the type; a new one cancels the one before. A worker that fails ends in the
 * failure action and keeps its watcher alive.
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
      // The store no longer holds what the failure would be about.
      if (error instanceof MemberLeft) return;
      if (!(error instanceof Refusal || error instanceof RequestFailure)) report(error, { worker: worker.name });
      yield* put(failed());
    }
  });
