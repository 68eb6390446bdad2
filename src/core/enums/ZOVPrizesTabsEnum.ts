/** The places of the months' tabs. */
export const ZOVPrizesTabsEnum = {
  CURRENT_MONTH: 0,
  LAST_MONTH: 1,
} as const;
