import { randomUUID } from 'node:crypto';

import type { OrbyMember } from '../../data/orby/members.ts';
import { fromHost, MEMBER_API, notFound } from '../../orby.ts';
import { type Feature, ok } from '../../routes.ts';

const changeable = [
  'PostalCode',
  'Email_c',
  'Phone_c',
  'Gender_c',
  'AcceptFacebookPolicy_c',
  'OptIn_RU_c',
  'OptIn_KE_c',
  'OptIn_FV_c',
  'OptIn_SL_c',
] as const satisfies readonly (keyof OrbyMember)[];

const withCountry = (phone: string) => (phone.length < 12 ? `55${phone}` : phone);

/** Members of the partner programme, and changes of their records. */
export const orbyMembers: Feature = ({ orby }) => ({
  [`GET ${MEMBER_API}/members/:cpf`]: fromHost(({ params }) => {
    const member = orby.members.get(params.cpf!);
    return member ? ok(member) : notFound;
  }),

  // A new e-mail address or phone number requires a code sent to the old number; a new number also requires a second
  // code sent to the new one.
  [`POST ${MEMBER_API}/members/:cpf/:party`]: fromHost(({ params, body }) => {
    const member = orby.members.get(params.cpf!);
    if (!member || member.PartyNumber !== params.party) return notFound;
    const phone = body?.Phone_c && withCountry(String(body.Phone_c).replace(/\D/g, ''));
    const proof = orby.fraudCheck.proofOf(body);
    if (proof === 'wrong') return orby.fraudCheck.refusal(body.MFA_TransactionID, body.MFA_Token);
    if (!proof && (phone || body?.Email_c)) return orby.fraudCheck.requireCode(member.Phone_c);
    if (phone && proof !== phone) return orby.fraudCheck.requireCode(phone);

    const changes = changeable
      .filter((field) => field in (body ?? {}))
      // An empty text withdraws a consent.
      .map((field) => [field, body[field] === '' ? null : body[field]]);
    Object.assign(member, Object.fromEntries(changes), phone && { Phone_c: phone });
    return ok({ Authorized: true });
  }),

  [`GET ${MEMBER_API}/occtoken`]: fromHost(({ customer }) => {
    const member = orby.members.get(customer.cpf);
    if (!member) return notFound;
    const token = randomUUID();
    orby.cartTokens.set(token, member);
    return ok({ access_token: token });
  }),

  // The gateway for card payments exchanges a card for a token.
  'POST /api/pagar-me/core/v5/tokens': ({ query, body }) =>
    query.get('appId') && body?.card?.number
      ? ok({
          id: `token_${randomUUID()}`,
          type: 'card',
          card: { last_four_digits: String(body.card.number).slice(-4) },
        })
      : { status: 422, body: { message: 'The request is invalid.' } },
});
