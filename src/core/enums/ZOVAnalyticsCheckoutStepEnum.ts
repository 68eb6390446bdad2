export const ZOVAnalyticsCheckoutStepEnum = {
  RESUME: 'resumo',
  PAYMENT: 'pagamento',
  CART: 'carrinho',
  CONCLUSION: 'conclusao',
  SCREEN: { SAVE_CARD: 'checkout:salvar-cartao' },
} as const;
/** A step of the checkout; `SCREEN` holds screens. */
export type ZOVAnalyticsCheckoutStepEnum = Extract<
  (typeof ZOVAnalyticsCheckoutStepEnum)[keyof typeof ZOVAnalyticsCheckoutStepEnum],
  string
>;
