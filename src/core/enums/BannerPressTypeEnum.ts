/** Types of targets that a banner of a store's home can open. */
export const BannerPressTypeEnum = {
  BANNER_PRESS_SPECIAL: 'special',
  BANNER_PRESS_PRODUCT: 'product',
  BANNER_PRESS_CATEGORY: 'category',
  BANNER_PRESS_LINK: 'link',
} as const;
export type BannerPressTypeEnum = (typeof BannerPressTypeEnum)[keyof typeof BannerPressTypeEnum];
