/** Units of search filters that have their own texts. */
export const ZOVSearchFilterUnityTypeEnum = { REAL: 'rs', PERCENT: '%' } as const;
export type ZOVSearchFilterUnityTypeEnum =
  (typeof ZOVSearchFilterUnityTypeEnum)[keyof typeof ZOVSearchFilterUnityTypeEnum];
