import type { Texts } from '../../Texts';

export const walletKe = {
  'wallet:cashback:title': 'Cashback do Kelmar',
  'wallet:cashback:description:request-error':
    'O Cashback do Kelmar está temporariamente indisponível. Tente novamente em alguns instantes',
  'wallet:brand-prizes:vouchers': 'Vale Compras Clube Kelmar',
  'wallet:brand-prizes:products': 'Prêmios Clube Kelmar',
} satisfies Texts;
