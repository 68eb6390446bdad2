import { digitsOf } from '@/utils/digitsOf';

import { apiClient } from '../services/clients';

/** Receives the error message, empty for a valid value, and whether the value is invalid. */
export type Report = (message: string, hasError: boolean) => void;
export type Check = (value: string, report: Report) => boolean;

const MIN_AGE = 16;
const MAX_AGE = 120;
const AREA_CODE = 2;

const check =
  (isValid: (value: string) => boolean, message: string): Check =>
  (value, report) => {
    const passes = isValid(value);
    report(passes ? '' : message, !passes);
    return passes;
  };

/**
 * Keeps accents and cedillas, since the credit bureau compares names with the identity document. Accents alone are the
 * first half of a letter that is typed on a Mac.
 */
const normalizeName = (name: string) => name.replace(/[^a-zA-ZÀ-ÖØ-öø-ÿ'’`´^ˆ~˜¨ ]/g, '');

function ageOf(birthday: string) {
  const [, day, , month, year] = /^(\d{1,2})([/.-])(\d{1,2})\2(\d{4})$/.exec(birthday)?.map(Number) ?? [];
  if (!day || !month || !year) return undefined;
  const date = new Date(year, month - 1, day);
  if (date.getMonth() !== month - 1 || date.getDate() !== day) return undefined;
  const now = new Date();
  const daysSinceBirthday = now.getMonth() - date.getMonth() || now.getDate() - day;
  return now.getFullYear() - year - (daysSinceBirthday < 0 ? 1 : 0);
}

const run = String.raw`[^<>()[\]\\.,;:\s@"]+`;
const email = new RegExp(String.raw`^(${run}(\.${run})*|".+")@(\[\d{1,3}(\.\d{1,3}){3}\]|([a-z\d-]+\.)+[a-z]{2,})$`);
const isOneDigitRepeated = (text: string) => /^(\d)\1*$/.test(digitsOf(text));

const cepFormat = check(
  (cep) => /^\d{5}-\d{3}$/.test(cep) && !isOneDigitRepeated(cep),
  'O CEP informado é inválido. Por favor, preencha novamente',
);
const cepGiven = check(Boolean, 'O campo CEP é obrigatório');

/** Asks the back-end for a postal code. The form doesn't wait, since the response changes nothing: always true. */
const validateCep = (cep: string) =>
  apiClient.get(`postalCode/${digitsOf(cep)}`).then(
    () => true,
    () => true,
  );

/** Validation of the registration form. */
export const FormValidation = {
  normalizeName,
  isValidName: check((name) => normalizeName(name).trim().length >= 2, 'Insira, ao menos, dois caracteres'),
  isValidBirthday: check((birthday) => {
    const age = ageOf(birthday);
    return age !== undefined && age >= MIN_AGE && age <= MAX_AGE;
  }, 'Data de nascimento inválida'),
  isValidPhone: check((phone) => {
    const number = digitsOf(phone).slice(AREA_CODE);
    return number.length === 9 && !isOneDigitRepeated(number);
  }, 'Número de celular inválido'),
  isValidEmail: check((address) => email.test(address.toLowerCase()), 'E-mail inválido'),
  validateCep,
  isValidCep: ((cep, report) => {
    const isValid = (cep ? cepFormat : cepGiven)(cep, report);
    if (isValid) void validateCep(cep);
    return isValid;
  }) as Check,
  /** Converts "12/04/1988" to "1988-04-12" for the back-end. */
  formatBirthDate: (birthday: string) => birthday.split('/').toReversed().join('-'),
};
