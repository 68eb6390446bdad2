/** What a prize is paid with: the partner programme's points, shown as stars, Livelo's points, or reais. */
export const ZOVPrizeRedeemTypeEnum = {
  COINS: 'coins',
  LIVELO: 'livelo',
  MONEY: 'money',
} as const;
