/** Types of banner groups on a store's home. */
export const ZOVBannerComponentsEnum = {
  SUPER_BANNER: 'super-banner',
  SLIDE_BANNER: 'slide-banner',
  VERTICAL_MOMENTS: 'vertical-moments',
  STORIES: 'stories',
} as const;
export type ZOVBannerComponentsEnum = (typeof ZOVBannerComponentsEnum)[keyof typeof ZOVBannerComponentsEnum];
