/*
 * Computes the part of the payment state that holds the offered options, their settings, the
 * payment types and the selected payments. Each case replaces only the fields it concerns and
 * keeps the others, so clearing the options leaves types and selection alone. Changes are made on
 * copies, since the store detects them by reference.
 */
import type { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';

import {
  ADD_PAYMENT_TYPES,
  FETCH_PAYMENT_METHOD_OPTIONS,
  FETCH_PAYMENT_METHOD_OPTIONS_FAILED,
  FETCH_PAYMENT_METHOD_OPTIONS_SUCCESS,
  type PaymentAction,
  REMOVE_PAYMENT_TYPES,
  RESET_PAYMENT_METHOD_OPTIONS,
  RESET_PAYMENT_TYPES,
  RESET_PAYMENTS_SUCCESS,
  SET_PAYMENTS_SUCCESS,
  UPDATE_PAYMENT_SETTINGS,
} from '../actions';
import type { PaymentState } from '../PaymentReducer';

/** Removes the earliest occurrence of each removed type. */
function without(types: PaymentState['paymentMethod']['types'], removed: readonly ZOVPaymentMethodTypeEnum[]) {
  // splice changes its array in place, so it must work on a copy and not on the state.
  const rest = [...types];
  for (const type of removed) {
    // One entry goes per removed type: taking [A] from [A, B, A] leaves [B, A].
    const at = rest.indexOf(type);
    // The check matters for a type that isn't there: splice(-1, 1) would drop the last entry.
    if (at >= 0) rest.splice(at, 1);
  }
  return rest;
}

export function methodReducer(
  method: PaymentState['paymentMethod'],
  action: PaymentAction,
): PaymentState['paymentMethod'] {
  switch (action.type) {
    // Start, failure and reset all clear the options, so those of an earlier request are never
    // shown as current.
    case FETCH_PAYMENT_METHOD_OPTIONS:
    case FETCH_PAYMENT_METHOD_OPTIONS_FAILED:
    case RESET_PAYMENT_METHOD_OPTIONS:
      return { ...method, options: {}, settings: {} };
    case FETCH_PAYMENT_METHOD_OPTIONS_SUCCESS: {
      const { paymentMethodOptions: options, paymentMethodSettings: settings } = action.payload;
      // The settings are replaced here, not merged, so they match the options of the same answer.
      return { ...method, options, settings };
    }
    case ADD_PAYMENT_TYPES:
      // Duplicates are kept on purpose of the count: two entries of a type need two removals.
      return { ...method, types: [...method.types, ...action.payload.paymentOptionTypes] };
    case REMOVE_PAYMENT_TYPES:
      return { ...method, types: without(method.types, action.payload.paymentOptionTypes) };
    case RESET_PAYMENT_TYPES:
      return { ...method, types: [] };
    case SET_PAYMENTS_SUCCESS: {
      const { payments: selected, settings } = action.payload;
      // The selection is replaced as a whole, while settings missing from the payload keep their
      // values.
      return { ...method, selected, settings: { ...method.settings, ...settings } };
    }
    case UPDATE_PAYMENT_SETTINGS:
      return { ...method, settings: { ...method.settings, ...action.payload.settings } };
    case RESET_PAYMENTS_SUCCESS:
      return { ...method, selected: action.payload.selected };
    default:
      // The same reference for foreign actions tells subscribers that nothing changed.
      return method;
  }
}
