import { addThousandSeparator } from './addThousandSeparator';

type Amount = number | null | undefined;

/** 2.5 is "2,50". */
export const withComma = (value: number, decimals = 2) => value.toFixed(decimals).replace('.', ',');

function reais(amount: Amount, decimals?: number) {
  // A back-end may send an amount as text.
  const value = Number(amount ?? NaN);
  return Number.isNaN(value) ? '' : `R$ ${addThousandSeparator(withComma(value, decimals))}`;
}

/** Amounts in reais as customers read them: 1234.5 is "R$ 1.234,50", no amount is the empty text. */
export const Money = {
  reais,
  reaisNegative(amount: Amount, decimals?: number) {
    const text = reais(amount, decimals);
    return text && `- ${text}`;
  },
  reaisWithoutCents: (amount: Amount) => reais(amount, 0),
};
