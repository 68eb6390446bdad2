import { all, call, put, takeLatest } from 'typed-redux-saga';

import settings from '#settings';
import { BRAND } from '@/core/brand';
import { getAuthorizationToken, validateToken } from '@/core/http/token';
import { DEEP_LINK_MY_PRIZES } from '@/core/links/actions';
import { pushToMyPrizesFromDeeplink } from '@/core/navigation/fidelityStack';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';
import { BalanceService } from '@/partner-sdk';

import { setMissions } from '../prizeMissions/actions';
import {
  ACTION_FETCH_PRIZES_PREVIEW,
  ACTION_UPDATE_USER_COINS,
  type BalanceRead,
  fetchPrizesPreviewFailed,
  fetchPrizesPreviewSuccess,
  updateUserCoinsFailed,
  updateUserCoinsSuccess,
} from './actions';
import { PrizeServiceGraphql } from './PrizeServiceGraphql';

const service = new PrizeServiceGraphql();

/** The points in the partner programme. Its failure is told apart, and fails nothing else. */
function* readBalance() {
  const user = yield* select(selectUser);
  return yield* call(async (): Promise<BalanceRead> => {
    try {
      await validateToken();
      const partner = new BalanceService((await getAuthorizationToken()) ?? '');
      const { items } = await partner.getBalance(user?.cpf ?? '', settings.ENV_ORBY, BRAND.toUpperCase());
      const balance = items?.[0]?.Balance ?? null;
      return { balance, errorFetchingOrbyBalance: balance === null };
    } catch {
      return { balance: null, errorFetchingOrbyBalance: true };
    }
  });
}

async function readPreview() {
  await service.createCustomerBaseline();
  const { data, errors } = await service.getMyPrizesBalancePreview();
  if (errors?.length || !data) throw new Error('the prizes have no preview');
  return data;
}

function* handleFetchPrizesPreview() {
  const { preview, balance } = yield* all({ preview: call(readPreview), balance: call(readBalance) });
  yield* put(fetchPrizesPreviewSuccess(preview, balance));
  yield* put(setMissions(preview.goals, preview.points, preview.allMissions));
}

function* handleUpdateUserCoins() {
  const { balance } = yield* call(readBalance);
  yield* put(balance ? updateUserCoinsSuccess({ balance }) : updateUserCoinsFailed());
}

/** A prize of the catalogue has no page of its own: every link leads to my prizes. */
function* openMyPrizes() {
  yield* call(pushToMyPrizesFromDeeplink);
}

export function* prizeSaga() {
  yield* takeLatest(ACTION_FETCH_PRIZES_PREVIEW, guarded(handleFetchPrizesPreview, fetchPrizesPreviewFailed));
  yield* takeLatest(ACTION_UPDATE_USER_COINS, guarded(handleUpdateUserCoins, updateUserCoinsFailed));
  yield* takeLatest(DEEP_LINK_MY_PRIZES, guarded(openMyPrizes));
}
