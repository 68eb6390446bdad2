/** Reasons why the back-end refuses an order. */
export const ZOVPaymentProcessErrors = {
  INVALID_BASKET_STATE: 'basket.delivery.state.invalid',
  INVALID_BASKET_VERSION: 'version.invalid=updatedVersionAvaible',
  INVALID_DELIVERY_DATE: 'dayChosenIsNull',
  INVALID_DELIVERY_TYPE: 'state.invalid=deliveryTypeIsNull',
  INVALID_SHIPPING_ADDRESS: 'state.invalid=shippingAddressIsNull',
  INVALID_BILLING_ADDRESS: 'billingAddressId.not.found',
  INVALID_PAYMENT_METHOD_FOR_CUSTOMER: 'payment.notAvailableForCustomer',
  PAYMENT_NOT_AUTHORIZED: 'payment.not.authorized',
  DELIVERY_CLOSED: 'delivery.closed',
  INVALID_PAYMENT_FORM_CARD_NUMBER: 'paymentForm.number',
  INVALID_PAYMENT_FORM_CARD_NUMBER_ALTERNATIVE: 'invalid.card.number',
  PURCHASE_QUANTITY_DAY_EXCEEDED: 'purchase.quantity.by.day.exceeded',
} as const;
/**
 * Union of the back-end's codes. It is also the key type of `texts`, so a new code does not
 * compile until it has a text.
 */
export type ZOVPaymentProcessErrors = (typeof ZOVPaymentProcessErrors)[keyof typeof ZOVPaymentProcessErrors];

/**
 * Keyed by the back-end's code, not by the constant's name. Several codes may share a text:
 * `paymentForm.number` and `invalid.card.number` both give the message about the card number. The
 * lookup below tests for own properties, so an inherited name such as `toString` counts as
 * unknown. Null, empty and unknown codes get the generic text, while `delivery.closed` passes the
 * test and gets `payment:process:error:delivery-closed`. The cast there is sound only after that
 * test.
 */
const texts: Readonly<Record<ZOVPaymentProcessErrors, string>> = {
  'basket.delivery.state.invalid': 'payment:process:error:invalid-day-and-barrel-region',
  'version.invalid=updatedVersionAvaible': 'payment:process:error:basket-invalid-version',
  dayChosenIsNull: 'payment:process:error:invalid-delivery-date',
  'state.invalid=deliveryTypeIsNull': 'payment:process:error:invalid-shipping-address',
  'state.invalid=shippingAddressIsNull': 'payment:process:error:invalid-shipping-address',
  'billingAddressId.not.found': 'payment:process:error:invalid-billing-address',
  'payment.notAvailableForCustomer': 'payment:process:error:invalid-payment-method-for-customer',
  'payment.not.authorized': 'payment:process:error:payment-not-authorized',
  'delivery.closed': 'payment:process:error:delivery-closed',
  'paymentForm.number': 'payment:process:error:invalid-payment-form-card-number',
  'invalid.card.number': 'payment:process:error:invalid-payment-form-card-number',
  'purchase.quantity.by.day.exceeded': 'payment:process:error:purchase-quantity-day-exceeded',
};

/** Returns the text key of the message for a refused order. */
export const getPaymentProcessErrorTextKey = (code?: string | null) =>
  code && Object.hasOwn(texts, code) ? texts[code as ZOVPaymentProcessErrors] : 'payment:process:error:generic';
