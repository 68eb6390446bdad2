import type { Texts } from '../../Texts';

export const walletRu = {
  'wallet:cashback:title': 'Cashback do Ruvena',
} satisfies Texts;
