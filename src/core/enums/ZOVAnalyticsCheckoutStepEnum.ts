export const ZOVAnalyticsCheckoutStepEnum = {
  RESUME: 'resumo',
  PAYMENT: 'pagamento',
  CART: 'carrinho',
  CONCLUSION: 'conclusao',
  SCREEN: { SAVE_CARD: 'checkout:salvar-cartao' },
} as const;
/** Checkout step as reported to analytics, without the nested `SCREEN` names. */
export type ZOVAnalyticsCheckoutStepEnum = Extract<
  (typeof ZOVAnalyticsCheckoutStepEnum)[keyof typeof ZOVAnalyticsCheckoutStepEnum],
  string
>;
