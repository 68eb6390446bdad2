/*
 * Signs a member in through three linked requests and gives visitors a read-only way into the
 * member API. A device first posts a challenge and receives a key; the account page and the choice
 * of an account both need that key with the matching code; the choice then yields a one-time code
 * that the token request exchanges for a session. The `devices` and `codes` maps carry the state
 * between these steps and live as long as the feature. Public GET requests without an entry of
 * their own are passed to the member API's handlers with a customer whose CPF is empty.
 */
import { createHash, randomUUID } from 'node:crypto';

import type { Customer } from '../../data/customers.ts';
import { escape, page } from '../../html.ts';
import { MEMBER_API, notFound } from '../../orby.ts';
import { type Answer, type Call, type Feature, type Handler, ok } from '../../routes.ts';

declare module '../../routes.ts' {
  interface World {
    /** Finds the handler for a request such as 'GET /api/store/ru/stores'. */
    find: (request: string) => { readonly target: Handler; readonly params: Record<string, string> } | undefined;
  }
}

const REALM = '/api/orby-id/auth/realms/orby';
const PUBLIC_API = '/api/orby/public/v3/orby';
const CLIENT = 'mobile-orby';

/**
 * The device check compares hex digests, while the PKCE check needs base64url without padding, so
 * the encoding has to match what the client sent.
 */
const sha256 = (text: string, encoding: 'hex' | 'base64url') => createHash('sha256').update(text).digest(encoding);
/**
 * Encodes a value as one segment of a JWT.
 */
const part = (values: object) => Buffer.from(JSON.stringify(values)).toString('base64url');

/** Whether the standalone app may be the target of a redirect: its own scheme, or a web page in a browser. */
const isReturnAddress = (text: string | null): text is string =>
  !!text && URL.canParse(text) && /^(https?|com\.example\.orby):$/.test(new URL(text).protocol);

const refusal = (error: string): Answer => ({ status: 400, body: { error } });

/** Customer without a CPF, so that visitors can't request any member's data. */
const visitor = { cpf: '' } as Customer;

/** Identity server of the standalone app, and the endpoints that it may call before signing in. */
export const orbyIdentity: Feature = (world) => {
  const { accounts, brand, orby } = world;
  /** PKCE challenges of the described devices, by the key issued for each. */
  const devices = new Map<string, string>();
  // Entries are added when an account is chosen and removed by the first token request that names
  // them. A null challenge, from a request without `code_challenge`, equals no hash, so its code
  // can't be exchanged.
  const codes = new Map<string, { readonly customer: Customer; readonly challenge: string | null }>();

  const tokensOf = ({ access_token, refresh_token, expires_in }: ReturnType<typeof accounts.signIn>) =>
    ok({ access_token, refresh_token, expires_in, token_type: 'Bearer' });

  /** Whether the request comes from a device that was described before and knows the code of its challenge. */
  const isAllowed = ({ query }: Call) =>
    query.get('client_id') === CLIENT &&
    isReturnAddress(query.get('redirect_uri')) &&
    devices.get(query.get('alw_key') ?? '') === sha256(query.get('alw_code') ?? '', 'hex');

  // Call this only after `isAllowed` has accepted the request, because `new URL` throws on a
  // missing or malformed address. `set` replaces a parameter of the same name that the address
  // already has, and `state` is sent back even when it is empty.
  const returnAddress = ({ query }: Call, answer: Record<string, string>) => {
    const address = new URL(query.get('redirect_uri')!);
    for (const [name, value] of Object.entries({ ...answer, state: query.get('state') ?? '' })) {
      address.searchParams.set(name, value);
    }
    return address.href;
  };
  const unknownDevice = page(brand, 'Acesso não autorizado', '<p>Abra esta página pelo app Orby.</p>', 400);

  // Swaps the public prefix for that of the member API and looks the result up as a GET request,
  // so every member route found this way runs as the visitor.
  const answerVisitor: Handler = (call) => {
    const path = `${MEMBER_API}/${call.params['*']}`;
    const found = world.find(`GET ${path}`);
    // The parameters have to be replaced as well: the public route only knows '*', while the
    // target reads its own names, such as `cpf`.
    return found ? found.target({ ...call, path, params: found.params, customer: visitor }) : notFound;
  };

  return {
    [`POST ${REALM}/collect`]: ({ body }) => {
      const { client, challenge, collect } = (body ?? {}) as Record<string, unknown>;
      // The challenge has to be 64 lowercase hex digits, since `isAllowed` later compares it as
      // text with a lowercase SHA-256 digest. A missing challenge becomes the text 'undefined' and
      // fails the pattern.
      if (client !== CLIENT || !/^[\da-f]{64}$/.test(String(challenge)) || !collect) return refusal('invalid_request');
      const key = randomUUID();
      devices.set(key, String(challenge));
      return { status: 200, body: key, headers: { 'content-type': 'text/plain' } };
    },

    [`GET ${REALM}/.well-known/openid-configuration`]: () =>
      ok({
        issuer: `{origin}${REALM}`,
        authorization_endpoint: `{origin}${REALM}/protocol/openid-connect/auth`,
        token_endpoint: `{origin}${REALM}/protocol/openid-connect/token`,
      }),

    [`GET ${REALM}/protocol/openid-connect/auth`]: (call) => {
      if (!isAllowed(call)) return unknownDevice;
      const choices = accounts.customers
        .filter(({ cpf }) => orby.members.has(cpf))
        .map(({ cpf, firstName, lastName }) => {
          // The link repeats the whole query, because the next request goes through `isAllowed`
          // again and also needs the redirect address, state and PKCE challenge.
          const link = escape(`${REALM}/protocol/openid-connect/auth/${cpf}?${call.query}`);
          return `<a class="button" href="${link}"><b>${firstName} ${lastName}</b><small>${cpf}</small></a>`;
        });
      const cancel = escape(returnAddress(call, { error: 'access_denied' }));
      return page(
        brand,
        'Entrar na Orby',
        `<p>Escolha uma conta.</p>${choices.join('')}<p><a href="${cancel}">Cancelar</a></p>`,
      );
    },

    [`GET ${REALM}/protocol/openid-connect/auth/:cpf`]: (call) => {
      const customer = accounts.byCpf(call.params.cpf);
      if (!customer || !isAllowed(call)) return unknownDevice;
      // Uses up the device key, so following a second account link from the same page ends at the
      // page for unknown devices. This has to come after `isAllowed`, which reads the entry.
      devices.delete(call.query.get('alw_key')!);
      const code = randomUUID();
      codes.set(code, { customer, challenge: call.query.get('code_challenge') });
      return { status: 302, headers: { location: returnAddress(call, { code }) } };
    },

    [`POST ${REALM}/protocol/openid-connect/token`]: ({ body }) => {
      const { grant_type, client_id, code, code_verifier, refresh_token } = (body ?? {}) as Record<string, string>;
      if (client_id !== CLIENT) return refusal('invalid_client');
      // Renewal is settled first, because it carries no code or verifier and would fail the checks
      // below.
      if (grant_type === 'refresh_token') {
        const session = accounts.renew(refresh_token ?? '');
        return session ? tokensOf(session) : refusal('invalid_grant');
      }
      const asked = codes.get(code ?? '');
      // Deleted before the verifier is checked, so a code is good for one attempt, even a failed
      // one.
      codes.delete(code ?? '');
      if (!asked || asked.challenge !== sha256(code_verifier ?? '', 'base64url')) return refusal('invalid_grant');
      const { cpf, firstName } = asked.customer;
      // Header and payload in JWT form, ending in the dot that comes before a signature.
      const claims = `${part({ alg: 'HS256', typ: 'JWT' })}.${part({ preferred_username: cpf, name: firstName })}.`;
      return tokensOf(accounts.signIn(asked.customer, claims));
    },

    [`POST ${MEMBER_API}/logOut`]: ({ headers }) => {
      accounts.signOut(headers.authorization ?? '');
      return ok();
    },

    // Visitors may open a partner's store on behalf of a member once they have passed the captcha.
    [`GET ${PUBLIC_API}/app/members/:cpf/status`]: ({ params, headers }) => {
      if (!headers.recaptcha) return { status: 403, body: {} };
      const member = orby.members.get(params.cpf!);
      return member ? ok({ StatusCode: member.StatusCode }) : notFound;
    },
    [`POST ${PUBLIC_API}/create-partner-redirect`]: ({ body }) => {
      // A missing body already fails the membership test, so `body.partner` is read only when
      // there is a body.
      if (!orby.members.has(body?.memberId) || !body.partner) return { status: 422, body: {} };
      orby.storeVisits.push({ cpf: body.memberId, partner: body.partner });
      return ok({ created: true });
    },
    [`GET ${PUBLIC_API}/*`]: answerVisitor,
  };
};
