import type { Texts } from '../../Texts';

export const walletCommon: Texts = {
  'wallet:cashback:title': 'Cashback',
};
