/*
 * Turns an amount into Brazilian currency text: the value is read as a number, rounded, given a
 * decimal comma and then thousand separators.
 */
import { addThousandSeparator } from './addThousandSeparator';
import { readNumber } from './readNumber';

type Amount = number | null | undefined;

/** Formats 2.5 as "2,50". */
export const withComma = (value: number, decimals = 2) => value.toFixed(decimals).replace('.', ',');

function reais(amount: Amount, decimals?: number) {
  const value = readNumber(amount);
  // NaN is also of type number, so it needs its own check to end up as an empty text.
  const isNumber = typeof value === 'number' && !Number.isNaN(value);
  // The comma must be set before the dots are added, as `withComma` replaces the first dot it
  // finds: 1234.5 goes from "1234.50" to "1234,50" to "1.234,50".
  return isNumber ? `R$ ${addThousandSeparator(withComma(value, decimals))}` : '';
}

/** Formats amounts in reais: 1234.5 is "R$ 1.234,50"; no amount is "". */
export const Money = {
  reais,
  reaisNegative(amount: Amount, decimals?: number) {
    const text = reais(amount, decimals);
    // An empty text is returned as it is, so a missing amount doesn't show a lone "- ".
    return text && `- ${text}`;
  },
  reaisWithoutCents: (amount: Amount) => reais(amount, 0),
};
