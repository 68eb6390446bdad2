import type { Texts } from '../../Texts';

export const walletKe: Texts = {
  'wallet:cashback:title': 'Cashback do Kelmar',
};
