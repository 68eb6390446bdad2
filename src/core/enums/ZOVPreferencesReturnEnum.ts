/** Answer codes of the till back-end; `EMPTY` keeps the previous answer. */
export const ZOVPreferencesReturnEnum = {
  YES: 1,
  NO: 2,
  EMPTY: 99,
} as const;
export type ZOVPreferencesReturnEnum = (typeof ZOVPreferencesReturnEnum)[keyof typeof ZOVPreferencesReturnEnum];
