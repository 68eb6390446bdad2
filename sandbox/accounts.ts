import { randomBytes, randomInt } from 'node:crypto';

import { type Customer, customers } from './data/customers.ts';
import { type Identity, identities } from './data/identities.ts';
import { digitsOf, textOf } from './rules.ts';

export interface Session {
  readonly token_type: 'bearer';
  readonly access_token: string;
  readonly refresh_token: string;
  /** In seconds. */
  readonly expires_in: number;
}

const secret = () => randomBytes(24).toString('hex');

/** All customers, their sessions, and the tokens and codes that identify them. */
export class Accounts {
  readonly customers: Customer[] = customers();
  readonly identities: Identity[] = identities();
  /** Lifetime of an access token; a test may shorten it. */
  tokenLifeSeconds = 3600;

  private readonly access = new Map<string, { customer: Customer; until: number }>();
  private readonly refresh = new Map<string, { customer: Customer; accessToken: string; claims: string }>();
  private readonly identityTokens = new Map<string, Identity>();
  private readonly codes = new Map<string, string>();

  byCpf(cpf: unknown) {
    return this.customers.find((customer) => customer.cpf === digitsOf(cpf));
  }

  /** Only finds customers with an app account. */
  byEmail(email: unknown) {
    const wanted = textOf(email).trim().toLowerCase();
    return this.customers.find(
      ({ account, ...customer }) => account.password && customer.email.toLowerCase() === wanted,
    );
  }

  /** Starts a session. The access token begins with `claims`, which the app may read. */
  signIn(customer: Customer, claims = ''): Session {
    const [accessToken, refreshToken] = [claims + secret(), secret()];
    this.access.set(accessToken, { customer, until: Date.now() + this.tokenLifeSeconds * 1000 });
    this.refresh.set(refreshToken, { customer, accessToken, claims });
    return {
      token_type: 'bearer',
      access_token: accessToken,
      refresh_token: refreshToken,
      expires_in: this.tokenLifeSeconds,
    };
  }

  /** Returns a new session for a refresh token. The token works once, and the session it belonged to ends. */
  renew(refreshToken: string) {
    const session = this.refresh.get(refreshToken);
    if (!session) return undefined;
    this.refresh.delete(refreshToken);
    this.access.delete(session.accessToken);
    return this.signIn(session.customer, session.claims);
  }

  /** Ends the session of an `Authorization` header. */
  signOut(authorization: string) {
    const accessToken = authorization.replace(/^Bearer /i, '');
    this.access.delete(accessToken);
    for (const [token, session] of this.refresh) if (session.accessToken === accessToken) this.refresh.delete(token);
  }

  /** Makes all access tokens expire now; refresh tokens stay valid. */
  expireTokens() {
    this.access.clear();
  }

  /** Makes all tokens invalid: every customer must sign in again. */
  revokeTokens() {
    this.access.clear();
    this.refresh.clear();
  }

  fromHeader(authorization = '') {
    const session = this.access.get(authorization.replace(/^Bearer /i, ''));
    return session && session.until > Date.now() ? session.customer : undefined;
  }

  /** Returns the token by which the social identity platform identifies a social account. */
  identityToken(identity: Identity) {
    const token = secret();
    this.identityTokens.set(token, identity);
    return token;
  }

  identityOf(token: unknown) {
    return this.identityTokens.get(textOf(token));
  }

  link(customer: Customer, identity: Identity) {
    identity.customerId = customer.id;
    customer.firebaseProvider = identity.providerId;
  }

  unlink(customer: Customer) {
    for (const identity of this.identities) if (identity.customerId === customer.id) delete identity.customerId;
    customer.firebaseProvider = '';
  }

  /** Creates a six-digit code for a purpose, replacing an earlier one. */
  newCode(purpose: string) {
    const code = String(randomInt(1_000_000)).padStart(6, '0');
    this.codes.set(purpose, code);
    return code;
  }

  /** Makes all codes expire. */
  expireCodes() {
    this.codes.clear();
  }

  /** Whether the code is valid for this purpose. A code works once. */
  useCode(purpose: string, code: unknown) {
    return this.codes.get(purpose) === textOf(code) && this.codes.delete(purpose);
  }
}
