/** What the loyalty home is asked to do when it opens. */
export const ZOVCommonScreenNavigationActionsEnum = {
  SCROLL_TO_BANNERS: 'scroll-to-banners',
  OPEN_TELVO_DELIVERY: 'open-telvo-delivery',
} as const;
export type ZOVCommonScreenNavigationActionsEnum =
  (typeof ZOVCommonScreenNavigationActionsEnum)[keyof typeof ZOVCommonScreenNavigationActionsEnum];
