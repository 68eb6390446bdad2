/** Tab indexes of the months. */
export const ZOVPrizesTabsEnum = {
  CURRENT_MONTH: 0,
  LAST_MONTH: 1,
} as const;
