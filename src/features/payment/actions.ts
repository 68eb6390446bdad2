export const ORDER_FAILURE = 'PAYMENT.ORDER_FAILURE';
export const COMPLETE_PAYMENT_SUCCESS = 'PAYMENT.COMPLETE_PAYMENT_SUCCESS';
export const ORDER_REPLACE = 'PAYMENT.ORDER_REPLACE';
export const NAVIGATE_TO_PAYMENT_METHOD_SELECTION_SCREEN = 'PAYMENT.NAVIGATE_TO_PAYMENT_METHOD_SELECTION_SCREEN';

/** The cart can be paid: on to the choice of payment. */
export const navigateToPaymentMethodSelectionScreen = () =>
  ({ type: NAVIGATE_TO_PAYMENT_METHOD_SELECTION_SCREEN }) as const;
