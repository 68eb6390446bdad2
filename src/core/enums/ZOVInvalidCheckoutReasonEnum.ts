/** Reasons why a basket can't be paid. */
export const ZOVInvalidCheckoutReasonEnum = {
  CLOSED_SCHEDULE: 'CLOSED_SCHEDULE',
  CHANGED_SCHEDULE: 'CHANGED_SCHEDULE',
  EMPTY_SCHEDULE: 'EMPTY_SCHEDULE',
  PRODUCTS_CHANGED: 'PRODUCTS_CHANGED',
  INVALID_ALCOHOLIC_PRODUCTS: 'INVALID_ALCOHOLIC_PRODUCTS',
  INVALID_PRODUCTS: 'INVALID_PRODUCTS',
  LIMITED_BY_FREIGHT_LIMIT: 'LIMITED_BY_FREIGHT_LIMIT',
} as const;
/**
 * Union of the reason strings. A switch over it can be checked for completeness by the compiler,
 * which then points out a newly added reason.
 */
export type ZOVInvalidCheckoutReasonEnum =
  (typeof ZOVInvalidCheckoutReasonEnum)[keyof typeof ZOVInvalidCheckoutReasonEnum];
