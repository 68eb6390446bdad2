import type { Texts } from '../../Texts';

export const paymentKe = {
  'payment:payment-method:nur-voucher': 'Cartão provisório Kelmar',
} satisfies Texts;
