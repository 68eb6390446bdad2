/*
 * Keeps the state of the customer's card at the bank in three slices: the session, the card, and
 * the bills with their purchases. A request raises its slice's loading flag and clears the former
 * failure; the answer lowers the flag and stores either data or a failure. Data loaded earlier
 * outlives a failed reload. SESSION_ENDED returns the three slices to their initial values
 * together, so no card data remains after the session.
 */
import {
  CHECK_IS_FIRST_LOGIN,
  CHECK_IS_FIRST_LOGIN_FAILURE,
  CHECK_IS_FIRST_LOGIN_SUCCESS,
  FETCH_CARD_DATA,
  FETCH_CARD_DATA_FAILURE,
  FETCH_CARD_DATA_SUCCESS,
  FETCH_STATEMENT,
  FETCH_STATEMENT_FAILURE,
  FETCH_STATEMENT_SUCCESS,
  FETCH_TRANSACTION_BY_STATEMENT,
  FETCH_TRANSACTION_BY_STATEMENT_FAILURE,
  FETCH_TRANSACTION_BY_STATEMENT_SUCCESS,
  FETCH_URI_LOGIN,
  FETCH_URI_LOGIN_FAILURE,
  FETCH_URI_LOGIN_SUCCESS,
  type OpenBankingAction,
  SESSION_ENDED,
  SET_TOKEN_LOGIN,
  SET_TOKEN_LOGIN_FAILURE,
  SET_TOKEN_LOGIN_SUCCESS,
} from './actions';
import type { NurOpenBankingCard, NurPage, NurStatement, NurTransaction } from './OpenBanking';

export interface LoginState {
  readonly isLoading: boolean;
  /** Whether the bank's page is about to open. */
  readonly isLeaving: boolean;
  /** Address of the bank's sign-in page. */
  readonly uri: string;
  /** Whether the customer has a session at the bank. */
  readonly isLogged: boolean;
  /** Whether asking for that session has failed. */
  readonly hasCheckFailed: boolean;
  /** Whether fetching the address has failed. */
  readonly error: boolean;
}

export interface MyCardState {
  readonly isLoading: boolean;
  /**
   * An empty object until the first success, so a reader must expect each field to be undefined.
   */
  readonly card: Partial<NurOpenBankingCard>;
  /** Initially true, since nothing has been fetched yet. */
  readonly showError: boolean;
}

export interface StatementState {
  /** Covers the statements and their transactions. */
  readonly isLoading: boolean;
  readonly statements: NurPage<NurStatement>;
  readonly hasFailed: boolean;
  /** By statement id; null when fetching them has failed. */
  readonly transactions: Readonly<Record<string, NurPage<NurTransaction> | null | undefined>>;
}

/**
 * Adds the slices to the app's state type. The reducers have to be mounted under these same names,
 * which selectors rely on.
 */
declare module '@/core/state' {
  interface RootState {
    openBankingLogin: LoginState;
    openBankingMyCard: MyCardState;
    openBankingStatement: StatementState;
  }
}

const noLogin: LoginState = {
  isLoading: false,
  isLeaving: false,
  uri: '',
  isLogged: false,
  hasCheckFailed: false,
  error: false,
};
const noCard: MyCardState = { isLoading: false, card: {}, showError: true };
const noStatements: StatementState = { isLoading: false, statements: {}, hasFailed: false, transactions: {} };

export function loginReducer(state = noLogin, action: OpenBankingAction): LoginState {
  switch (action.type) {
    case FETCH_URI_LOGIN:
      // isLoading is also raised by the session check and by redeeming a code, so isLeaving alone
      // tells that the bank's page was asked for.
      return { ...state, isLoading: true, isLeaving: true, error: false };
    case CHECK_IS_FIRST_LOGIN:
      return { ...state, isLoading: true, hasCheckFailed: false, error: false };
    case FETCH_URI_LOGIN_SUCCESS:
      return { ...state, isLoading: false, isLeaving: false, uri: action.payload.uri, error: false };
    case FETCH_URI_LOGIN_FAILURE:
      return { ...state, isLoading: false, isLeaving: false, error: true };
    case SET_TOKEN_LOGIN:
      return { ...state, isLoading: true };
    case SET_TOKEN_LOGIN_SUCCESS:
    case CHECK_IS_FIRST_LOGIN_SUCCESS:
      // Either action can change isLogged: an accepted code, or the answer to the session check.
      return { ...state, isLoading: false, isLogged: action.payload.isLogged };
    case SET_TOKEN_LOGIN_FAILURE:
      // Leaves isLogged as it was, since a refused code says nothing about a session that already
      // exists.
      return { ...state, isLoading: false };
    case CHECK_IS_FIRST_LOGIN_FAILURE:
      // A failed check leaves isLogged unchanged too; hasCheckFailed tells "unknown" from "no
      // session".
      return { ...state, isLoading: false, hasCheckFailed: true };
    case SESSION_ENDED:
      return noLogin;
    default:
      return state;
  }
}

export function myCardReducer(state = noCard, action: OpenBankingAction): MyCardState {
  switch (action.type) {
    case FETCH_CARD_DATA:
      // The former card stays visible during a reload, and the initial showError is lifted once a
      // request is under way.
      return { ...state, isLoading: true, showError: false };
    case FETCH_CARD_DATA_SUCCESS:
      return { isLoading: false, card: action.payload.card, showError: false };
    case FETCH_CARD_DATA_FAILURE:
      // Keeps a card fetched earlier, so showError can be true while card has data.
      return { ...state, isLoading: false, showError: true };
    case SESSION_ENDED:
      return noCard;
    default:
      return state;
  }
}

export function statementReducer(state = noStatements, action: OpenBankingAction): StatementState {
  switch (action.type) {
    case FETCH_STATEMENT:
      return { ...state, isLoading: true, hasFailed: false };
    case FETCH_STATEMENT_SUCCESS:
      // hasFailed needs no reset here, as the request has already cleared it.
      return { ...state, isLoading: false, statements: action.payload.statements };
    case FETCH_STATEMENT_FAILURE:
      return { ...state, isLoading: false, hasFailed: true };
    case FETCH_TRANSACTION_BY_STATEMENT: {
      // Clears an earlier failure, so that the transactions count as loading.
      const { [action.payload.idStatement]: asked, ...others } = state.transactions;
      // Purchases already loaded stay during a reload; a null is dropped. With { a: page, b: null
      // }, asking for b leaves { a: page }, and asking for a changes nothing.
      return { ...state, isLoading: true, transactions: asked ? state.transactions : others };
    }
    case FETCH_TRANSACTION_BY_STATEMENT_SUCCESS:
    case FETCH_TRANSACTION_BY_STATEMENT_FAILURE: {
      const { idStatement } = action.payload;
      // A failure carries no purchases, which is how the two actions are told apart.
      const answer = 'transactions' in action.payload ? action.payload.transactions : null;
      // Falls back from the new answer to the page loaded before, then to null. So a failed reload
      // of a keeps its page, while a failed first request for b stores null and counts as failed.
      const transactions = { ...state.transactions, [idStatement]: answer ?? state.transactions[idStatement] ?? null };
      return { ...state, isLoading: false, transactions };
    }
    case SESSION_ENDED:
      return noStatements;
    default:
      return state;
  }
}
