import { call, put } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { ZOVApiErrorsEnum } from '@/core/enums/ZOVApiErrorsEnum';
import type { TextKey } from '@/core/getText';
import { hasNoResponse, refusalOf } from '@/core/http/refusal';
import { SessionEnded } from '@/core/http/SessionEnded';
import { guarded } from '@/core/saga';
import { resetToDeliveryScreen } from '@/features/checkout/deliveryOptions/actions';

import { answerLost } from '../actions';
import { NoCart } from '../NoCart';

export function* chooseDeliveryAgain(reason: TextKey) {
  ToastrService.show(reason);
  yield* put(resetToDeliveryScreen());
}

/** Returns to the selection of a delivery if the cart no longer fits it. Returns whether it did. */
export function* handleCartUnavailable(error: unknown) {
  const code = refusalOf(error).code;
  const isGone = code === ZOVApiErrorsEnum.NOT_FOUND || code === ZOVApiErrorsEnum.FORBIDDEN;
  if (!isGone && !(error instanceof NoCart)) return false;
  yield* chooseDeliveryAgain('cart:error:unavailable');
  return true;
}

type Worker<A extends unknown[]> = (...args: A) => Generator<unknown, unknown, unknown>;

/** Returns a guarded worker that shows a toast when it fails. */
export function withFailureToast<A extends unknown[]>(worker: Worker<A>, showFailure: Worker<[unknown, ...A]>) {
  const named = {
    *[worker.name](...args: A) {
      try {
        yield* call(worker, ...args);
      } catch (error) {
        if (!(error instanceof SessionEnded)) yield* call(showFailure, error, ...args);
        if (hasNoResponse(error)) yield* put(answerLost());
        // A refusal by the back-end is no error to report.
        if (!refusalOf(error).error) throw error;
      }
    },
  };
  return guarded(named[worker.name]!);
}

/** Calls the action's `onEnd` when the worker has finished, also after a failure. */
export const withOnEnd = <A extends { readonly payload: { readonly onEnd?: (() => void) | undefined } }>(
  worker: Worker<[A]>,
) =>
  function* endingWorker(action: A) {
    yield* call(worker, action);
    action.payload.onEnd?.();
  };
