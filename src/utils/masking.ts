import { addThousandSeparator } from './addThousandSeparator';
import { digitsOf } from './digitsOf';

/** Each 9 stands for a digit. */
export const maskPatterns = {
  phone: '(99) 99999-9999',
  cpf: '999.999.999-99',
  cnpj: '99.999.999/9999-99',
  date: '99/99/9999',
  zipCode: '99999-999',
} as const;

/**
 * Fills a pattern with a text's digits. A separator is only added together with the digit after it, so that deleting
 * backwards never gets stuck on a separator.
 */
export function fillPattern(pattern: string, text: string, select: (text: string) => string = digitsOf) {
  const digits = select(text);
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

/** Digits fill the amount from the right: "5" is "R$ 0,05". */
export function maskMoney(text: string) {
  const digits = digitsOf(text).replace(/^0+/, '').padStart(3, '0');
  return `R$ ${addThousandSeparator(digits.slice(0, -2))},${digits.slice(-2)}`;
}

export function isValidCpf(text: string) {
  const digits = digitsOf(text);
  // A repeated digit has valid check digits, but is never issued.
  if (!/^\d{11}$/.test(digits) || /^(\d)\1+$/.test(digits)) return false;
  return [9, 10].every((length) => {
    let sum = 0;
    for (let at = 0; at < length; at++) sum += Number(digits[at]) * (length + 1 - at);
    return ((sum * 10) % 11) % 10 === Number(digits[length]);
  });
}
