import type { Customer } from '../customers.ts';

/** A member's record, with the fields that can be changed. */
export interface OrbyMember {
  readonly MemberNumber: string;
  readonly PartyNumber: string;
  readonly LoyMemberId: string;
  StatusCode: string;
  ContactName: string;
  ContactFirstName: string;
  FirstName: string;
  LastName: string;
  Email_c: string;
  /** 13 digits, starting with country code 55. */
  Phone_c: string;
  Gender_c: 'FEMALE' | 'MALE' | 'TRANSGENDER' | 'OTHER' | 'UNKNOWN' | null;
  DateOfBirth: string;
  PostalCode: string | null;
  PotentialFraudulent_c: boolean;
  /** The member's invitation code for friends. */
  MGMCode_c: string;
  AcceptFacebookPolicy_c: boolean | null;
  /** Date of consent to each partner's programme; null without consent. */
  OptIn_RU_c: string | null;
  OptIn_KE_c: string | null;
  OptIn_FV_c: string | null;
  OptIn_SL_c: string | null;
}

interface KnownMember {
  readonly StatusCode: string;
  /** Undefined if the member has no points account yet. */
  readonly points?: number;
}

/** Members by CPF; all other customers are unknown to the programme. */
export const knownMembers: Readonly<Record<string, KnownMember>> = {
  '52998224725': { StatusCode: 'ORA_MEM_STATUS_ACTIVE', points: 12_345 },
  '11144477735': { StatusCode: 'ORA_MEM_STATUS_ACTIVE', points: 0 },
  '47381620553': { StatusCode: 'ORA_MEM_STATUS_ACTIVE', points: 1550 },
  '41865207390': { StatusCode: 'CUSTOM_MEM_STATUS_PRECADASTRO' },
  '60719438500': { StatusCode: 'ORA_MEM_STATUS_INACTIVE', points: 640 },
  '82357014644': { StatusCode: 'ORA_MEM_STATUS_ACTIVE' },
};

const JOINED = '2025-03-10T12:00:00.000Z';
const genders = { female: 'FEMALE', male: 'MALE' } as const;

export function newMember(customer: Customer, StatusCode: string): OrbyMember {
  const { id, cpf, firstName, lastName, email, gender, birthDate, phones, account } = customer;
  const cell = phones.find(({ type }) => type === 'cell');
  const isActive = StatusCode === 'ORA_MEM_STATUS_ACTIVE';
  return {
    MemberNumber: cpf,
    PartyNumber: String(700_000 + Number(id)),
    LoyMemberId: `3000000${id}`,
    StatusCode,
    ContactName: `${firstName} ${lastName}`,
    ContactFirstName: firstName,
    FirstName: firstName,
    LastName: lastName,
    Email_c: email,
    Phone_c: cell ? `55${cell.prefix}${cell.phoneNumber}` : '',
    Gender_c: genders[gender as 'female'] ?? 'UNKNOWN',
    DateOfBirth: birthDate.slice(0, 10),
    PostalCode: account.addresses[0]?.cep ?? null,
    PotentialFraudulent_c: false,
    MGMCode_c: `${firstName
      .normalize('NFD')
      .replace(/[^a-z]/gi, '')
      .toUpperCase()}10`,
    AcceptFacebookPolicy_c: null,
    OptIn_RU_c: isActive ? JOINED : null,
    OptIn_KE_c: isActive ? JOINED : null,
    OptIn_FV_c: null,
    OptIn_SL_c: null,
  };
}
