/*
 * Signs customers in with a password, a social identity or a refresh token, and signs them out.
 * The sessions themselves are created, renewed and ended by accounts; nothing is stored here. Both
 * password logins end in withPassword, but the one for the app first requires a signed token that
 * repeats the name and password of the request. A separate endpoint tells the app, before any
 * login, whether a CPF has an account.
 */
import { createHmac } from 'node:crypto';

import type { Customer } from '../../data/customers.ts';
import { type Answer, content, type Feature, ok, signedIn, unauthorized } from '../../routes.ts';
import { isCpf, textOf } from '../../rules.ts';

/** Key with which the app signs password logins in the environment "sandbox". */
const AUTH_KEY = 'c2FuZGJveC1vbmx5LXNhbmRib3gtb25seS1zYW5kYm94LW9ubHktc2FuZGJveC0=';

/** Returns the claims of a token signed by the app; undefined for another signature. */
function claimsOf(token: unknown): Record<string, unknown> | undefined {
  // Missing parts become empty text, so a malformed token fails the comparison of signatures
  // instead of throwing.
  const [header = '', claims = '', signature = ''] = textOf(token).split('.');
  // The signature covers the header and claims exactly as they arrived, still encoded. The key is
  // used as the text it is.
  const expected = createHmac('sha256', AUTH_KEY).update(`${header}.${claims}`).digest('base64url');
  // Comes before the parsing, so JSON.parse only sees text that carries a matching signature.
  if (signature !== expected) return undefined;
  const read = (part: string) => JSON.parse(Buffer.from(part, 'base64url').toString()) as Record<string, unknown>;
  // A token whose header names another algorithm is refused even if its signature matches.
  return read(header).alg === 'HS256' ? read(claims) : undefined;
}

/** Returns the loyalty record of a customer; undefined when there is none. */
const loyaltyOf = ({ account, bpartner, motivoStatus, nick }: Customer) =>
  account.loyalty && { bpartner, motivoStatus, apelido: nick, ...account.loyalty };

export const signIn: Feature = ({ accounts, note }) => {
  function withPassword(username: unknown, password: unknown): Answer {
    const customer = accounts.byCpf(username);
    // An unknown CPF and a customer who never set a password get the same answer.
    if (!customer?.account.password) return unauthorized('Bad credentials');
    if (customer.account.password !== password) return unauthorized('Bad password');
    // Tested after the password, so only a login with the right password learns that the customer
    // is inactive.
    if (!customer.active) return { status: 403, body: { message: 'user.inactive' } };
    return content(accounts.signIn(customer));
  }

  return {
    'GET /api/ecommerce/:brand/client/:cpf/app/validate': ({ params }) => {
      if (!isCpf(params.cpf)) return { status: 400, body: { message: 'invalid.cpfcnpj' } };
      const customer = accounts.byCpf(params.cpf);
      // A valid CPF without a customer is not an error here: crmInfo is left out, hasUserOnBase is
      // false and motivoStatus is empty.
      return content({
        crmInfo: customer && loyaltyOf(customer),
        userInfo: {
          hasUserOnBase: !!customer?.account.password,
          motivoStatus: customer?.account.userInfoStatus ?? '',
        },
      });
    },
    'GET /api/ecommerce/:brand/client/validate/email': ({ query }) =>
      accounts.byEmail(query.get('email')) ? content(true) : { status: 404, body: { message: 'email.notFound' } },

    'POST /api/ecommerce/:brand/v2/user/login/app': ({ body }) => {
      const claims = claimsOf(body?.login);
      // A missing body gives no claims, so the test stops before it reads the fields of the body.
      if (!claims || claims.username !== body.username || claims.password !== body.password) {
        note('401 password login whose signature does not fit');
        return unauthorized('Bad credentials');
      }
      return withPassword(body.username, body.password);
    },
    'POST /api/login/:brand/login2': ({ body }) => withPassword(body?.username, body?.password),

    'POST /api/ecommerce/:brand/user/social/login': ({ body }) => {
      const id = accounts.identityOf(body?.token)?.customerId;
      // A token without a known identity, or one not linked to a customer, gives no id and
      // therefore no match.
      const customer = accounts.customers.find((one) => one.id === id);
      return customer ? content(accounts.signIn(customer)) : unauthorized('Bad credentials');
    },
    'POST /api/ecommerce/:brand/user/refreshToken': ({ query }) => {
      const session = accounts.renew(query.get('refresh_token') ?? '');
      return session ? content(session) : unauthorized('Invalid refresh token');
    },
    'POST /api/ecommerce/:brand/user/logout': signedIn(({ headers }) => {
      accounts.signOut(headers.authorization ?? '');
      return ok();
    }),
  };
};
