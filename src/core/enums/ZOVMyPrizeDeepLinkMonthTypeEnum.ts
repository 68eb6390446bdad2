/** The month that a link to the prizes names. */
export const ZOVMyPrizeDeepLinkMonthTypeEnum = {
  CURRENT: 'atual',
  LAST: 'anterior',
} as const;
