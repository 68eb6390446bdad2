/*
 * Turns the outcome of a proposal into actions and loads the offer's status. `sendOnce` and
 * `findLastProposal` find the outcome; `acquireCardSuccess` then starts `handleProposalSent`
 * through its watcher.
 */
import { call, delay, put } from 'typed-redux-saga';

import { requireValue } from '@/core/http/requireValue';
import { guarded } from '@/core/saga';

import {
  type acquireCard,
  acquireCardFailure,
  acquireCardSuccess,
  acquireCardUnknown,
  fetchOfferFailure,
  fetchOfferSuccess,
} from './actions';
import { fetchAndStoreJourney } from './journeySaga';
import { NurService } from './NurService';
import { findLastProposal, PROCESSING_MS, sendOnce } from './sendOnce';
import { markProposalSent } from './sentProposal';

const service = new NurService();

export function* handleAcquireCard({ payload }: ReturnType<typeof acquireCard>) {
  // `sendOnce` gives true or undefined here, never false: a proposal that failed throws, which
  // leaves the failure to the `guarded` wrapper.
  yield* put((yield* call(sendOnce, payload)) ? acquireCardSuccess() : acquireCardUnknown());
}

export function* handleCheckLastProposal() {
  // Undefined must be told apart from false, or a proposal that may still be in progress would be
  // reported as failed.
  const hasArrived = yield* call(findLastProposal);
  if (hasArrived === undefined) yield* put(acquireCardUnknown());
  else yield* put(hasArrived ? acquireCardSuccess() : acquireCardFailure());
}

function* handleFetchOffer() {
  yield* put(fetchOfferSuccess(requireValue(yield* call([service, service.getOffer]), 'content')));
}
export const fetchAndStoreOffer = guarded(handleFetchOffer, fetchOfferFailure);

/** Reloads journey and status after a proposal has arrived. */
export function* handleProposalSent() {
  yield* call(markProposalSent);
  // Without these 6 seconds both reloads could still return the state from before the proposal.
  yield* delay(PROCESSING_MS);
  yield* call(fetchAndStoreJourney);
  yield* call(fetchAndStoreOffer);
}
