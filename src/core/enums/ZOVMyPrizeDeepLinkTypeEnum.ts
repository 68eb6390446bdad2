/** What a link to the prizes names first. */
export const ZOVMyPrizeDeepLinkTypeEnum = {
  PRODUCT: 'produto',
  MONTH: 'mes',
} as const;
