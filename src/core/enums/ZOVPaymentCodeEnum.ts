/** Payment options that need special handling. */
export const ZOVPaymentCodeEnum = { Boleto: 'Boleto', valeCompras: 'valeCompras', PIX: 'PIX' } as const;
export type ZOVPaymentCodeEnum = (typeof ZOVPaymentCodeEnum)[keyof typeof ZOVPaymentCodeEnum];
