/*
 * Opens, loads and saves surveys. A link only leads to the screen, which then asks for the survey
 * by the id in its route. Loading puts the survey into the store with empty answers; saving sends
 * the answers found there and writes back just the new status. Failed loads and saves end in the
 * failure action handed to guarded.
 */
import { call, put, takeLatest, takeLeading } from 'typed-redux-saga';

import { hasNoResponse } from '@/core/http/refusal';
import { requireValue } from '@/core/http/requireValue';
import { DEEP_LINK_RESEARCH, type deepLinkResearch } from '@/core/links/actions';
import { pushToResearch } from '@/core/navigation/fidelityStack';
import { guarded, cancelWhen } from '@/core/saga';
import { select } from '@/core/state';
import { withoutNulls } from '@/utils/withoutNulls';

import {
  ACTION_FETCH_RESEARCH,
  ACTION_SAVE,
  type fetchResearch,
  fetchResearchFailure,
  fetchResearchSuccess,
  saveFailure,
  saveSuccess,
} from './actions';
import type { ResearchData } from './ResearchReducer';
import { ResearchService } from './ResearchService';
import { selectResearch } from './selectors';

const service = new ResearchService();

function* openResearch({ payload }: ReturnType<typeof deepLinkResearch>) {
  yield* call(pushToResearch, payload);
}

function* handleFetchResearch({ payload: { id } }: ReturnType<typeof fetchResearch>) {
  const { status, researchId = '', questions } = yield* call(() => service.getResearch(id));
  const { data } = yield* select(selectResearch);
  // A status means that there is nothing to answer. The former quiz stays in the store under the
  // new id, which does no harm because the screen checks the status before it shows questions.
  if (status) {
    yield* put(fetchResearchSuccess({ ...data, id, status }));
    return;
  }
  // Each question starts with an answer of null, so a reload discards earlier choices. Missing
  // questions become an empty list.
  const quiz = {
    introduction: questions?.introduction ?? '',
    questions: (questions?.questions ?? []).map((question) => ({ ...withoutNulls(question), answer: null })),
  };
  yield* put(fetchResearchSuccess({ id, researchId, status: '', quiz }));
}

/** Saves the answers. If the response is lost, reads the outcome from the survey itself. */
async function saveAnswers({ id, researchId, quiz }: ResearchData) {
  // Spreading null adds nothing, so a skipped question 'q1' is sent as { questionId: 'q1' }, while
  // an answered one also carries its code.
  const answers = quiz.questions.map(({ _id, answer }) => ({ questionId: _id, ...answer }));
  try {
    return (await service.saveAnswers(id, { researchId, answers })).status;
  } catch (error) {
    // An error that came with a response is passed on. Only without one is it open whether the
    // answers arrived.
    if (!hasNoResponse(error)) throw error;
    return (await service.getResearch(id)).status;
  }
}

function* handleSave() {
  const { data } = yield* select(selectResearch);
  // A survey that is read back while still open has no status. That must not pass for a successful
  // save.
  const status = requireValue(yield* call(saveAnswers, data), 'status');
  // This data was read before the request. It still belongs to the open survey, since loading
  // another one cancels the save.
  yield* put(saveSuccess({ ...data, status }));
}

export function* researchSaga() {
  yield* takeLatest(DEEP_LINK_RESEARCH, guarded(openResearch));
  // A newer request cancels the older one, so a slow reply can't replace the survey opened last.
  yield* takeLatest(ACTION_FETCH_RESEARCH, guarded(handleFetchResearch, fetchResearchFailure));
  // One at a time, since answers are saved once. Cancelled when another survey loads, whose state the outcome would
  // overwrite.
  yield* takeLeading(ACTION_SAVE, cancelWhen(guarded(handleSave, saveFailure), ACTION_FETCH_RESEARCH));
}
