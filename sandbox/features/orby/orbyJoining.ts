/*
 * Takes a customer from an invitation code to a stored member of the partner programme. The
 * smaller routes send and check confirmation codes, prefill the form and compare its fields with
 * the customer's account or with other members. The final POST repeats the decisive checks itself,
 * then writes the member and a balance of zero into the maps that the other Orby features read.
 * Proofs are held by the shared `fraudCheck`, while the number of resent codes is counted here.
 */
import { newMember, type OrbyMember } from '../../data/orby/members.ts';
import { regulationPages } from '../../data/orby/regulations.ts';
import { fromHost, MEMBER_API, notFound } from '../../orby.ts';
import { type Feature, ok } from '../../routes.ts';

const RESENDS = 3;

/** Members by their invitation codes, and whether they have reached the limit of invitations. */
const inviters: Readonly<Record<string, { MemberNumber: string; MGMLimitHit_c: 'N' | 'Y' }>> = {
  ANA10: { MemberNumber: '52998224725', MGMLimitHit_c: 'N' },
  BRUNO10: { MemberNumber: '11144477735', MGMLimitHit_c: 'Y' },
};

/** Confirmation codes for the partner programme, and the registration of new members. */
export const orbyJoining: Feature = ({ orby, accounts }) => {
  const { fraudCheck, members } = orby;
  // Codes sent again so far, by transaction; a missing entry counts as 0.
  const resends = new Map<string, number>();
  // Adds to the shared object in place, so pages under other keys stay.
  Object.assign(orby.pages, regulationPages());

  // Derives a fresh record from the account without storing it. The CPF must belong to an account.
  const known = (cpf: string) => newMember(accounts.byCpf(cpf)!, 'ORA_MEM_STATUS_ACTIVE');
  // Leaves out the member's own record, so keeping one's present address or number is no conflict.
  const isTaken = (cpf: string, field: 'Email_c' | 'Phone_c', value: string | null) =>
    [...members.values()].some((member) => member.MemberNumber !== cpf && member[field] === value);

  return {
    // With a transaction, sends another code for that operation; without one, a code that proves the device.
    [`POST ${MEMBER_API}/fraud/analyse`]: fromHost(({ body }) => {
      const { Token, TransactionID, MobileNumber } = body;
      if (!TransactionID) return fraudCheck.requireCode(String(MobileNumber));
      // The first resend gives 3 - 1 - 0 = 2 left and stores 3 - 2 = 1. The third gives 0 left and
      // stores 3, and a fourth would give -1 and is answered with `notFound`.
      const left = RESENDS - 1 - (resends.get(TransactionID) ?? 0);
      // `sendCode` runs only while attempts are left, and a failed sending returns before the
      // count is stored, so it uses up no attempt.
      if (left < 0 || !fraudCheck.sendCode(TransactionID)) return notFound;
      resends.set(TransactionID, RESENDS - left);
      return ok({ Fraud: false, Authorized: false, Token, TransactionID, passcode_attempts_left: left });
    }),

    [`POST ${MEMBER_API}/fraud/fingerprint`]: fromHost(({ body }) => {
      const { Code, Token, TransactionID } = body;
      // This request names its fields differently from the others, so they are renamed to those
      // that `proofOf` is given elsewhere.
      const proof = fraudCheck.proofOf({ MFA_Code: Code, MFA_Token: Token, MFA_TransactionID: TransactionID });
      return ok({ Authorized: proof !== 'wrong' });
    }),

    [`GET ${MEMBER_API}/members/mgm/:code`]: fromHost(({ params }) => {
      const inviter = inviters[params.code!];
      return ok({ items: inviter ? [inviter] : [] });
    }),

    [`GET ${MEMBER_API}/autocomplete/:cpf`]: fromHost(({ params }) => {
      // The form expects another notation than the record: YYYY-MM-DD is turned round to
      // DD/MM/YYYY, and the phone number loses its first two digits, the country code.
      const { DateOfBirth, FirstName, LastName, Email_c, MemberNumber, Phone_c } = known(params.cpf!);
      return ok({
        DateOfBirth: DateOfBirth.split('-').toReversed().join('/'),
        FirstName,
        LastName,
        Email: Email_c,
        MemberNumber,
        Phone: Phone_c.slice(2),
      });
    }),

    // The credit bureau's data must match exactly.
    [`POST ${MEMBER_API}/members/serasavalidation`]: fromHost(({ body, customer }) => {
      if (body.MemberNumber !== customer.cpf) return ok({ Authorized: false, Invalidfield: 'MemberNumber' });
      const { DateOfBirth, FirstName, LastName } = known(customer.cpf);
      // The chain stops at the first difference, so only one field is named even if several are
      // wrong; it ends as false when all three match.
      const wrong =
        (body.Birthday !== DateOfBirth && 'DateOfBirth') ||
        (body.FirstName !== FirstName && 'FirstName') ||
        (body.LastName !== LastName && 'LastName');
      return ok(wrong ? { Authorized: false, Invalidfield: wrong } : { Authorized: true });
    }),

    [`GET ${MEMBER_API}/members/validation/:cpf`]: fromHost(({ params, query }) => {
      // A value that is absent or empty isn't checked, so a request with neither of them passes.
      const InvalidField = (['Email_c', 'Phone_c'] as const).filter((field) => {
        const value = query.get(field === 'Email_c' ? 'email' : 'phone');
        return value && isTaken(params.cpf!, field, value);
      });
      return ok({ InvalidField, Checked: InvalidField.length === 0 });
    }),

    // A phone number that differs from the customer's account requires a code.
    [`POST ${MEMBER_API}/members`]: fromHost(({ body, customer }) => {
      const { cpf } = customer;
      if (body.MemberNumber !== cpf || !body.AcceptProgramRules_c) return { status: 422, body: {} };
      // Only an active member conflicts. A record with another status goes on and is replaced
      // below.
      if (members.get(cpf)?.StatusCode === 'ORA_MEM_STATUS_ACTIVE') return { status: 409, body: {} };
      const proof = fraudCheck.proofOf(body);
      if (proof === 'wrong') return fraudCheck.refusal(body.MFA_TransactionID, body.MFA_Token);
      // Reached with a valid proof or none. Without one, a number that differs from the account's
      // leads to a request for a code, and nothing has been stored yet, so the client can repeat
      // the request with the proof.
      if (!proof && body.Phone_c !== known(cpf).Phone_c) return fraudCheck.requireCode(body.Phone_c);

      // The account's values come first, so the fields of the form below replace them and the
      // rest, such as the status, stays. Empty or missing consents become null.
      const member: OrbyMember = {
        ...known(cpf),
        ContactName: `${body.ContactFirstName} ${body.ContactLastName}`,
        ContactFirstName: body.ContactFirstName,
        FirstName: body.ContactFirstName,
        LastName: body.ContactLastName,
        Email_c: body.Email_c,
        Phone_c: body.Phone_c,
        PostalCode: body.PostalCode,
        OptIn_RU_c: body.OptIn_RU_c || null,
        OptIn_KE_c: body.OptIn_KE_c || null,
        OptIn_FV_c: body.OptIn_FV_c || null,
        OptIn_SL_c: body.OptIn_SL_c || null,
      };
      members.set(cpf, member);
      orby.balances.set(cpf, 0);
      return { status: 201, body: { Authorized: true } };
    }),
  };
};
