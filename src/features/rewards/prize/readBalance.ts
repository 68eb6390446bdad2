import { call, delay, race, type SagaGenerator, take } from 'typed-redux-saga';

import settings from '#settings';
import { validateToken } from '@/core/http/refreshToken';
import { SessionEnded } from '@/core/http/SessionEnded';
import { getAuthorizationToken, watchSession } from '@/core/http/token';
import { select } from '@/core/state';
import { BRAND } from '@/environments/brand';
import {
  ACTION_FETCH_LOGGED_USER_FAILED,
  ACTION_FETCH_LOGGED_USER_SUCCESS,
  type fetchLoggedUserSuccess,
} from '@/features/account/customer/actions';
import { selectUser } from '@/features/account/customer/selectors';
import { BalanceService } from '@/partner-sdk';

import type { BalanceRead } from './actions';

const PATIENCE_MS = 10_000;

/** Waits for the customer's record, which may still be loading right after the sign-in. */
function* waitForCpf(): SagaGenerator<string> {
  const user = yield* select(selectUser);
  if (user) return user.cpf;
  const { loaded } = yield* race({
    loaded: take<ReturnType<typeof fetchLoggedUserSuccess>>(ACTION_FETCH_LOGGED_USER_SUCCESS),
    failed: take(ACTION_FETCH_LOGGED_USER_FAILED),
    late: delay(PATIENCE_MS),
  });
  return loaded?.payload.cpf ?? '';
}

/** Returns a failure as a flag, so that it fails nothing else. */
async function fetchBalance(cpf: string): Promise<BalanceRead> {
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

/** Fetches the customer's current points in the partner programme. */
export function* readBalance() {
  const hasEnded = watchSession();
  const cpf = yield* waitForCpf();
  const read = yield* call(fetchBalance, cpf);
  // A response that arrives after the sign-out must not reach the next customer.
  if (hasEnded()) throw new SessionEnded();
  return read;
}
