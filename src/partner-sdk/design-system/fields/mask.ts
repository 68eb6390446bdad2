import { addThousandSeparator } from '@/utils/addThousandSeparator';
import { digitsOf, phoneDigitsOf } from '@/utils/digitsOf';
import { fillPattern, maskPatterns } from '@/utils/masking';

export type MaskType = 'cpf' | 'cel-phone' | 'zip-code' | 'datetime' | 'credit-card' | 'money' | 'custom';

export interface MaskOptions {
  /** Of a date: "MM/YY". */
  format?: string | undefined;
  /** Of a card number: every digit is shown all the same. */
  obfuscated?: false | undefined;
  /** Of an amount. */
  precision?: number | undefined;
  separator?: string | undefined;
  delimiter?: string | undefined;
  unit?: string | undefined;
  suffixUnit?: string | undefined;
  /** A mask of the owner's: each 9 is a digit. */
  mask?: string | undefined;
}

/** Typed digits fill the amount from the right. */
function amount(text: string, options: MaskOptions) {
  const { precision = 2, separator = ',', delimiter = '.', unit = 'R$', suffixUnit = '' } = options;
  const typed = digitsOf(text).replace(/^0+(?=\d)/, '');
  if (!typed) return '';
  const digits = typed.padStart(precision + 1, '0');
  const whole = addThousandSeparator(digits.slice(0, digits.length - precision)).replaceAll('.', delimiter);
  return unit + whole + (precision ? separator + digits.slice(-precision) : '') + suffixUnit;
}

const masks: Record<MaskType, (text: string, options: MaskOptions) => string> = {
  cpf: (text) => fillPattern(maskPatterns.cpf, text),
  'cel-phone': (text) => fillPattern(maskPatterns.phone, phoneDigitsOf(text)),
  'zip-code': (text) => fillPattern(maskPatterns.zipCode, text),
  datetime: (text, { format = 'DD/MM/YYYY' }) => fillPattern(format.replace(/[a-z]/gi, '9'), text),
  'credit-card': (text) => fillPattern('9999 9999 9999 9999', text),
  money: amount,
  custom: (text, { mask = '' }) => fillPattern(mask, text),
};

/** What is typed, laid into the mask of its type. */
export const maskText = (type: MaskType, text: string, options: MaskOptions = {}) => masks[type](text, options);

/** What a masked text stands for: its digits, or the number of an amount. */
export function rawValue(type: MaskType, text: string, { precision = 2 }: MaskOptions = {}) {
  const digits = digitsOf(text);
  if (type !== 'money') return digits;
  return digits ? Number(digits) / 10 ** precision : Number.NaN;
}
