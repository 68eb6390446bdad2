/*
 * Lets a user pick an account of a social provider and sends the app a random credential for it.
 * The list page links to the account page, which stores the credential in a map in memory and
 * redirects; the sign-in route then exchanges it for the profile. That map is the only state the
 * routes here share, so a credential lasts no longer than this feature instance.
 */
import { type Identity } from '../../data/identities.ts';
import { escape, page } from '../../html.ts';
import { type Call, type Feature, ok } from '../../routes.ts';

const providers: Readonly<Record<string, string>> = { google: 'Google', facebook: 'Facebook', apple: 'Apple' };

/** Whether the consent page may redirect to the address: web and app schemes only, no scripts. */
const isReturnAddress = (text: string | null): text is string =>
  !!text && URL.canParse(text) && /^(https?|exp|ruvena|kelmar):$/.test(new URL(text).protocol);

/** Returns the OAuth redirect to the app, with a code in the query or tokens after "#". */
function returnAddress(query: URLSearchParams, answer: Record<string, string>) {
  // The constructor throws on a missing or malformed address, so both pages must pass `refusalOf`
  // before they get here.
  const address = new URL(query.get('redirect_uri')!);
  const state = query.get('state');
  const values = new URLSearchParams(state === null ? answer : { ...answer, state });
  if ('access_token' in answer) address.hash = values.toString();
  else for (const [name, value] of values) address.searchParams.set(name, value);
  return address.href;
}

/** Consent pages of the social providers, and the identity platform that exchanges their codes. */
export const social: Feature = ({ accounts, brand }) => {
  const credentials = new Map<string, Identity>();

  const at = (provider: string) => accounts.identities.filter(({ providerId }) => providerId === `${provider}.com`);
  // Undefined means that the page may go on.
  const refusalOf = ({ params, query }: Call) => {
    if (!providers[params.provider!]) return page(brand, 'Página não encontrada', '', 404);
    return isReturnAddress(query.get('redirect_uri'))
      ? undefined
      : page(brand, 'Endereço de retorno inválido', '<p>redirect_uri</p>', 400);
  };

  return {
    'GET /web/oauth/:provider': (call) => {
      const refusal = refusalOf(call);
      if (refusal) return refusal;
      const provider = call.params.provider!;
      const choices = at(provider).map(({ id, displayName, email, customerId }) => {
        // The whole query travels on, because the account page needs the same redirect_uri, state
        // and response_type.
        const link = escape(`/web/oauth/${provider}/${id}?${call.query}`);
        const note = customerId ? '' : ' · ainda sem cadastro vinculado';
        return `<a class="button" href="${link}"><b>${displayName}</b><small>${email}${note}</small></a>`;
      });
      const cancel = escape(returnAddress(call.query, { error: 'access_denied' }));
      const title = `Entrar com ${providers[provider]}`;
      return page(brand, title, `<p>Escolha uma conta.</p>${choices.join('')}<p><a href="${cancel}">Cancelar</a></p>`);
    },
    'GET /web/oauth/:provider/:account': (call) => {
      const refusal = refusalOf(call);
      if (refusal) return refusal;
      const identity = at(call.params.provider!).find(({ id }) => id === call.params.account);
      if (!identity) return page(brand, 'Conta não encontrada', '', 404);
      const credential = crypto.randomUUID();
      credentials.set(credential, identity);
      // A missing response_type counts as "code"; "id_token" and "token" both match the pattern.
      const wantsToken = /token/.test(call.query.get('response_type') ?? 'code');
      const answer: Record<string, string> = wantsToken
        ? { access_token: credential, id_token: credential, token_type: 'bearer', expires_in: '3600' }
        : { code: credential };
      return { status: 302, headers: { location: returnAddress(call.query, answer) } };
    },

    // Exchanges a code or token of the consent page, once, for the user's profile and an identity token.
    'POST /api/vendors/identity/sign-in': ({ body }) => {
      const identity = credentials.get(body?.credential);
      // Deleting before the answer makes a second exchange of the same credential fail with 400.
      if (!identity || !credentials.delete(body.credential)) {
        return { status: 400, body: { message: 'invalid credential' } };
      }
      const { providerId, displayName, email, phoneNumber } = identity;
      return ok({ providerId, displayName, email, phoneNumber, idToken: accounts.identityToken(identity) });
    },
  };
};
