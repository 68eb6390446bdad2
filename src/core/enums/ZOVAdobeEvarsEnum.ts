/** Adobe's conversion variables. */
export const ZOVAdobeEvarsEnum = { SELLER_TYPE: 'evar43', SELLER_ID: 'evar51', EVENT_ORIGIN: 'evar41' } as const;
/**
 * Union of the variable names, such as `'evar43'`, not of the keys.
 */
export type ZOVAdobeEvarsEnum = (typeof ZOVAdobeEvarsEnum)[keyof typeof ZOVAdobeEvarsEnum];
