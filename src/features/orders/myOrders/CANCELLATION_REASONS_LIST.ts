/*
 * Lists the reasons a customer can give for cancelling an order, in a fixed sequence, each as a
 * code with the key of its label.
 */
import { ZOVEcomCancellationReasonEnum as Reason } from '@/core/enums/ZOVEcomCancellationReasonEnum';

/**
 * `label` is a text key, not display text. `as const` makes the list readonly and keeps the keys
 * as literal types.
 */
export const CANCELLATION_REASONS_LIST = [
  { value: Reason.WRONG_PURCHASE, label: 'order-tracking:request-cancellation:reasons:wrong-purchase' },
  { value: Reason.GIVE_UP_PURCHASE, label: 'order-tracking:request-cancellation:reasons:give-up-purchase' },
  { value: Reason.WRONG_ADDRESS, label: 'order-tracking:request-cancellation:reasons:wrong-addrees' },
  { value: Reason.CANNOT_CHANGE_ADDRESS, label: 'order-tracking:request-cancellation:reasons:cannot-change-address' },
  { value: Reason.FREIGHT_PRICE, label: 'order-tracking:request-cancellation:reasons:freight' },
  { value: Reason.DELIVERY_TIME, label: 'order-tracking:request-cancellation:reasons:delivery-time' },
  { value: Reason.UNKNOWN_PURCHASE, label: 'order-tracking:request-cancellation:reasons:unknown-purchase' },
  { value: Reason.DUPLICATED_ORDER, label: 'order-tracking:request-cancellation:reasons:duplicated-order' },
] as const;
