/** Sort order of the movements by date. */
export const ZOVCashbackOrderEnum = {
  DESC: 'desc',
  ASC: 'asc',
} as const;
export type ZOVCashbackOrderEnum = (typeof ZOVCashbackOrderEnum)[keyof typeof ZOVCashbackOrderEnum];
