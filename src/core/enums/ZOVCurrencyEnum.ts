/** The two kinds of points, with their short names. */
export const ZOVCurrencyEnum = {
  COINS: { key: 0, title: 'COINS' },
  POINTS: { key: 1, title: 'PTS' },
} as const;
