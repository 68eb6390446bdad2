import type { Texts } from '../../Texts';

export const paymentRu: Texts = {
  'payment:payment-method:nur-voucher': 'Cartão prov. Ruvix',
};
