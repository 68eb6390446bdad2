import type { Texts } from '../../Texts';

export const walletCommon = {
  'wallet:cashback:title': 'Cashback',
} satisfies Texts;
