import { digitsOf } from '@/utils/digitsOf';
import { withoutNulls } from '@/utils/withoutNulls';

import { apiClient } from '../services/clients';
import { FormValidation } from './FormValidation';
import type { FieldName } from './registrationFields';

export type Values = Readonly<Record<FieldName, string>>;
type FieldErrors = Partial<Record<FieldName, string>>;

interface KnownData {
  readonly DateOfBirth?: string;
  readonly FirstName?: string;
  readonly LastName?: string;
  readonly Email?: string;
  readonly Phone?: string | number;
}

const AS_IN_DOCUMENT = 'Digite os dados conforme constam no seu documento de identidade';
const INVALID_EMAIL = 'E-mail inválido. Verifique e tente novamente.';

/** Error messages for the fields that the credit bureau rejects. */
const bureauErrors: Readonly<Partial<Record<string, FieldErrors>>> = {
  DateOfBirth: { dateOfBirthday: AS_IN_DOCUMENT },
  Email: { email: INVALID_EMAIL },
  email: { email: INVALID_EMAIL },
  // The bureau compares the full name.
  FirstName: { name: AS_IN_DOCUMENT, lastName: AS_IN_DOCUMENT },
  LastName: { lastName: AS_IN_DOCUMENT },
};

const duplicateErrors: Readonly<Partial<Record<string, FieldErrors>>> = {
  Email_c: { email: 'O e-mail informado já está cadastrado, favor utilizar outro e-mail.' },
  Phone_c: { phone: 'O celular informado já está cadastrado, favor utilizar outro celular.' },
};

/** Loads the data that the programme already has, and whether the credit bureau must run a full check. */
export async function fetchKnownData(cpf: string, isProduction: boolean) {
  try {
    const { data } = await apiClient.get<KnownData | undefined>(`autocomplete/${cpf}`);
    const { DateOfBirth = '', FirstName = '', LastName = '', Email = '', Phone = '' } = withoutNulls(data ?? {});
    const values = {
      name: FirstName,
      lastName: LastName,
      dateOfBirthday: DateOfBirth,
      phone: String(Phone),
      email: Email,
    };
    return { values, isForced: !Email || (isProduction && !(DateOfBirth && FirstName && LastName)) };
  } catch {
    return { values: {}, isForced: true };
  }
}

interface BureauResponse {
  readonly Authorized?: boolean;
  readonly Invalidfield?: string;
}

/** Resolves to the errors that the credit bureau found; undefined if it rejects the customer without naming a field. */
export async function validateWithCreditBureau(
  cpf: string,
  values: Values,
  isForced: boolean,
): Promise<FieldErrors | undefined> {
  const { data } = await apiClient.post<BureauResponse | undefined>('members/serasavalidation', {
    MemberNumber: cpf,
    FirstName: values.name,
    LastName: values.lastName,
    Birthday: FormValidation.formatBirthDate(values.dateOfBirthday),
    Email: values.email,
    Force: isForced,
  });
  return data?.Authorized === true ? {} : bureauErrors[data?.Invalidfield ?? ''];
}

/** Resolves to errors for values that another member already uses. */
export async function findDuplicateFields(cpf: string, { email, phone }: Values): Promise<FieldErrors> {
  const query = `email=${encodeURIComponent(email)}&phone=55${digitsOf(phone)}`;
  const { data } = await apiClient.get<{ readonly InvalidField?: readonly string[] } | undefined>(
    `members/validation/${cpf}?${query}`,
  );
  return Object.assign({}, ...(data?.InvalidField ?? []).map((name) => duplicateErrors[name]));
}
