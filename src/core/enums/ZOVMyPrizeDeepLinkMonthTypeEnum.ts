/** Month in a deep link to the prizes. */
export const ZOVMyPrizeDeepLinkMonthTypeEnum = {
  CURRENT: 'atual',
  LAST: 'anterior',
} as const;
