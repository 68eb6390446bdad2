/** Variants of the store's credit card. */
export const ZOVNurCardEnum = {
  INTERNACIONAL: 'Internacional',
  GOLD: 'Gold',
  PLATINUM: 'Platinum',
} as const;
export type ZOVNurCardEnum = (typeof ZOVNurCardEnum)[keyof typeof ZOVNurCardEnum];
