/** Groups of payment methods in the back-end's response. */
export const ZOVPaymentFormGroup = {
  RU_CARD: 'RUCard',
  ZOV_CARD: 'ZOVCard',
  OTHER_CARDS: 'otherCards',
  OTHER_PAYMENT_FORMS: 'otherPaymentForms',
} as const;
export type ZOVPaymentFormGroup = (typeof ZOVPaymentFormGroup)[keyof typeof ZOVPaymentFormGroup];
