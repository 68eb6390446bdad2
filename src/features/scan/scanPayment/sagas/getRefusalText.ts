/*
 * Turns a refused payment's error into the text for the customer, through a table keyed by the
 * back-end's code.
 */
import type { TextKey } from '@/core/getText';
import { refusalOf, statusOf } from '@/core/http/refusal';

/**
 * Compared character by character with that code, so the spelling must stay; payment.ts also loads
 * the cart again on it.
 */
export const CART_CHANGED = 'version.invalid=updatedVersionAvaible';

const texts: Readonly<Record<string, TextKey | undefined>> = {
  'basket.delivery.state.invalid': 'finishorder:errors:invaliddayandbarrelregion',
  dayChosenIsNull: 'finishorder:errors:invalidday',
  'state.invalid=deliveryTypeIsNull': 'finishorder:errors:shippingaddressnull',
  'state.invalid=shippingAddressIsNull': 'finishorder:errors:shippingaddressnull',
  'billingAddressId.not.found': 'finishorder:errors:billingaddressnotfound',
  'payment.notAvailableForCustomer': 'finishorder:errors:paymentnotavailable',
  'payment.not.authorized': 'finishorder:errors:paymentnotauthorized',
  [CART_CHANGED]: 'finishorder:errors:invalidversion',
  'delivery.closed': 'finishorder:errors:deliveryclosed',
};

/** Returns the back-end's code for a refused payment. */
export const getRefusalCode = (error: unknown) => String(refusalOf(error).status ?? '');

/** Returns the text key for a refused payment. */
export function getRefusalText(error: unknown): TextKey {
  const reason = getRefusalCode(error);
  const general = 'finishorder:errors:general';
  // A code of 400 with the reason 'delivery.closed' gives the text for a closed delivery. An
  // unlisted reason gives the general text, and hasOwn keeps one like 'toString' from matching an
  // inherited member.
  if (Number(refusalOf(error).code) === 400 && reason)
    return (Object.hasOwn(texts, reason) && texts[reason]) || general;
  return statusOf(error) === 422 && reason === 'paymentForm.number' ? 'finishorder:errors:cardnumber' : general;
}
