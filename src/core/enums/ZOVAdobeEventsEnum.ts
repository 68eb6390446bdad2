/** Adobe's success events. */
export const ZOVAdobeEventsEnum = {
  ORIGINAL_PRICE: 'event23',
  FINAL_PRICE: 'event24',
  STOCK_INFO: 'event27',
  PRODUCT_IMPRESSION: 'event14',
} as const;
/**
 * One of the event codes, such as `'event23'`; a key like `'STOCK_INFO'` doesn't fit.
 */
export type ZOVAdobeEventsEnum = (typeof ZOVAdobeEventsEnum)[keyof typeof ZOVAdobeEventsEnum];
