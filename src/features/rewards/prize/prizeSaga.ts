import { all, call, delay, put, race, type SagaGenerator, take, takeLatest } from 'typed-redux-saga';

import settings from '#settings';
import { BRAND } from '@/core/brand';
import { SessionEnded } from '@/core/http/SessionEnded';
import { getAuthorizationToken, validateToken, watchSession } from '@/core/http/token';
import { DEEP_LINK_MY_PRIZES } from '@/core/links/actions';
import { pushToMyPrizesFromDeeplink } from '@/core/navigation/fidelityStack';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import {
  ACTION_FETCH_LOGGED_USER_FAILED,
  ACTION_FETCH_LOGGED_USER_SUCCESS,
  type fetchLoggedUserSuccess,
} from '@/features/account/customer/actions';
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

const PATIENCE_MS = 10_000;

/** Right after the sign-in the customer's record is still on its way. */
function* knownCpf(): SagaGenerator<string> {
  const user = yield* select(selectUser);
  if (user) return user.cpf;
  const { loaded } = yield* race({
    loaded: take<ReturnType<typeof fetchLoggedUserSuccess>>(ACTION_FETCH_LOGGED_USER_SUCCESS),
    failed: take(ACTION_FETCH_LOGGED_USER_FAILED),
    late: delay(PATIENCE_MS),
  });
  return loaded?.payload.cpf ?? '';
}

/** The points in the partner programme. A failure is told apart, and fails nothing else. */
async function askForBalance(cpf: string): Promise<BalanceRead> {
  try {
    await validateToken();
    const partner = new BalanceService((await getAuthorizationToken()) ?? '');
    const { items } = await partner.getBalance(cpf, settings.ENV_ORBY, BRAND.toUpperCase());
    const balance = items?.[0]?.Balance ?? null;
    return { balance, errorFetchingOrbyBalance: balance === null };
  } catch {
    return { balance: null, errorFetchingOrbyBalance: true };
  }
}

function* readBalance() {
  const hasEnded = watchSession();
  const cpf = yield* knownCpf();
  const read = yield* call(askForBalance, cpf);
  // An answer that comes after the sign-out must not reach the next customer.
  if (hasEnded()) throw new SessionEnded();
  return read;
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
