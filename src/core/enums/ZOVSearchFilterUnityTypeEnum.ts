/** The units of search filters that have a text of their own. */
export const ZOVSearchFilterUnityTypeEnum = { REAL: 'rs', PERCENT: '%' } as const;
export type ZOVSearchFilterUnityTypeEnum =
  (typeof ZOVSearchFilterUnityTypeEnum)[keyof typeof ZOVSearchFilterUnityTypeEnum];
