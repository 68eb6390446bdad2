import { apiClient } from './clients';
import { knownFingerprint } from './fingerprint';

/** A member's record, as the programme's back-end tells it. */
export interface Member {
  /** The CPF. */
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
  /** Whoever joins with it was invited by the member. */
  readonly MGMCode_c?: string;
  /** The answer to the data policy of the social network. */
  readonly AcceptFacebookPolicy_c: boolean | null;
  /** Since when the member belongs to each partner's programme. */
  readonly OptIn_RU_c: string | null;
  readonly OptIn_KE_c: string | null;
  readonly OptIn_FV_c: string | null;
  readonly OptIn_SL_c: string | null;
}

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

/** Each only where it changes. */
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

/** What the fraud check answers; a token and a transaction while it waits for a code. */
export interface FraudAnswer {
  readonly Fraud?: boolean;
  readonly Authorized?: boolean;
  readonly Token?: string;
  readonly TransactionID?: string;
}

/** The changed fields in the order in which `updateUser` takes them. */
export const changesOf = (values: readonly unknown[]): MemberChanges =>
  Object.fromEntries(changeable.map((field, i) => [field, values[i]]).filter(([, value]) => value !== undefined));

/** Proves that the member is there: by the device, or by a code that was sent to the phone. */
export const proofOf = async (code?: string, token?: string, transactionId?: string) =>
  code || token || transactionId
    ? { MFA_Token: token, MFA_TransactionID: transactionId, MFA_Code: code }
    : { FingerPrint: await knownFingerprint() };

export const saveMember = (memberNumber: string, partyNumber: string, body: object) =>
  apiClient.post<FraudAnswer | undefined>(`members/${memberNumber}/${partyNumber}`, body);
