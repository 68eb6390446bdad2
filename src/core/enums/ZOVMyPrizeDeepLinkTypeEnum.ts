/** First path segment of a deep link to the prizes. */
export const ZOVMyPrizeDeepLinkTypeEnum = {
  PRODUCT: 'produto',
  MONTH: 'mes',
} as const;
