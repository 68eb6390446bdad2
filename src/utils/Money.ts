import { addThousandSeparator } from './addThousandSeparator';

type Amount = number | null | undefined;

function reais(amount: Amount, decimals = 2) {
  if (amount === null || amount === undefined) return '';
  return `R$ ${addThousandSeparator(amount.toFixed(decimals).replace('.', ','))}`;
}

/** Amounts in reais as customers read them: 1234.5 is "R$ 1.234,50", no amount is the empty text. */
export const Money = {
  reais,
  reaisNegative(amount: Amount, decimals = 2) {
    const text = reais(amount, decimals);
    return text && `- ${text}`;
  },
  reaisWithoutCents: (amount: Amount) => reais(amount, 0),
};
