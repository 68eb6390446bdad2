/*
 * Turns the fidelity action into a general fetch, runs the request that it carries and reports the
 * result to the reducer.
 */
import { call, put, takeLatest } from 'typed-redux-saga';

import { guarded } from '@/core/saga';

import { ACTION_FETCH_FAQ, ACTION_FETCH_FIDELITY_FAQ, fetchFAQ, fetchFAQFailed, fetchFAQSuccess } from './actions';
import { FAQService } from './FAQService';

const service = new FAQService();

function* handleFetchFidelityFAQ() {
  yield* put(fetchFAQ(() => service.fetchFAQ()));
}

function* handleFetchFAQ({ payload: request }: ReturnType<typeof fetchFAQ>) {
  const questions = yield* call(request);
  // The type is not checked at run time; anything but an array is treated like a failed request.
  if (!Array.isArray(questions)) throw new Error('the answer is no list');
  yield* put(fetchFAQSuccess(questions));
}

export function* faqSaga() {
  yield* takeLatest(ACTION_FETCH_FIDELITY_FAQ, guarded(handleFetchFidelityFAQ));
  yield* takeLatest(ACTION_FETCH_FAQ, guarded(handleFetchFAQ, fetchFAQFailed));
}
