/** Currency of a prize: points of the partner programme (shown as stars), Livelo points or reais. */
export const ZOVPrizeRedeemTypeEnum = {
  COINS: 'coins',
  LIVELO: 'livelo',
  MONEY: 'money',
} as const;

export type ZOVPrizeRedeemTypeEnum = (typeof ZOVPrizeRedeemTypeEnum)[keyof typeof ZOVPrizeRedeemTypeEnum];
