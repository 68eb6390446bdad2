import type { Texts } from '../../Texts';

export const walletRu: Texts = {
  'wallet:cashback:title': 'Cashback do Ruvena',
};
