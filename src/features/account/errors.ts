import { getText } from '@/core/getText';
import { ERRORS as REFUSALS } from '@/core/http/ERRORS';

/** Reasons for a refusal: those of the back-ends, and blocks that the app decides on itself. */
export const ERRORS = {
  ...REFUSALS,
  INVALID_CPF_CNPJ: 'invalid.cpfcnpj',
  POSITIVE_RECORD: 'positive_record',
  INACTIVE: 'inactive',
  FRAUD: 'fraud',
  SERASA_CANCELED: 'serasa_canceled',
  /** The field's name tells what is wrong. */
  INVALID_VALIDATOR: 'validator.invalid',
} as const;

/** Text keys by reason or refused field. */
export const INVALID_MESSAGES = new Map<string, string>([
  [ERRORS.INVALID_CPF_CNPJ, 'error:invalidcpf'],
  [ERRORS.WRONG_PASSWORD, 'error:invalid-password'],
  [ERRORS.POSITIVE_RECORD, 'error:positiverecord'],
  [ERRORS.INACTIVE, 'error:inactive'],
  [ERRORS.FRAUD, 'error:fraud'],
  [ERRORS.SERASA_CANCELED, 'error:serasa-canceled'],
  ['firstName', 'sign-up:error-name'],
  ['lastName', 'sign-up:error-last-name'],
  ['gender', 'sign-up:error-gender'],
  ['birthDate', 'sign-up:error-date-of-birth'],
  ['phoneNumber.invalid', 'sign-up:error-cellphone'],
  ['phoneList.prefix', 'sign-up:error-prefix'],
  ['email.unique', 'sign-up:error-mail-unique'],
  ['needToBeOverSixteenYearsOld', 'sign-up:error-younger-than-sixteen'],
  ['needToBeYoungerOneHundredAndTwentyYearsOld', 'sign-up:error-older-than-one-hundred-and-thenty-two'],
  ['Invalid state field', 'sign-up:error-state'],
]);

/** Returns the text for a reason; undefined when there is none. */
export function errorText(reason: string) {
  const key = INVALID_MESSAGES.get(reason);
  return key && getText(key, { brand: getText('login:error:brand') });
}
