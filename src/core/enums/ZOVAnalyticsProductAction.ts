/** Product action codes of enhanced e-commerce. */
export const ZOVAnalyticsProductAction = {
  DETAIL: 1,
  CLICK: 2,
  ADD: 3,
  REMOVE: 4,
  CHECKOUT: 5,
  CHECKOUTOPTION: 6,
  PURCHASE: 7,
  REFUND: 8,
} as const;
/**
 * Union of the numbers 1 to 8; the compiler rejects 9 as well as the string '2'.
 */
export type ZOVAnalyticsProductAction = (typeof ZOVAnalyticsProductAction)[keyof typeof ZOVAnalyticsProductAction];
