import { addThousandSeparator } from './addThousandSeparator';

type Amount = number | null | undefined;

/** Formats 2.5 as "2,50". */
export const withComma = (value: number, decimals = 2) => value.toFixed(decimals).replace('.', ',');

/** Converts an amount, which some back-ends send as text; undefined if it isn't a number. */
export function readAmount(amount: Amount) {
  const value = String(amount ?? '') === '' ? NaN : Number(amount);
  return Number.isNaN(value) ? undefined : value;
}

function reais(amount: Amount, decimals?: number) {
  const value = readAmount(amount);
  return value === undefined ? '' : `R$ ${addThousandSeparator(withComma(value, decimals))}`;
}

/** Formats amounts in reais: 1234.5 is "R$ 1.234,50"; no amount is "". */
export const Money = {
  reais,
  reaisNegative(amount: Amount, decimals?: number) {
    const text = reais(amount, decimals);
    return text && `- ${text}`;
  },
  reaisWithoutCents: (amount: Amount) => reais(amount, 0),
};
