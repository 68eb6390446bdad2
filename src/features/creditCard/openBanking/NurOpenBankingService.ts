/*
 * Wraps the back-end's open-banking routes in typed calls for signing in and out, card data,
 * statements and transactions, and fetches the frequent questions from the static file server. The
 * service keeps no data between calls and catches no errors, so a rejected request reaches the
 * caller.
 */
import settings from '#settings';
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

import type { NurOpenBankingCard, NurPage, NurStatement, NurTransaction, Question } from './OpenBanking';

/**
 * Escapes ids for use in a path: "12/3" becomes "12%2F3" and remains one segment.
 */
const part = encodeURIComponent;
/**
 * Statements and transactions are both requested with this query, so neither method asks for a
 * second page.
 */
const FIRST_PAGE = 'pageSize=100&page=1';

/** The customer's account at the card company. */
export class NurOpenBankingService extends BaseService {
  constructor() {
    super(`${API.ECOMMERCE}/open-banking`);
  }

  /** Fetches the address of the bank's sign-in page. */
  async getUriToAuthentication() {
    return (await this.get<{ readonly uri?: string } | undefined>('login/retrieveUri'))?.uri;
  }

  async setTokenLogin(body: { readonly code: string | undefined }) {
    return (await this.post<{ readonly content?: boolean } | undefined>('login/setTokenFirstLogin', body))?.content;
  }

  /** Resolves to true while the customer has no session at the bank. */
  async checkIsFirstLogin() {
    return (await this.get<{ readonly content?: boolean } | undefined>('login/isFirstLogin'))?.content;
  }

  getCardData() {
    return this.get<NurOpenBankingCard | undefined>('cardData');
  }

  logoutUser() {
    return this.delete('logout');
  }

  getStatements(account: string) {
    return this.get<NurPage<NurStatement>>(`cardaccounts/${part(account)}/statements?${FIRST_PAGE}`);
  }

  getTransactionByStatements(account: string, statement: string) {
    return this.get<NurPage<NurTransaction>>(
      `cardaccounts/${part(account)}/statements/${part(statement)}/transactions?${FIRST_PAGE}`,
    );
  }

  async getFaq() {
    const address = `${settings.URL_STATIC_FILES}/json/app/open-banking/faq.json`;
    const file = await this.noAuthenticationGet<{ readonly questions?: readonly Question[] }>(address, null, {
      useRawUrl: true,
    });
    // Undefined if the file has no such key, even though the request succeeded.
    return file.questions;
  }
}
