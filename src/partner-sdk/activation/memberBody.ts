import { digitsOf } from '@/utils/digitsOf';

import { FormValidation } from './FormValidation';
import type { NewMember } from './MemberEmbeddedProvider';

/** The four partners' programmes, by the partners' codes. */
export const partnerCodes = ['SL', 'KE', 'RU', 'FV'] as const;
export type PartnerCode = (typeof partnerCodes)[number];

export interface Consents {
  readonly rulesAccepted: boolean;
  /** May be written to by SMS and e-mail. */
  readonly isReachable: boolean;
  /** The page asks about the partners' programmes: then an empty text says no. */
  readonly isAboutPartners: boolean;
}

/** What the programme's back-end makes a member of. */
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
