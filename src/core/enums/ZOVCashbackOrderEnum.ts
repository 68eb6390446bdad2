/** The order of movements by their date. */
export const ZOVCashbackOrderEnum = {
  DESC: 'desc',
  ASC: 'asc',
} as const;
export type ZOVCashbackOrderEnum = (typeof ZOVCashbackOrderEnum)[keyof typeof ZOVCashbackOrderEnum];
