/*
 * Keeps the offered installments, the choice for each basket and the last error. New offers
 * replace the old ones and drop the choices they no longer contain, so that no basket points to an
 * option that is gone.
 */
import {
  DO_FIRST_INSTALLMENT_SUCCESS,
  FETCH_INSTALLMENT_FAILED,
  FETCH_INSTALLMENT_SUCCESS,
  type PaymentAction,
  RESET_INSTALLMENT,
  SELECT_INSTALLMENT_SUCCESS,
} from '../actions';
import type { PaymentState } from '../PaymentReducer';
import type { BasketInstallments, SelectedInstallments } from './installments';

/** Keeps the selected installments that are still offered after the amount has changed. */
const stillOffered = (selected: SelectedInstallments, offered: readonly BasketInstallments[]) =>
  new Map(
    [...selected].filter(([id, chosen]) =>
      offered.some(
        ({ basketId, installmentOptions }) => basketId === id && installmentOptions.some((one) => one.id === chosen),
      ),
    ),
  );

export function installmentReducer(
  installment: PaymentState['installment'],
  action: PaymentAction,
): PaymentState['installment'] {
  switch (action.type) {
    case FETCH_INSTALLMENT_SUCCESS:
    case DO_FIRST_INSTALLMENT_SUCCESS: {
      const { installments } = action.payload;
      return { ...installment, installments, selected: stillOffered(installment.selected, installments) };
    }
    case FETCH_INSTALLMENT_FAILED:
      // Leaves the installments alone: the saga may have stored the single payment just before.
      return { ...installment, error: action.payload.error };
    case RESET_INSTALLMENT:
      // The choices stay until the next offers arrive and are checked against them then.
      return { ...installment, installments: [] };
    case SELECT_INSTALLMENT_SUCCESS:
      return { ...installment, selected: action.payload.selected };
    default:
      return installment;
  }
}
