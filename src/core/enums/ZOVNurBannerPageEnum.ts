/** Fields of the credit card campaign that hold the banner image for each page. */
export const ZOVNurBannerPageEnum = {
  CART: 'cartUrl',
  CHECKOUT: 'checkoutUrl',
  HOME: 'homepageUrl',
} as const;
export type ZOVNurBannerPageEnum = (typeof ZOVNurBannerPageEnum)[keyof typeof ZOVNurBannerPageEnum];
