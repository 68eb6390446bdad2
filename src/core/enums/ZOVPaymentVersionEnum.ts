/** Versions of the payment back-end. */
export const ZOVPaymentVersionEnum = { NAL: 'NAL', LEGACY: 'LEGACY', MARKETPLACE: 'MARKETPLACE' } as const;
export type ZOVPaymentVersionEnum = (typeof ZOVPaymentVersionEnum)[keyof typeof ZOVPaymentVersionEnum];
