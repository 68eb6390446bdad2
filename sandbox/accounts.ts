import { randomBytes } from 'node:crypto';

import { type Customer, customers } from './data/customers.ts';

export type { Customer };

export interface Session {
  readonly token_type: 'bearer';
  readonly access_token: string;
  readonly refresh_token: string;
  /** Seconds. */
  readonly expires_in: number;
}

/** The customers and who of them is signed in. */
export class Accounts {
  readonly customers: Customer[] = customers();
  /** How long an access token lives; a test may shorten it. */
  tokenLifeSeconds = 3600;
  private readonly access = new Map<string, { customer: Customer; until: number }>();
  private readonly refresh = new Map<string, { customer: Customer; accessToken: string }>();

  byCpf(cpf: string) {
    const digits = cpf.replace(/\D/g, '');
    return this.customers.find((customer) => customer.cpf === digits);
  }

  signIn(customer: Customer): Session {
    const [accessToken, refreshToken] = [randomBytes(24).toString('hex'), randomBytes(24).toString('hex')];
    this.access.set(accessToken, { customer, until: Date.now() + this.tokenLifeSeconds * 1000 });
    this.refresh.set(refreshToken, { customer, accessToken });
    return {
      token_type: 'bearer',
      access_token: accessToken,
      refresh_token: refreshToken,
      expires_in: this.tokenLifeSeconds,
    };
  }

  /** A new session for a refresh token, which works once and ends the session that it came with. */
  renew(refreshToken: string) {
    const session = this.refresh.get(refreshToken);
    if (!session) return undefined;
    this.refresh.delete(refreshToken);
    this.access.delete(session.accessToken);
    return this.signIn(session.customer);
  }

  /** Ends every session of the customer. */
  signOut(customer: Customer) {
    for (const sessions of [this.access, this.refresh]) {
      for (const [token, session] of sessions) if (session.customer === customer) sessions.delete(token);
    }
  }

  /** Makes all access tokens expire now; refresh tokens stay good. */
  expireTokens() {
    this.access.clear();
  }

  fromHeader(authorization = '') {
    const session = this.access.get(authorization.replace(/^Bearer /i, ''));
    return session && session.until > Date.now() ? session.customer : undefined;
  }
}
