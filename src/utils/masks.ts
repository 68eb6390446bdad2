import { digitsOf, phoneDigitsOf } from './digitsOf';
import { fillPattern, maskPatterns, maskMoney } from './masking';
import { nameRegexWithAccents } from './patterns';

/** Masks convert what a customer enters into what the field shows. Empty values stay as they are. */
type Typed = string | null | undefined;
type Mask = <T extends Typed>(text: T) => T extends string ? string : T;

const mask = (toMask: (text: string) => string) => ((text: Typed) => (text ? toMask(text) : text)) as Mask;

export const cpfMask = mask((text) => fillPattern(maskPatterns.cpf, text));
/** Companies registered since July 2026 may have capital letters in their number. */
export const cnpjMask = mask((text) => fillPattern(maskPatterns.cnpj, text, (all) => all.replace(/[^\dA-Z]/g, '')));
export const cellphoneMask = mask((text) => fillPattern(maskPatterns.phone, phoneDigitsOf(text)));
export const dateMask = mask((text) => fillPattern(maskPatterns.date, text));
export const onlyNumbersMask = mask(digitsOf);
export function cepMask<T extends Typed>(text: T) {
  const digits = onlyNumbersMask(text);
  return digits && digits.length > 5 ? `${digits.slice(0, 5)}-${digits.slice(5, 9)}` : digits;
}
/**
 * iPhones type the apostrophe of "Sant'Anna" as a closing quotation mark. The accent "´" isn't converted: on a Mac it is
 * the first half of an "é".
 */
export const straightApostrophe = mask((text) => text.replace(/[‘’]/g, "'"));
export const nameMask = mask((text) => straightApostrophe(text).replace(nameRegexWithAccents, ''));
export const firstNameMask = mask((text) => nameMask(text).trim());
export const nicknameMask = (text?: string | null) => (text?.trim() ? nameMask(text) : '');

/** Digits of a text fill the amount from the right; a number is an amount in reais. */
export function moneyMask<T extends string | number | null | undefined>(value: T) {
  if (typeof value === 'number') return maskMoney(value.toFixed(2));
  return value ? maskMoney(value) : value;
}

/** Converts a text of `moneyMask` back to an amount in reais. */
export const moneyToRaw = <T extends Typed>(text: T) => (text ? Number(digitsOf(text)) / 100 : text);
