import type { Texts } from '../../Texts';

export const walletKe = {
  'wallet:cashback:title': 'Cashback do Kelmar',
} satisfies Texts;
