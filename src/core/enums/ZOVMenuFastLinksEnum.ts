/** Shortcuts at the top of the menu. */
export const ZOVMenuFastLinksEnum = {
  EXPRESS_CASHIER: 'express-cashier',
  BUY_ONLINE: 'buy-online',
  ADEGA: 'adega',
  WINE: 'vinorra',
  DIGITAL_BROCHURE: 'digital-brochure',
  MY_DISCOUNTS: 'my-discounts',
  GUIDED_PURCHASE: 'guided-purchase',
  MY_LISTS: 'my-lists',
  NUR: 'nur',
} as const;
/**
 * Union of the values, which can differ from the keys: `WINE` is `'vinorra'`, so the string
 * `'wine'` doesn't fit.
 */
export type ZOVMenuFastLinksEnum = (typeof ZOVMenuFastLinksEnum)[keyof typeof ZOVMenuFastLinksEnum];
