/*
 * Loads the card, its statements and the transactions of a statement when their request actions
 * arrive, and puts the outcome as another action. The handlers call the service and pass the
 * response through requireValue before they report success. Each worker is wrapped twice, by
 * guarded for errors and by cancelOnSessionEnd for signing out.
 */
import { call, put, takeLatest } from 'typed-redux-saga';

import { isRefused } from '@/core/http/refusal';
import { requireValue } from '@/core/http/requireValue';
import { SessionEnded } from '@/core/http/SessionEnded';
import { guarded, cancelWhen } from '@/core/saga';
import { withoutNulls } from '@/utils/withoutNulls';

import {
  checkIsFirstLogin,
  FETCH_CARD_DATA,
  FETCH_STATEMENT,
  FETCH_TRANSACTION_BY_STATEMENT,
  fetchCardDataFailure,
  fetchCardDataSuccess,
  type fetchStatement,
  fetchStatementFailure,
  fetchStatementSuccess,
  type fetchTransactionByStatement,
  fetchTransactionByStatementFailure,
  fetchTransactionByStatementSuccess,
  SESSION_ENDED,
} from './actions';
import { NurOpenBankingService } from './NurOpenBankingService';

const service = new NurOpenBankingService();

function* loadCard() {
  try {
    // The pair passes the service as `this`, which a bare method reference would lose.
    return yield* call([service, service.getCardData]);
  } catch (error) {
    // The bank has ended the session, so only a new sign-in helps.
    if (isRefused(error)) yield* put(checkIsFirstLogin());
    // Thrown again so that the load still counts as failed, in addition to the new check of the
    // session.
    throw error;
  }
}

function* handleFetchCardData() {
  const card = withoutNulls(requireValue(yield* call(loadCard), 'card'));
  // Checked separately, because MyCard and MyLimit show no details for a card without this id.
  requireValue(card.accountId, 'accountId');
  yield* put(fetchCardDataSuccess(card));
}

function* handleFetchStatement({ payload }: ReturnType<typeof fetchStatement>) {
  const statements = yield* call([service, service.getStatements], payload.idCardAccount);
  yield* put(fetchStatementSuccess(requireValue(statements, 'statements')));
}

function* handleFetchTransactions({ payload }: ReturnType<typeof fetchTransactionByStatement>) {
  const { idCardAccount, idStatement } = payload;
  try {
    const transactions = yield* call([service, service.getTransactionByStatements], idCardAccount, idStatement);
    yield* put(fetchTransactionByStatementSuccess(idStatement, requireValue(transactions, 'transactions')));
  } catch (error) {
    // The end of the session concerns more than this statement, so it's left to guarded instead of
    // being reported as a failed statement.
    if (error instanceof SessionEnded) throw error;
    yield* put(fetchTransactionByStatementFailure(idStatement));
  }
}

/** Cancels the worker when the customer signs out at the bank, so that late responses are dropped. */
const cancelOnSessionEnd = <A extends unknown[]>(worker: (...args: A) => Generator<unknown, unknown, unknown>) =>
  cancelWhen(worker, SESSION_ENDED);

export function* myCardSaga() {
  yield* takeLatest(FETCH_CARD_DATA, cancelOnSessionEnd(guarded(handleFetchCardData, fetchCardDataFailure)));
}

export function* statementSaga() {
  yield* takeLatest(FETCH_STATEMENT, cancelOnSessionEnd(guarded(handleFetchStatement, fetchStatementFailure)));
  // takeLatest doesn't distinguish between statements: a request for a second one cancels the load
  // still running for the first.
  yield* takeLatest(FETCH_TRANSACTION_BY_STATEMENT, cancelOnSessionEnd(guarded(handleFetchTransactions)));
}
