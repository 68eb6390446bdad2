/*
 * Answers the prize actions with service calls and puts the results in the store. A preview
 * request loads the preview and the points in parallel, then passes the goals on to the missions.
 * Because of takeLatest, a repeated action cancels the run still in progress, so an older answer
 * cannot overwrite a newer one.
 */
import { all, call, put, takeLatest } from 'typed-redux-saga';

import { DEEP_LINK_MY_PRIZES } from '@/core/links/actions';
import { pushToMyPrizesFromDeeplink } from '@/core/navigation/fidelityStack';
import { guarded } from '@/core/saga';

import { setMissions } from '../prizeMissions/actions';
import {
  ACTION_FETCH_PRIZES_PREVIEW,
  ACTION_UPDATE_USER_COINS,
  fetchPrizesPreviewFailed,
  fetchPrizesPreviewSuccess,
  updateUserCoinsFailed,
  updateUserCoinsSuccess,
} from './actions';
import { PrizeServiceGraphql } from './PrizeServiceGraphql';
import { readBalance } from './readBalance';

const service = new PrizeServiceGraphql();

async function readPreview() {
  await service.createCustomerBaseline();
  const { data, errors } = await service.getMyPrizesBalancePreview();
  // Errors next to partial data also count as a failure, so a half-filled preview is not stored.
  if (errors?.length || !data) throw new Error('the prizes have no preview');
  return data;
}

function* handleFetchPrizesPreview() {
  // A throw in either call skips both puts. A balance that merely fails comes back as a flag, so
  // the preview is still stored.
  const { preview, balance } = yield* all({ preview: call(readPreview), balance: call(readBalance) });
  yield* put(fetchPrizesPreviewSuccess(preview, balance));
  yield* put(setMissions(preview.goals, preview.points, preview.allMissions));
}

function* handleUpdateUserCoins() {
  const { balance } = yield* call(readBalance);
  yield* put(balance ? updateUserCoinsSuccess({ balance }) : updateUserCoinsFailed());
}

/** Opens my prizes for every link, since prizes of the catalogue have no page of their own. */
function* openMyPrizes() {
  yield* call(pushToMyPrizesFromDeeplink);
}

export function* prizeSaga() {
  yield* takeLatest(ACTION_FETCH_PRIZES_PREVIEW, guarded(handleFetchPrizesPreview, fetchPrizesPreviewFailed));
  yield* takeLatest(ACTION_UPDATE_USER_COINS, guarded(handleUpdateUserCoins, updateUserCoinsFailed));
  yield* takeLatest(DEEP_LINK_MY_PRIZES, guarded(openMyPrizes));
}
