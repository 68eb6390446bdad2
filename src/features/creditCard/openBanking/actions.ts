/*
 * Defines the Redux actions for signing in at the bank and for loading the card, its statements
 * and their transactions. Each of these steps has a request action, a success action with the
 * result and a failure action. The sagas in cardSagas.ts take the requests for card, statements
 * and transactions and put the outcomes. OpenBankingAction is derived from the module's own
 * exports instead of being written by hand.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { LinkPayload } from '@/core/links/actions';

import type { NurOpenBankingCard, NurPage, NurStatement, NurTransaction } from './OpenBanking';

/**
 * The const assertion keeps the literal type: typeOf('SESSION_ENDED') has the type
 * 'NUR_OPEN_BANKING_SESSION_ENDED' instead of string, so a check of an action's type can also
 * narrow its payload.
 */
const typeOf = <Name extends string>(name: Name) => `NUR_OPEN_BANKING_${name}` as const;

export const FETCH_URI_LOGIN = typeOf('FETCH_URI_LOGIN');
export const FETCH_URI_LOGIN_SUCCESS = typeOf('FETCH_URI_LOGIN_SUCCESS');
export const FETCH_URI_LOGIN_FAILURE = typeOf('FETCH_URI_LOGIN_FAILURE');
export const SET_TOKEN_LOGIN = typeOf('SET_TOKEN_LOGIN');
export const SET_TOKEN_LOGIN_SUCCESS = typeOf('SET_TOKEN_LOGIN_SUCCESS');
export const SET_TOKEN_LOGIN_FAILURE = typeOf('SET_TOKEN_LOGIN_FAILURE');
export const CHECK_IS_FIRST_LOGIN = typeOf('CHECK_IS_FIRST_LOGIN');
export const CHECK_IS_FIRST_LOGIN_SUCCESS = typeOf('CHECK_IS_FIRST_LOGIN_SUCCESS');
export const CHECK_IS_FIRST_LOGIN_FAILURE = typeOf('CHECK_IS_FIRST_LOGIN_FAILURE');
export const FETCH_CARD_DATA = typeOf('FETCH_CARD_DATA');
export const FETCH_CARD_DATA_SUCCESS = typeOf('FETCH_CARD_DATA_SUCCESS');
export const FETCH_CARD_DATA_FAILURE = typeOf('FETCH_CARD_DATA_FAILURE');
export const FETCH_STATEMENT = typeOf('FETCH_STATEMENT');
export const FETCH_STATEMENT_SUCCESS = typeOf('FETCH_STATEMENT_SUCCESS');
export const FETCH_STATEMENT_FAILURE = typeOf('FETCH_STATEMENT_FAILURE');
export const FETCH_TRANSACTION_BY_STATEMENT = typeOf('FETCH_TRANSACTION_BY_STATEMENT');
export const FETCH_TRANSACTION_BY_STATEMENT_SUCCESS = typeOf('FETCH_TRANSACTION_BY_STATEMENT_SUCCESS');
export const FETCH_TRANSACTION_BY_STATEMENT_FAILURE = typeOf('FETCH_TRANSACTION_BY_STATEMENT_FAILURE');
/**
 * Has no success or failure counterpart, because it reports something that has already happened.
 * The card sagas use it as the signal to cancel running loads.
 */
export const SESSION_ENDED = typeOf('SESSION_ENDED');

/** Opens the bank's sign-in page. */
export const fetchUriToLogin = () => ({ type: FETCH_URI_LOGIN }) as const;
export const fetchUriToLoginSuccess = (uri: string) => ({ type: FETCH_URI_LOGIN_SUCCESS, payload: { uri } }) as const;
export const fetchUriToLoginFailure = () => ({ type: FETCH_URI_LOGIN_FAILURE }) as const;

/** Dispatched when the customer returns from the bank's sign-in. The link contains the code. */
export const setTokenLogin = (link: Partial<LinkPayload>) => ({ type: SET_TOKEN_LOGIN, payload: link }) as const;
export const setTokenLoginSuccess = (isLogged: boolean) =>
  ({ type: SET_TOKEN_LOGIN_SUCCESS, payload: { isLogged } }) as const;
export const setTokenLoginFailure = () => ({ type: SET_TOKEN_LOGIN_FAILURE }) as const;

/**
 * Also put by loadCard in cardSagas.ts when the bank refuses the request for card data.
 */
export const checkIsFirstLogin = () => ({ type: CHECK_IS_FIRST_LOGIN }) as const;
/**
 * Inverts the answer, so that the payload has the same isLogged field as setTokenLoginSuccess. A
 * first login (true) becomes isLogged false; false and undefined both become true.
 */
export const checkIsFirstLoginSuccess = (isFirstLogin: boolean | undefined) =>
  ({ type: CHECK_IS_FIRST_LOGIN_SUCCESS, payload: { isLogged: !isFirstLogin } }) as const;
export const checkIsFirstLoginFailure = () => ({ type: CHECK_IS_FIRST_LOGIN_FAILURE }) as const;

export const fetchCardData = () => ({ type: FETCH_CARD_DATA }) as const;
export const fetchCardDataSuccess = (card: NurOpenBankingCard) =>
  ({ type: FETCH_CARD_DATA_SUCCESS, payload: { card } }) as const;
export const fetchCardDataFailure = () => ({ type: FETCH_CARD_DATA_FAILURE }) as const;

export const fetchStatement = (idCardAccount: string) =>
  ({ type: FETCH_STATEMENT, payload: { idCardAccount } }) as const;
export const fetchStatementSuccess = (statements: NurPage<NurStatement>) =>
  ({ type: FETCH_STATEMENT_SUCCESS, payload: { statements } }) as const;
export const fetchStatementFailure = () => ({ type: FETCH_STATEMENT_FAILURE }) as const;

export const fetchTransactionByStatement = (idCardAccount: string, idStatement: string) =>
  ({ type: FETCH_TRANSACTION_BY_STATEMENT, payload: { idCardAccount, idStatement } }) as const;
/**
 * Repeats the id of the statement, because NurTransaction has no field that tells which statement
 * it belongs to.
 */
export const fetchTransactionByStatementSuccess = (idStatement: string, transactions: NurPage<NurTransaction>) =>
  ({ type: FETCH_TRANSACTION_BY_STATEMENT_SUCCESS, payload: { idStatement, transactions } }) as const;
/**
 * Unlike the other failure actions, this one has a payload: the id tells which statement couldn't
 * be loaded.
 */
export const fetchTransactionByStatementFailure = (idStatement: string) =>
  ({ type: FETCH_TRANSACTION_BY_STATEMENT_FAILURE, payload: { idStatement } }) as const;

/** Dispatched after signing out at the bank. Clears all card data. */
export const sessionEnded = () => ({ type: SESSION_ENDED }) as const;

/**
 * The import is only a type, so the module doesn't load itself at run time.
 */
export type OpenBankingAction = ActionsOf<typeof import('./actions')>;
