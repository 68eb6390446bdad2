/** The fields of the campaign with the picture for each page. */
export const ZOVNurBannerPageEnum = {
  CART: 'cartUrl',
  CHECKOUT: 'checkoutUrl',
  HOME: 'homepageUrl',
} as const;
export type ZOVNurBannerPageEnum = (typeof ZOVNurBannerPageEnum)[keyof typeof ZOVNurBannerPageEnum];
