/**
 * Action names for analytics. They can't be derived from the keys: `SWIPE` is reported as
 * 'Swiper'.
 */
export const ZOVAnalyticsActionEnum = {
  CLICK: 'Click',
  CHANGE_STEP: 'Change Step',
  SWIPE: 'Swiper',
  OPEN_SCREEN: 'Opened Screen',
  SEARCH: 'Search',
  FILTER: 'Filter',
} as const;
export type ZOVAnalyticsActionEnum = (typeof ZOVAnalyticsActionEnum)[keyof typeof ZOVAnalyticsActionEnum];
