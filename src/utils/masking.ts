import { addThousandSeparator } from './addThousandSeparator';
import { digitsOf } from './digitsOf';

/** Each 9 is a digit. */
export const maskPatterns = {
  phone: '(99) 99999-9999',
  cpf: '999.999.999-99',
  cnpj: '99.999.999/9999-99',
  date: '99/99/9999',
  zipCode: '99999-999',
} as const;

/**
 * The digits of a text in a pattern, as far as they reach. A separator comes with the digit behind it, so that deleting
 * backwards never gets stuck on one.
 */
export function fillPattern(pattern: string, text: string) {
  const digits = digitsOf(text);
  let result = '';
  let separators = '';
  let at = 0;
  for (const sign of pattern) {
    if (at >= digits.length) break;
    if (sign === '9') {
      result += separators + digits.charAt(at++);
      separators = '';
    } else separators += sign;
  }
  return result;
}

/** Typed digits fill the amount from the right. */
export function typedMoney(text: string) {
  const digits = digitsOf(text).replace(/^0+/, '').padStart(3, '0');
  return `R$ ${addThousandSeparator(digits.slice(0, -2))},${digits.slice(-2)}`;
}

export function isValidCpf(text: string) {
  const digits = digitsOf(text);
  // One repeated digit has valid check digits, but is never issued.
  if (!/^\d{11}$/.test(digits) || /^(\d)\1+$/.test(digits)) return false;
  return [9, 10].every((length) => {
    let sum = 0;
    for (let at = 0; at < length; at++) sum += Number(digits[at]) * (length + 1 - at);
    return ((sum * 10) % 11) % 10 === Number(digits[length]);
  });
}
