import { addThousandSeparator } from '@/utils/addThousandSeparator';
import { digitsOf, phoneDigitsOf } from '@/utils/digitsOf';
import { fillPattern, maskPatterns } from '@/utils/masking';

export type MaskType = 'cpf' | 'cel-phone' | 'zip-code' | 'datetime' | 'credit-card' | 'money' | 'custom';

export interface MaskOptions {
  /** Date format, such as "MM/YY". */
  format?: string | undefined;
  /** Card numbers are never masked; callers may still pass false. */
  obfuscated?: false | undefined;
  /** Decimals of an amount. */
  precision?: number | undefined;
  separator?: string | undefined;
  delimiter?: string | undefined;
  unit?: string | undefined;
  suffixUnit?: string | undefined;
  /** Custom pattern in which each 9 stands for a digit. */
  mask?: string | undefined;
}

/** Fills the amount from the right, as at a cash machine. */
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

/** Formats typed text with the mask of its type. */
export const maskText = (type: MaskType, text: string, options: MaskOptions = {}) => masks[type](text, options);

/** Returns the digits of a masked text, or an amount as a number. */
export function rawValue(type: MaskType, text: string, { precision = 2 }: MaskOptions = {}) {
  const digits = digitsOf(text);
  if (type !== 'money') return digits;
  return digits ? Number(digits) / 10 ** precision : Number.NaN;
}
