import { digitsOf } from '@/utils/digitsOf';

import { apiClient } from '../services/clients';
import { FormValidation } from './FormValidation';
import type { FieldName } from './registrationFields';

export type Values = Readonly<Record<FieldName, string>>;
type Mistakes = Partial<Record<FieldName, string>>;

interface Known {
  readonly DateOfBirth?: string;
  readonly FirstName?: string;
  readonly LastName?: string;
  readonly Email?: string;
  readonly Phone?: string;
}

const AS_IN_DOCUMENT = 'Digite os dados conforme constam no seu documento de identidade';
const INVALID_EMAIL = 'E-mail inválido. Verifique e tente novamente.';

/** What the credit bureau objects to, by the name it gives. */
const objections: Readonly<Partial<Record<string, Mistakes>>> = {
  DateOfBirth: { dateOfBirthday: AS_IN_DOCUMENT },
  Email: { email: INVALID_EMAIL },
  email: { email: INVALID_EMAIL },
  // It compares the whole name.
  FirstName: { name: AS_IN_DOCUMENT, lastName: AS_IN_DOCUMENT },
  LastName: { lastName: AS_IN_DOCUMENT },
};

const taken: Readonly<Partial<Record<string, Mistakes>>> = {
  Email_c: { email: 'O e-mail informado já está cadastrado, favor utilizar outro e-mail.' },
  Phone_c: { phone: 'O celular informado já está cadastrado, favor utilizar outro celular.' },
};

/** What the programme knows of the customer, and whether the credit bureau has to look closer. */
export async function fetchKnownData(cpf: string, isProduction: boolean) {
  try {
    const { data } = await apiClient.get<Known | undefined>(`autocomplete/${cpf}`);
    const { DateOfBirth = '', FirstName = '', LastName = '', Email = '', Phone = '' } = data ?? {};
    const values = { name: FirstName, lastName: LastName, dateOfBirthday: DateOfBirth, phone: Phone, email: Email };
    return { values, isForced: !Email || (isProduction && !(DateOfBirth && FirstName && LastName)) };
  } catch {
    return { values: {}, isForced: true };
  }
}

/** Asks the credit bureau. Ends in the mistakes that it finds; nothing when it refuses the customer. */
export async function validateWithCreditBureau(
  cpf: string,
  values: Values,
  isForced: boolean,
): Promise<Mistakes | undefined> {
  const { data } = await apiClient.post('members/serasavalidation', {
    MemberNumber: cpf,
    FirstName: values.name,
    LastName: values.lastName,
    Birthday: FormValidation.formatBirthDate(values.dateOfBirthday),
    Email: values.email,
    Force: isForced,
  });
  return data?.Authorized === true ? {} : objections[data?.Invalidfield];
}

/** Ends in the mistakes: what another member has already. */
export async function findDuplicateFields(cpf: string, { email, phone }: Values): Promise<Mistakes> {
  const query = `email=${encodeURIComponent(email)}&phone=55${digitsOf(phone)}`;
  const { data } = await apiClient.get<{ readonly InvalidField?: readonly string[] } | undefined>(
    `members/validation/${cpf}?${query}`,
  );
  return Object.assign({}, ...(data?.InvalidField ?? []).map((name) => taken[name]));
}
