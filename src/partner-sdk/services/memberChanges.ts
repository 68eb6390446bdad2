import { phoneDigitsOf } from '@/utils/digitsOf';
import { withoutNulls } from '@/utils/withoutNulls';

import type { FraudResponse } from './client';
import { apiClient } from './clients';
import { getFingerprint } from './fingerprint';

/** A member's record, as the back-end sends it. */
export interface Member {
  readonly MemberNumber: string;
  readonly PartyNumber: string;
  readonly LoyMemberId: string;
  readonly StatusCode: string;
  readonly ContactName: string;
  readonly ContactFirstName: string;
  readonly FirstName: string;
  readonly LastName: string;
  readonly Email_c: string;
  /** Country code, area code and number: 13 digits. */
  readonly Phone_c: string;
  readonly Gender_c: 'FEMALE' | 'MALE' | 'TRANSGENDER' | 'OTHER' | 'UNKNOWN' | null;
  readonly DateOfBirth: string;
  readonly PostalCode: string | null;
  readonly PotentialFraudulent_c: boolean;
  /** The member's invitation code for friends. */
  readonly MGMCode_c?: string;
  /** Consent to the social network's data policy; null before the first decision. */
  readonly AcceptFacebookPolicy_c: boolean | null;
  /** Date of consent to each partner's programme; null without consent. */
  readonly OptIn_RU_c: string | null;
  readonly OptIn_KE_c: string | null;
  readonly OptIn_FV_c: string | null;
  readonly OptIn_SL_c: string | null;
}

/** Lengths of codes that lose their leading zeros as numbers. */
const lengths: Partial<Record<string, number>> = { MemberNumber: 11, PostalCode: 8 };

/** Removes null fields and converts numbers to text: some back-ends send phone and postal code as numbers. */
export const readMember = (record: object): Partial<Member> =>
  Object.fromEntries(
    Object.entries(withoutNulls(record)).map(([field, value]) => [
      field,
      typeof value === 'number' ? String(value).padStart(lengths[field] ?? 0, '0') : value,
    ]),
  );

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
] as const;

export type MemberChanges = Partial<Pick<Member, (typeof changeable)[number]>>;

/** Fields that members change one by one, each on a page of its own. */
export type ProfileField = Exclude<
  (typeof changeable)[number],
  'PostalCode' | 'AcceptFacebookPolicy_c' | `OptIn_${string}`
>;

/** By position; undefined leaves a field unchanged. */
export type ChangedValues = [
  postalCode?: Member['PostalCode'],
  email?: string,
  phone?: string,
  gender?: Member['Gender_c'],
  acceptFacebookPolicy?: boolean,
  optInRu?: string,
  optInKe?: string,
  optInFv?: string,
  optInSl?: string,
];

/** How a confirmation code is sent. */
export type Capability = 'sms' | 'call';

/** Maps the positional arguments of `updateUser` to the fields that change. */
export const changesOf = (values: readonly unknown[]): MemberChanges =>
  Object.fromEntries(changeable.map((field, i) => [field, values[i]]).filter(([, value]) => value !== undefined));

/**
 * Whether the record has the changed values. The back-end adds the country code to phone numbers, and keeps a withdrawn
 * consent, which is sent as an empty text, as null.
 */
export const hasChanges = (member: Partial<Member>, changes: MemberChanges) =>
  changeable.every((field) => {
    const [saved, wanted] = [member[field], changes[field]];
    if (wanted === undefined) return true;
    if (field === 'Phone_c') return phoneDigitsOf(String(saved)) === phoneDigitsOf(String(wanted));
    return field.startsWith('OptIn') ? !!saved === !!wanted : saved === wanted;
  });

/** Proof for the fraud check: the confirmation code if there is one, otherwise the device's fingerprint. */
export const proofOf = async (code?: string, token?: string, transactionId?: string) =>
  code || token || transactionId
    ? { MFA_Token: token, MFA_TransactionID: transactionId, MFA_Code: code }
    : { FingerPrint: await getFingerprint() };

export const saveMember = (memberNumber: string, partyNumber: string, body: object) =>
  apiClient.post<FraudResponse | undefined>(`members/${memberNumber}/${partyNumber}`, body);
