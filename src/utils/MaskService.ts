import { ZOVMaskEnum } from '@/core/enums/ZOVMaskEnum';

import { addThousandSeparator } from './addThousandSeparator';
import { digitsOf } from './digitsOf';

const patterns = {
  [ZOVMaskEnum.PHONE]: '(99) 99999-9999',
  [ZOVMaskEnum.CPF]: '999.999.999-99',
  [ZOVMaskEnum.CNPJ]: '99.999.999/9999-99',
  [ZOVMaskEnum.DATETIME]: '99/99/9999',
  [ZOVMaskEnum.ZIP_CODE]: '99999-999',
} as const;

// A separator comes with the digit behind it, so that deleting backwards never gets stuck on one.
function fill(pattern: string, digits: string) {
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

const money = (text: string) => {
  const digits = digitsOf(text).replace(/^0+/, '').padStart(3, '0');
  return `R$ ${addThousandSeparator(digits.slice(0, -2))},${digits.slice(-2)}`;
};

function isValidCpf(text: string) {
  const digits = digitsOf(text);
  // One repeated digit has valid check digits, but is never issued.
  if (!/^\d{11}$/.test(digits) || /^(\d)\1+$/.test(digits)) return false;
  return [9, 10].every((length) => {
    let sum = 0;
    for (let at = 0; at < length; at++) sum += Number(digits[at]) * (length + 1 - at);
    return ((sum * 10) % 11) % 10 === Number(digits[length]);
  });
}

/** Brazilian documents, phones, postcodes, dates and money, as typed and as shown. */
export const MaskService = {
  toMask: (type: ZOVMaskEnum, text: string) =>
    type === ZOVMaskEnum.MONEY ? money(text) : fill(patterns[type], digitsOf(text)),
  /** The digits, or the amount in reais. */
  toRawValue: <T extends ZOVMaskEnum>(type: T, text: string) =>
    (type === ZOVMaskEnum.MONEY ? Number(digitsOf(text)) / 100 : digitsOf(text)) as T extends 'money' ? number : string,
  isValid: (type: ZOVMaskEnum, text: string) =>
    type === ZOVMaskEnum.CPF ? isValidCpf(text) : MaskService.toMask(type, text) === text,
};
