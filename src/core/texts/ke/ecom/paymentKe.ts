import type { Texts } from '../../Texts';

export const paymentKe: Texts = {
  'payment:payment-method:nur-voucher': 'Cartão provisório Kelmar',
};
