/** Answers as the till back-end takes them; the last leaves what was answered before. */
export const ZOVPreferencesReturnEnum = {
  YES: 1,
  NO: 2,
  EMPTY: 99,
} as const;
export type ZOVPreferencesReturnEnum = (typeof ZOVPreferencesReturnEnum)[keyof typeof ZOVPreferencesReturnEnum];
