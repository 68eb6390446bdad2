import { digitsOf } from '@/utils/digitsOf';

import { FormValidation } from './FormValidation';
import type { NewMember } from './MemberEmbeddedProvider';

/** Codes of the partners with a programme of their own. */
export const partnerCodes = ['SL', 'KE', 'RU', 'FV'] as const;
export type PartnerCode = (typeof partnerCodes)[number];

export interface Consents {
  readonly rulesAccepted: boolean;
  /** Whether the member agrees to receive SMS and e-mail. */
  readonly isReachable: boolean;
  /** Whether the page asked for the partners' programmes. If so, an empty text is sent as a refusal. */
  readonly isAboutPartners: boolean;
}

/** Builds the request body that creates a member. */
export function buildMemberBody(
  member: NewMember,
  { rulesAccepted, isReachable, isAboutPartners }: Consents,
  partner: string,
) {
  const now = new Date().toISOString();
  const no = isAboutPartners ? '' : undefined;
  const { cpf, mgmReferralCode } = member;
  return {
    AcceptPrivacyPolicy_c: rulesAccepted,
    AcceptProgramRules_c: rulesAccepted,
    CPF_c: cpf,
    ContactFirstName: member.name,
    ContactLastName: member.lastName,
    Country: 'BR',
    DateOfBirth: FormValidation.formatBirthDate(member.dateOfBirthday ?? ''),
    Email_c: member.email,
    Gender_c: 'UNKNOWN',
    MemberNumber: cpf,
    ...Object.fromEntries(partnerCodes.map((code) => [`OptIn_${code}_c`, member[`optin${code}`] ? now : no])),
    OptIn_ORB_c: now,
    OriginPartner_c: partner,
    Phone_c: `55${digitsOf(member.phone)}`,
    PostalCode: digitsOf(member.cep),
    ...(mgmReferralCode && { ReferredByNumber: mgmReferralCode }),
    SuppressEmail: !isReachable,
    SuppressSMS: !isReachable,
  };
}
