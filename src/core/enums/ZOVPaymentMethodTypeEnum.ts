/** Types of payment methods; also the keys of the selected payments. */
export const ZOVPaymentMethodTypeEnum = {
  SAFE_CARD: 'safe-card',
  CREDIT_CARD: 'credit-card',
  FOOD_CARD: 'food-card',
  FOOD_CARD_PLUS_CREDIT_CARD: 'food-card+credit-card',
  VALE_COMPRAS: 'valeCompras',
  PIX: 'PIX',
  NUR_VOUCHER: 'nur-voucher',
} as const;
export type ZOVPaymentMethodTypeEnum = (typeof ZOVPaymentMethodTypeEnum)[keyof typeof ZOVPaymentMethodTypeEnum];
