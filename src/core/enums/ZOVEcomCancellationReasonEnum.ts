/** Reasons for cancelling an order. Customers choose from those in `CANCELLATION_REASONS_LIST`. */
export const ZOVEcomCancellationReasonEnum = {
  WRONG_PURCHASE: 'WRONG_PURCHASE',
  GIVE_UP_PURCHASE: 'GIVE_UP_PURCHASE',
  WRONG_ADDRESS: 'WRONG_ADDRESS',
  CANNOT_CHANGE_ADDRESS: 'CANNOT_CHANGE_ADDRESS',
  FREIGHT_PRICE: 'FREIGHT_PRICE',
  DELIVERY_TIME: 'DELIVERY_TIME',
  UNKNOWN_PURCHASE: 'UNKNOWN_PURCHASE',
  DUPLICATED_ORDER: 'DUPLICATED_ORDER',
  DISCOUNT_NOT_APPLIED: 'DISCOUNT_NOT_APPLIED',
} as const;
/**
 * Covers all nine reasons, so a value of this type needn't be one that customers can choose. A
 * reason added to the object joins the union by itself.
 */
export type ZOVEcomCancellationReasonEnum =
  (typeof ZOVEcomCancellationReasonEnum)[keyof typeof ZOVEcomCancellationReasonEnum];
