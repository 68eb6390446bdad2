import type { Texts } from '../../Texts';

export const paymentRu = {
  'payment:payment-method:nur-voucher': 'Cartão prov. Ruvix',
} satisfies Texts;
