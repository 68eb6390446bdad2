/** Payment options with a meaning of their own. */
export const ZOVPaymentCodeEnum = { Boleto: 'Boleto', valeCompras: 'valeCompras', PIX: 'PIX' } as const;
export type ZOVPaymentCodeEnum = (typeof ZOVPaymentCodeEnum)[keyof typeof ZOVPaymentCodeEnum];
