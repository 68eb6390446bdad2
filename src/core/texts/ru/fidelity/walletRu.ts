import type { Texts } from '../../Texts';

export const walletRu = {
  'wallet:cashback:title': 'Cashback do Ruvena',
  'wallet:cashback:description:request-error':
    'O Cashback do Ruvena está temporariamente indisponível. Tente novamente em alguns instantes',
  'wallet:brand-prizes:vouchers': 'Vale Compras Ruvena',
  'wallet:brand-prizes:products': 'Prêmios do Ruvena',
} satisfies Texts;
