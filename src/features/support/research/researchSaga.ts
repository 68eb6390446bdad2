import { call, put, takeLatest, takeLeading } from 'typed-redux-saga';

import { DEEP_LINK_RESEARCH, type deepLinkResearch } from '@/core/links/actions';
import { pushToResearch } from '@/core/navigation/fidelityStack';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';

import {
  ACTION_FETCH_RESEARCH,
  ACTION_SAVE,
  type fetchResearch,
  fetchResearchFailure,
  fetchResearchSuccess,
  saveFailure,
  saveSuccess,
} from './actions';
import { ResearchService } from './ResearchService';
import { selectResearch } from './selectors';

const service = new ResearchService();

function* openResearch({ payload }: ReturnType<typeof deepLinkResearch>) {
  yield* call(pushToResearch, payload);
}

function* handleFetchResearch({ payload: { id } }: ReturnType<typeof fetchResearch>) {
  const { status, researchId = '', questions } = yield* call(() => service.getResearch(id));
  const { data } = yield* select(selectResearch);
  if (status) {
    yield* put(fetchResearchSuccess({ ...data, id, status }));
    return;
  }
  const quiz = {
    introduction: questions?.introduction ?? '',
    questions: (questions?.questions ?? []).map((question) => ({ ...question, answer: null })),
  };
  yield* put(fetchResearchSuccess({ id, researchId, status: '', quiz }));
}

function* handleSave() {
  const { data } = yield* select(selectResearch);
  const answers = data.quiz.questions.map(({ _id, answer }) => ({ questionId: _id, ...answer }));
  const { status } = yield* call(() => service.saveAnswers(data.id, { researchId: data.researchId, answers }));
  yield* put(saveSuccess({ ...data, status }));
}

export function* researchSaga() {
  yield* takeLatest(DEEP_LINK_RESEARCH, guarded(openResearch));
  yield* takeLatest(ACTION_FETCH_RESEARCH, guarded(handleFetchResearch, fetchResearchFailure));
  // One at a time: answers count once.
  yield* takeLeading(ACTION_SAVE, guarded(handleSave, saveFailure));
}
